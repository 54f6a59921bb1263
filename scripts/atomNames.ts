import type { Plugin } from 'vite'

/** What is made for each key or page has the name of its maker. */
const made =
  /((?:const|let) (\w+) = (?:(?:\w+\()?\([^()]*\) =>\s+)?|\b(\w+Atom|\w+(?=: loadable)): )(atom|viewerAtom|loadable|pagedList)\(/g

/**
 * Gives each atom the name of its variable, and `.atom` of what is loaded that of its source: a log can
 * say which one changed. Releases are built without.
 */
export const atomNames: Plugin = {
  name: 'atom-names',
  transform: {
    filter: { id: /\/src\/.*\.tsx?$/ },
    handler: (code) => ({
      code: code.replace(
        made,
        (_, place: string, variable: string, field: string, make: string) =>
          `${place}((...all) => { const made = ${make}(...all); ` +
          `(made.atom ?? made).debugLabel = '${variable ?? field}'; return made })(`,
      ),
      // No line moves.
      map: null,
    }),
  },
}
