/*
 * Adapts the general image list to topics, giving it a label for each picture and passing on the
 * destination of the pressed one.
 */
import { ImageList } from '../../../ui/lists/ImageList'
import type { ImageTopicItem, TopicDestination } from '../topicSection'
import { useDestinationNames } from './destinationNames'

/** Pictures of the service's own, each with what it leads to. */
export function LinkedImages({
  items,
  onSelect,
}: {
  items: readonly ImageTopicItem[]
  onSelect: (destination: TopicDestination) => unknown
}) {
  // The hook is called once and gives a function, which may then be called for any number of
  // pictures.
  const nameOf = useDestinationNames()
  return (
    <ImageList
      items={items}
      labelOf={({ destination }, index) => nameOf(destination, index)}
      onSelect={({ destination }) => onSelect(destination)}
    />
  )
}
