/*
 * Shows up to three sections about a season: the story, the diagram and the credits. A section
 * without content is left out together with its heading.
 */
import { useState } from 'react'

import { useTexts } from '../../../i18n/locale'
import { AspectRatioImage } from '../../../ui/pictures/AspectRatioImage'
import { LinkText } from './LinkText'
import styles from './WorkStoryBlock.module.css'

interface Props {
  story: string
  /** Who is who. */
  diagramUrl: string
  credits?: string
  /**
   * Gets the link as it is written in the credits, perhaps without a scheme. SeasonInformation
   * passes it to openTappedLink, which adds one.
   */
  onLinkTap: (link: string) => unknown
}

/** What the season is about, and who made it. */
export function WorkStoryBlock({ story, diagramUrl, credits, onLinkTap }: Props) {
  const texts = useTexts().work_detail_accordion
  // The initial value is read on the first render only, so another diagramUrl needs a new mount,
  // which the key in SeasonInformation brings about. A picture that fails to load takes its
  // heading with it.
  const [hasDiagram, setHasDiagram] = useState(diagramUrl !== '')
  return (
    <div className={styles.block}>
      {story && (
        <section>
          <h3 className={styles.title}>{texts.story}</h3>
          <p className={styles.text}>{story}</p>
        </section>
      )}
      {hasDiagram && (
        <section>
          <h3 className={styles.title}>{texts.relationship_diagram}</h3>
          <AspectRatioImage
            className={styles.diagram}
            url={diagramUrl}
            alt={texts.relationship_diagram}
            onError={() => setHasDiagram(false)}
          />
        </section>
      )}
      {credits && (
        <section>
          <h3 className={styles.title}>{texts.performing_production_creator}</h3>
          <LinkText className={styles.text} text={credits} onLinkTap={onLinkTap} />
        </section>
      )}
    </div>
  )
}
