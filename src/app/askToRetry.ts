/** Says on the launch screen that something is missing, and ends with a tap on "Retry". */
export function askToRetry(): Promise<void> {
  const message = document.createElement('div')
  // The texts in the viewer's language are what is missing.
  message.textContent = 'Check internet connection'
  const button = document.createElement('button')
  button.textContent = 'Retry'
  message.append(button)
  document.getElementById('launch')?.append(message)
  return new Promise((resolve) => {
    button.onclick = () => {
      message.remove()
      resolve()
    }
  })
}
