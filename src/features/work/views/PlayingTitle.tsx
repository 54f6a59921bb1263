import { useEpisodeTitle } from '../page/useEpisodeTitle'
import { usePlayingSeason } from '../page/usePlayingSeason'
import type { WorkPage } from '../page/workPage'
import styles from './PlayingTitle.module.css'

/** "Rainy Husband  Episode 2": what plays, and nothing until that is loaded. */
export function PlayingTitle({ page }: { page: WorkPage }) {
  const season = usePlayingSeason(page)
  return (
    <>
      {season?.name && `${season.name}  `}
      <span className={styles.episode}>{useEpisodeTitle(page)}</span>
    </>
  )
}
