/*
 * Declares the schemas for listing, reading, creating, updating and deleting news. Multiword names
 * go through key, which binds a camelCase property to a snake_case name such as 'news_type';
 * single words like title need no mapping. Every field is optional, in requests as well as
 * responses.
 */
import { int, key, list, optional, record, text } from '../../../record'

export const ResponseNewsAdmin = record('ResponseNewsAdmin', {
  id: optional(text),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  title: optional(text),
})

/**
 * newsType is text here but int in the other news bodies, so the two can't be compared without
 * conversion.
 */
export const ResponseNewsAdminDeleteResponseBody = record('ResponseNewsAdminDeleteResponseBody', {
  id: optional(text),
  newsType: key('news_type', optional(text)),
})

export const ResponseNewsAdminDetailResponseBody = record('ResponseNewsAdminDetailResponseBody', {
  body: optional(text),
  id: optional(text),
  newsType: key('news_type', optional(int)),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  thumbnailUrl: key('thumbnail_url', optional(text)),
  title: optional(text),
})

export const ResponseNewsAdminGetResponseBody = record('ResponseNewsAdminGetResponseBody', {
  count: optional(int),
  news: optional(list(ResponseNewsAdmin)),
})

/**
 * Carries neither an id nor a thumbnail; both appear only on the response side. The create body
 * has the same five fields.
 */
export const RequestNewsAdminPatchRequestBody = record('RequestNewsAdminPatchRequestBody', {
  body: optional(text),
  newsType: key('news_type', optional(int)),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  title: optional(text),
})

export const ResponseNewsAdminPatchResponseBody = record('ResponseNewsAdminPatchResponseBody', {
  body: optional(text),
  id: optional(text),
  newsType: key('news_type', optional(int)),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  thumbnailUrl: key('thumbnail_url', optional(text)),
  title: optional(text),
})

export const RequestNewsAdminPostRequestBody = record('RequestNewsAdminPostRequestBody', {
  body: optional(text),
  newsType: key('news_type', optional(int)),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  title: optional(text),
})

/**
 * Shares its seven fields with the detail and patch responses, so a new news field usually belongs
 * in all three.
 */
export const ResponseNewsAdminPostResponseBody = record('ResponseNewsAdminPostResponseBody', {
  body: optional(text),
  id: optional(text),
  newsType: key('news_type', optional(int)),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  thumbnailUrl: key('thumbnail_url', optional(text)),
  title: optional(text),
})
