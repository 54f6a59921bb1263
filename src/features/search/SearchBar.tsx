/*
 * Holds the text being typed and reports two things outward: a submitted keyword and the moment
 * the field becomes empty. Typing and the clear button both go through change, so the parent hears
 * of an emptied field either way. The ref comes from the parent, which can therefore take the
 * focus away as well.
 */
import { useState, type RefObject } from 'react'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { IconButton } from '../../ui/controls/IconButton'
import { Icon } from '../../ui/pictures/Icon'
import styles from './SearchBar.module.css'

interface Props {
  ref: RefObject<HTMLInputElement | null>
  /** The search key of the keyboard was pressed, which closes the keyboard. */
  onSubmit: (keyword: string) => void
  onEmptied: () => void
}

export function SearchBar({ ref, onSubmit, onEmptied }: Props) {
  const texts = useTexts()
  const [keyword, setKeyword] = useState('')

  function change(text: string) {
    setKeyword(text)
    if (text === '') onEmptied()
  }

  return (
    // A form: unlike the Enter key itself, it leaves out the Enter that ends a Japanese conversion.
    <form
      role="search"
      className={styles.bar}
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and load the page anew.
        event.preventDefault()
        ref.current?.blur()
        // The keyword goes out as it was typed, neither trimmed nor checked.
        onSubmit(keyword)
      }}
    >
      <Icon tinted path={imagePath('search')} size={17} className={styles.icon} />
      <input
        ref={ref}
        className={styles.field}
        type="search"
        enterKeyHint="search"
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect="off"
        spellCheck={false}
        placeholder={texts.search.hint}
        aria-label={texts.search.hint}
        value={keyword}
        onChange={(event) => change(event.target.value)}
      />
      {keyword !== '' && (
        <IconButton
          tinted
          path={imagePath('close')}
          label={texts.pickup.delete}
          size={16}
          onPressed={() => {
            change('')
            // The button disappears together with the text, so the focus returns to the field for
            // the next word.
            ref.current?.focus()
          }}
        />
      )}
    </form>
  )
}
