import { useApp } from '../../core/useApp'
import { Pressable } from '../../ui/controls/Pressable'
import { AspectRatioImage } from '../../ui/pictures/AspectRatioImage'
import { ImageHeaderSection } from '../../ui/screen/ImageHeaderSection'
import type { DisplayType } from './displayTypes'
import styles from './SearchDisplaySection.module.css'
import type { OpenBy } from './SearchRankingRow'
import { openSearchBanner, openSearchTile } from './searchTaps'
import { WorkGrid } from './WorkGrid'

/** A section of the service's own: works in a grid, or banners one below the other. */
export function SearchDisplaySection({
  section,
  onOpen,
}: {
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
        <ul className={styles.banners}>
          {section.banners.map((banner, index) => (
            <li key={index} className={styles.banner}>
              <Pressable
                className={styles.button}
                aria-label={section.sectionTitle}
                onPressed={() => onOpen(() => openSearchBanner(app, section, banner))}
              >
                <AspectRatioImage url={banner.imageUrl} className={styles.image} />
              </Pressable>
            </li>
          ))}
        </ul>
      )}
    </ImageHeaderSection>
  )
}
