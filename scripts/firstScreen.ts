import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import type { Plugin, Rolldown } from 'vite'

/** What runs at every start. */
const start = [
  'src/main.tsx',
  'src/features/notifications/startNotifications.ts',
  'src/platform/browser/packagedFiles.ts',
]
/** The modules of the two screens with which the app can begin, and of the texts in them. */
const screens = {
  welcome: ['src/features/account/WelcomePage.tsx'],
  home: ['src/app/HubPage.tsx', 'src/features/home/HomePage.tsx', 'src/features/home/tabs.ts'],
}
/** What most viewers open next. */
const work = ['src/features/work/views/WorkDetailPage.tsx']
const texts = Object.fromEntries(
  readdirSync(join(import.meta.dirname, '../src/i18n'))
    .filter((file) => /^[a-z]{2}\.ts$/.test(file))
    .map((file) => [file.slice(0, 2), [`src/i18n/${file}`]]),
)

/**
 * The first screen comes as few files, since a slow phone spends time on each: one for the start and for
 * what both screens need, and one for the rest of either. All other styles come as one: while any style
 * sheet is on its way, WebKit shows nothing that is new on the page.
 */
export function chunks(): Rolldown.CodeSplittingGroup[] {
  let first: Map<string, string> | undefined
  let ofWork: Set<string> | undefined
  return [
    {
      debugName: 'first screen and styles',
      name(id, context) {
        first ??= new Map(divide((modules) => reach(modules, context)))
        return first.get(id) ?? (id.endsWith('.module.css') ? 'styles' : undefined)
      },
    },
    {
      debugName: 'what the page of a work shares with others',
      minShareCount: 2,
      name(id, context) {
        ofWork ??= reach(work, context)
        return ofWork.has(id) ? 'shared' : undefined
      },
    },
  ]
}

/** These modules and all that they import. */
function reach(modules: readonly string[], context: Rolldown.ChunkingContext): Set<string> {
  const found = new Set(modules.map((module) => join(import.meta.dirname, '..', module)))
  for (const id of found)
    context.getModuleInfo(id)?.importedIds.forEach((imported) => found.add(imported))
  return found
}

function divide(reach: (modules: readonly string[]) => Set<string>): [id: string, chunk: string][] {
  const base = reach(start)
  const welcome = reach(screens.welcome)
  const home = reach(screens.home)
  return [...base, ...welcome, ...home].map((id) => {
    const isShared = base.has(id) || (welcome.has(id) && home.has(id))
    return [id, isShared ? 'base' : welcome.has(id) ? 'welcome' : 'home']
  })
}

/**
 * Lets the browser fetch the first screen side by side with the code that decides on it, which would
 * ask for it a second later on a slow connection. The launch screen comes whole with the page.
 */
export const firstScreen: Plugin = {
  name: 'first-screen',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle }) {
      if (!bundle) return
      const files = Object.entries({ ...screens, ...texts }).map(([name, modules]) => [
        name,
        filesOf(bundle, modules).filter((file) => !html.includes(file)),
      ])
      const icon = encodeURIComponent(readFileSync('assets/icon.svg', 'utf8'))
      const script = `<script>(${preload})(${JSON.stringify(Object.fromEntries(files))})</script>`
      // Before the style sheets, which would hold it up, and after the character set, which must come first.
      return html
        .replace(/<(script type="module"|link rel="stylesheet")/g, '<$1 data-needed')
        .replace(/<meta charset.*?>/, (charset) => charset + script)
        .replace('src="/icon.svg"', () => `src="data:image/svg+xml,${icon}"`)
    },
  },
}

/** All that has to be there before the modules can run. */
function filesOf(bundle: Rolldown.OutputBundle, modules: readonly string[]): string[] {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
  const found = new Set(
    chunks.filter(({ moduleIds }) =>
      modules.some((module) => moduleIds.some((id) => id.endsWith(`/${module}`))),
    ),
  )
  for (const { imports } of found)
    for (const chunk of chunks) if (imports.includes(chunk.fileName)) found.add(chunk)
  const files = [...found].flatMap(({ fileName, viteMetadata }) => [
    fileName,
    ...(viteMetadata?.importedCss ?? []),
  ])
  return [...new Set(files)]
}

/** Runs in the page. */
function preload(files: Record<string, string[]>) {
  // When the app itself is lost on its way, nothing else can try again. What others add to the page bears no mark.
  const retry = async ({ target }: Event) => {
    if (!(target instanceof HTMLElement && 'needed' in target.dataset)) return
    await new Promise((resolve) => setTimeout(resolve, 3000))
    // The page may be an old one, which the browser would take for unchanged where all files bear one date.
    const signal = AbortSignal.timeout(5000)
    await fetch(location.href, { cache: 'reload', signal }).catch(() => {})
    location.reload()
  }
  addEventListener('error', retry, true)
  // A release that fails before it draws anything would do so at every start: the next one asks the server.
  addEventListener('error', async ({ filename }) => {
    // Extensions, and apps that show the page, run scripts of their own.
    const isOurs = filename.startsWith(`${location.origin}/assets/`)
    if (!isOurs || document.querySelector('[data-page]') || !('caches' in globalThis)) return
    for (const name of await caches.keys()) await (await caches.open(name)).delete('/')
  })

  let isHome = false
  try {
    isHome = localStorage.getItem('dorv/preferences/isSignUp') === 'true'
  } catch {
    // A page that may keep nothing begins with the welcome.
  }
  const texts = files[navigator.language.slice(0, 2)] ?? files.en!
  const screen = files[isHome ? 'home' : 'welcome']!
  for (const file of [...texts, ...screen]) {
    const link = document.createElement('link')
    link.rel = file.endsWith('.js') ? 'modulepreload' : 'preload'
    if (file.endsWith('.css')) link.as = 'style'
    link.crossOrigin = ''
    link.href = `/${file}`
    document.head.append(link)
  }
}
