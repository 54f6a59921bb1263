import type { Clipboard } from '../clipboard'

export const browserClipboard = (): Clipboard => ({ write: copyText })

/** A page without encryption, such as one on a computer in the same network, has no clipboard but the old way. */
export async function copyText(text: string): Promise<void> {
  if (navigator.clipboard) return navigator.clipboard.writeText(text)
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  if (!isCopied) throw new Error('Nothing was copied')
}
