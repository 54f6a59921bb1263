import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'

const driverPath = '/usr/bin/WebKitWebDriver'
const screenPath = '/usr/bin/Xvfb'

/** `npm test` installs it on Debian. */
export const hasWebKit = existsSync(driverPath) && existsSync(screenPath)

export interface WebKit {
  /** Ends when there is an element for the XPath. */
  find(xpath: string): Promise<string>
  /** Taps the first one as soon as it can be tapped. */
  tap(xpath: string): Promise<void>
  /** Runs the body of an async function in the page. */
  run(body: string): Promise<unknown>
  /** The browser's own Back, which skips steps that no touch came before. */
  goBack(): Promise<void>
  close(): Promise<void>
}

/** The engine of every browser on an iPhone, by the one driver that it has on Linux. */
export async function launchWebKit(url: string): Promise<WebKit> {
  const screen = spawn(screenPath, ['-displayfd', '1', '-screen', '0', '500x1000x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  })
  const display = await new Promise((resolve) => screen.stdout.once('data', resolve))
  const port = 20_000 + (process.pid % 20_000)
  const driver = spawn(driverPath, [`--port=${port}`], {
    env: { ...process.env, DISPLAY: `:${String(display).trim()}` },
    stdio: 'ignore',
  })

  async function call<T>(method: string, path: string, body?: object): Promise<T> {
    const request = { method, body: body && JSON.stringify(body) }
    const answer = await patiently(() => fetch(`http://127.0.0.1:${port}/session${path}`, request))
    const { value } = (await answer.json()) as { value: T & { error?: string; message?: string } }
    if (value?.error) throw new Error(value.message || value.error)
    return value
  }

  const capabilities = { alwaysMatch: { browserName: 'MiniBrowser' } }
  const { sessionId } = await call<{ sessionId: string }>('POST', '', { capabilities })
  const session = `/${sessionId}`
  await call('POST', `${session}/window/rect`, { width: 430, height: 960 })
  await call('POST', `${session}/url`, { url })

  async function look(xpath: string): Promise<string> {
    const query = { using: 'xpath', value: xpath }
    const found = await call<Record<string, string>>('POST', `${session}/element`, query)
    return Object.values(found)[0]!
  }

  return {
    find: (xpath) => patiently(() => look(xpath)),
    tap: (xpath) =>
      patiently(async () => {
        // What has just opened takes no tap yet.
        const element = await look(`${xpath}[not(ancestor::*[@data-resting])]`)
        await call('POST', `${session}/element/${element}/click`, {})
      }),
    run: (body) =>
      call('POST', `${session}/execute/sync`, {
        script: `return (async () => { ${body} })()`,
        args: [],
      }),
    goBack: () => call('POST', `${session}/back`, {}),
    async close() {
      await call('DELETE', session)
      driver.kill()
      screen.kill()
    },
  }
}

/** Tries again for a while: the driver takes a moment to listen, and a page to draw. */
async function patiently<T>(attempt: () => Promise<T>): Promise<T> {
  for (const end = Date.now() + 60_000; ; await new Promise((resolve) => setTimeout(resolve, 100)))
    try {
      return await attempt()
    } catch (error) {
      if (Date.now() > end) throw error
    }
}
