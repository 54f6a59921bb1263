/** Fetches a picture before it is drawn. */
export function fetchPicture(url: string): void {
  if (typeof Image !== 'undefined') new Image().src = url
}
