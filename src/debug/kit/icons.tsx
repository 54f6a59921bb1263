/**
 * Draws line icons in the colour of the text around them, hidden from screen readers, so an
 * icon-only button must bring its own label.
 */
const icon = (path: string) => (
  <svg width="18" height="18" viewBox="0 0 24 24" fill="none" stroke="currentColor" aria-hidden>
    <path d={path} strokeWidth="2" strokeLinecap="round" strokeLinejoin="round" />
  </svg>
)

export const copyIcon = icon(
  'M8 8V5a1 1 0 0 1 1-1h10a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1h-3M5 8h10a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1z',
)
export const restartIcon = icon('M4 5v5h5M4.5 10a8 8 0 1 1-.5 4')
