import { optional, record, text, type RecordOf } from './record'

/** An announcement of the service. */
export const NewsEntry = record('NewsEntry', {
  id: text,
  title: text,
  releaseAt: text,
  /** HTML. */
  body: optional(text),
  /** When the viewer read it; empty or absent until then. */
  readAt: optional(text),
  thumbnailUrl: optional(text),
})
export type NewsEntry = RecordOf<typeof NewsEntry>
