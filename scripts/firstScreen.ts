import type { Plugin, Rolldown } from 'vite'

/** The modules of the two screens with which the app can begin, and of the texts in them. */
const screens = {
  welcome: ['src/features/account/WelcomePage.tsx'],
  home: ['src/app/HubPage.tsx', 'src/features/home/HomePage.tsx'],
  ja: ['src/i18n/ja.ts'],
  ko: ['src/i18n/ko.ts'],
  zh: ['src/i18n/zh.ts'],
}

/**
 * Lets the browser fetch the first screen side by side with the code that decides on it, which would
 * ask for it a second later on a slow connection.
 */
export const firstScreen: Plugin = {
  name: 'first-screen',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle }) {
      if (!bundle) return
      const files = Object.entries(screens).map(([name, modules]) => [
        name,
        modules.flatMap((module) => filesOf(bundle, module)).filter((file) => !html.includes(file)),
      ])
      const children = `(${preload})(${JSON.stringify(Object.fromEntries(files))})`
      // Before the style sheets, which would hold it up.
      return [{ tag: 'script', children, injectTo: 'head-prepend' }]
    },
  },
}

/** All that has to be there before the module can run. */
function filesOf(bundle: Rolldown.OutputBundle, module: string): string[] {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
  const found = new Set<Rolldown.OutputChunk>()
  const add = (chunk: Rolldown.OutputChunk | undefined) => {
    if (!chunk || found.has(chunk)) return
    found.add(chunk)
    for (const name of chunk.imports) add(chunks.find(({ fileName }) => fileName === name))
  }
  add(chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/${module}`)))
  return [...found].flatMap(({ fileName, viteMetadata }) => [
    fileName,
    ...(viteMetadata?.importedCss ?? []),
  ])
}

/** Runs in the page. */
function preload(files: Record<string, string[]>) {
  let isHome = false
  try {
    isHome = localStorage.getItem('dorv/preferences/isSignUp') === 'true'
  } catch {
    // A page that may keep nothing begins with the welcome.
  }
  for (const name of [navigator.language.slice(0, 2), isHome ? 'home' : 'welcome'])
    for (const file of files[name] ?? []) {
      const link = document.createElement('link')
      link.rel = file.endsWith('.js') ? 'modulepreload' : 'preload'
      if (file.endsWith('.css')) link.as = 'style'
      link.crossOrigin = ''
      link.href = `/${file}`
      document.head.append(link)
    }
}
