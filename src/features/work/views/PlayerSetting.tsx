/*
 * Fills a player's panel with one group of choices, either caption languages or video qualities.
 * The type picks the list, and both lists get the same way to close. A choice closes the panel
 * first and then takes effect, through the page's captions or through the shared quality atom. The
 * panel also closes by itself when the episode becomes locked or turns out to have no captions.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { usePage } from '../../../navigation/usePage'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import { LoadingSpinner } from '../../../ui/states/LoadingSpinner'
import { videoQualityAtom, type VideoQuality } from '../../video/videoQuality'
import { captionsOff } from '../page/captions'
import type { WorkPage } from '../page/workPage'
import styles from './PlayerSetting.module.css'
import { PlayerSettingOptionRow } from './PlayerSettingOptionRow'

export type SettingType = 'caption' | 'videoQuality'

interface Props {
  page: WorkPage
  type: SettingType
  title: string
}

/** What a panel of the player offers. It closes with a choice, and when there is nothing to see. */
export function PlayerSetting({ page, type, title }: Props) {
  const panel = usePage()
  const isLocked = useAtomValue(page.playback.atom).kind === 'locked'
  // Closing changes the navigation, which must not happen during a render, so it waits for the
  // effect.
  useEffect(() => {
    if (isLocked) panel.close()
  }, [isLocked, panel])
  // The two lists are separate components, so each runs only its own hooks.
  const Options = type === 'caption' ? CaptionLanguageList : VideoQualityList
  return (
    <>
      <h2 className={styles.title}>{title}</h2>
      <div className={styles.options} role="radiogroup" aria-label={title}>
        <Options page={page} close={panel.close} />
      </div>
    </>
  )
}

interface OptionsProps {
  page: WorkPage
  close: () => void
}

function CaptionLanguageList({ page: { captions }, close }: OptionsProps) {
  const app = useApp()
  const { caption_not_supported_message } = useTexts()
  const tracks = useAtomValue(captions.tracksAtom)
  // With no language chosen the code for captions off is compared instead, so a track that carries
  // this code is marked as selected.
  const shown = useAtomValue(captions.languageAtom) ?? captionsOff
  // Tracks that are not there yet give false here and show the spinner below. Only a list that has
  // arrived and is empty closes the panel with a toast.
  const isEmpty = tracks?.length === 0
  useEffect(() => {
    if (!isEmpty) return
    close()
    showToast(app, caption_not_supported_message)
  }, [app, close, isEmpty, caption_not_supported_message])
  if (!tracks) return <LoadingSpinner />
  return tracks.map(({ languageCode, displayText, url }) => (
    <PlayerSettingOptionRow
      key={url}
      title={displayText}
      selected={languageCode === shown}
      onTap={() => {
        close()
        return captions.select(languageCode)
      }}
    />
  ))
}

function VideoQualityList({ close }: OptionsProps) {
  const app = useApp()
  const { setting } = useTexts().video_player
  const { auto_title, auto_hint, high_title, high_hint, low_title, low_hint } =
    setting.video_quality
  const selected = useAtomValue(videoQualityAtom)
  // Each entry holds the stored value, the title and the hint, in the order in which the rows
  // appear.
  const options: [VideoQuality, string, string][] = [
    ['auto', auto_title, auto_hint],
    ['high', high_title, high_hint],
    ['low', low_title, low_hint],
  ]
  return options.map(([quality, title, hint]) => (
    <PlayerSettingOptionRow
      key={quality}
      title={title}
      hint={hint}
      selected={quality === selected}
      onTap={() => {
        // A tap on the quality already selected goes the same way: it closes the panel, sets the
        // same value and is tracked again.
        close()
        app.store.set(videoQualityAtom, quality)
        track.selectItem(app, 'episodePlayerVideoQuality', quality)
      }}
    />
  ))
}
