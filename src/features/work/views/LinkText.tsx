import { TextLink } from '../../../ui/controls/TextLink'
import styles from './LinkText.module.css'

/** Japanese goes on right behind an address, without a blank. */
const link =
  /(?:https?:\/\/|www\.)[\w.~:/?#@!$&*+,;=%-]*[\w~/#@$&*+=%-]|[\w.+-]+@[\w-]+(?:\.[\w-]+)+/gi

/** A text whose web and mail addresses can be tapped. */
export function LinkText({
  text,
  onLinkTap,
  className,
}: {
  text: string
  onLinkTap: (link: string) => unknown
  className?: string
}) {
  return (
    <p className={className}>
      {linkRuns(text).map(({ isLink, content }, index) =>
        isLink ? (
          <TextLink
            key={index}
            className={styles.link}
            text={content}
            onTap={() => onLinkTap(content)}
          />
        ) : (
          content
        ),
      )}
    </p>
  )
}

/** The text in pieces, in its order. */
function linkRuns(text: string): readonly { isLink: boolean; content: string }[] {
  const links = text.match(link) ?? []
  return text
    .split(link)
    .flatMap((content, index) => [
      { isLink: false, content },
      { isLink: true, content: links[index] ?? '' },
    ])
    .filter(({ content }) => content !== '')
}
