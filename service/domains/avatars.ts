import type { MediaPath } from '../catalogue/types'
import type { Domain } from '../domain'

/** The first is the one that new viewers get. */
const names = [
  'fox',
  'cat',
  'bear',
  'rabbit',
  'penguin',
  'owl',
  'frog',
  'panda',
  'shiba',
  'ghost',
  'onigiri',
  'sheep',
]

export const isAvatar = (id: string): boolean => names.includes(id)

export const avatarUrl = (id: string, media: (path: MediaPath) => string): string =>
  media(`avatars/${id}.svg`)

/** The pictures among which a viewer chooses. */
export const avatars = (): Domain => ({
  rest: {
    'GET /v1/avatars': ({ media }) => ({
      avatars: names.map((id) => ({ id, name: id, imageUrl: avatarUrl(id, media) })),
    }),
  },
})
