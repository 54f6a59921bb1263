import { list, optional, record, text, type RecordOf } from '../record'

export const ResponseNewsDetailGetResponseBody = record('ResponseNewsDetailGetResponseBody', {
  body: optional(text),
  id: optional(text),
  readAt: optional(text),
  releaseAt: optional(text),
  thumbnailUrl: optional(text),
  title: optional(text),
})
export type ResponseNewsDetailGetResponseBody = RecordOf<typeof ResponseNewsDetailGetResponseBody>

export const ResponseNewsGetResponseBody = record('ResponseNewsGetResponseBody', {
  news: optional(list(ResponseNewsDetailGetResponseBody)),
})
