/** By path from the root of the repository. The build has read them: the app needs no parser. */
export const packagedFiles = import.meta.glob<unknown>('/assets/feature/*.yaml', {
  eager: true,
  import: 'default',
})
