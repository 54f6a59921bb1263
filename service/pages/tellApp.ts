/**
 * How a page talks to the app that shows it: `tellApp('お問い合わせ')`. A phone gives its pages this channel;
 * in a browser the frame around them listens.
 */
export const tellApp = `<script>
function tellApp(text) {
  if (window.flutterApp) flutterApp.postMessage(text)
  else parent.postMessage({ channel: 'flutterApp', text }, '*')
}
</script>`

/** The app's title bar takes the title of the page, also when Back uncovers it. */
export const tellTitle = `${tellApp}
<script>
const heading = document.querySelector('h1')
const isInApp = window.flutterApp || parent !== window
if (isInApp && heading?.textContent === document.title) heading.classList.add('told')
addEventListener('pageshow', () => tellApp(document.title))
</script>`
