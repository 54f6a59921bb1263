/*
 * Draws one section by its kind, tiles as a grid and banners as a list, and sends the taps of both
 * through onOpen. The opening is handed over as a function, so onOpen decides whether and when it
 * runs.
 */
import { useApp } from '../../core/useApp'
import { ImageList } from '../../ui/lists/ImageList'
import { ImageHeaderSection } from '../../ui/screen/ImageHeaderSection'
import type { DisplayType } from './displayTypes'
import type { OpenBy } from './SearchRankingRow'
import { openSearchBanner, openSearchTile } from './searchTaps'
import { WorkGrid } from './WorkGrid'

/** A section of the service's own: works in a grid, or banners one below the other. */
export function SearchDisplaySection({
  section,
  onOpen,
}: {
  /**
   * The kind narrows the union: tiles can be read in the one branch, banners in the other.
   */
  section: DisplayType
  onOpen: OpenBy
}) {
  const app = useApp()
  return (
    <ImageHeaderSection title={section.sectionTitle}>
      {section.kind === 'tiles' ? (
        <WorkGrid
          works={section.tiles}
          onSelect={(tile) => onOpen(() => openSearchTile(app, section, tile))}
        />
      ) : (
        <ImageList
          items={section.banners}
          labelOf={() => section.sectionTitle}
          onSelect={(banner) => onOpen(() => openSearchBanner(app, section, banner))}
        />
      )}
    </ImageHeaderSection>
  )
}
