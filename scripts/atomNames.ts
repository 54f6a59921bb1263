import type { Plugin } from 'vite'

const made = /((?:const|let) (\w+) = |\b(\w+Atom): )(atom|viewerAtom|loadable|pagedList)\(/g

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
