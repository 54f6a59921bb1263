/*
 * Declares the schemas for administering modals: their images, localizations, target segment,
 * release window and display order. Responses spell references with a capital ID, as in
 * campaignID, while requests use campaignId, so a modal that was read must be remapped field by
 * field before it is sent back. Images are handled differently by the create and patch bodies.
 */
import { bool, enumeration, int, list, optional, record, text } from '../../../record'

export const ResponseModalAdminImage = record('ResponseModalAdminImage', {
  ID: optional(text),
  displayOrder: optional(int),
  updatedAt: optional(text),
  url: optional(text),
})

/**
 * Localized images reuse the record of the default images, so each language has its own ids, URLs
 * and order.
 */
export const ResponseModalLocalization = record('ResponseModalLocalization', {
  languageCode: optional(text),
  localizedButtonLabel: optional(text),
  localizedModalImages: optional(list(ResponseModalAdminImage)),
})

/**
 * transitionType and userSegment are plain text on this side, so values outside the request
 * enumeration would still fit and need a fallback.
 */
export const ResponseModalAdmin = record('ResponseModalAdmin', {
  ID: optional(text),
  buttonLabel: optional(text),
  campaignID: optional(text),
  isReleased: optional(bool),
  modalDisplayOrder: optional(int),
  modalImages: optional(list(ResponseModalAdminImage)),
  modalLocalizations: optional(list(ResponseModalLocalization)),
  newsID: optional(text),
  publishedCountries: optional(list(text)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonID: optional(text),
  transitionID: optional(text),
  transitionType: optional(text),
  url: optional(text),
  userSegment: optional(text),
})

/**
 * Has the fields of ResponseModalAdmin without modalLocalizations and publishedCountries, neither
 * of which the create body accepts.
 */
export const ResponseModalAdminCreateResponseBody = record('ResponseModalAdminCreateResponseBody', {
  ID: optional(text),
  buttonLabel: optional(text),
  campaignID: optional(text),
  isReleased: optional(bool),
  modalDisplayOrder: optional(int),
  modalImages: optional(list(ResponseModalAdminImage)),
  newsID: optional(text),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonID: optional(text),
  transitionID: optional(text),
  transitionType: optional(text),
  url: optional(text),
  userSegment: optional(text),
})

/**
 * Points to an image by id and gives its place; the URL is not part of the request.
 */
export const RequestModalImage = record('RequestModalImage', {
  displayOrder: optional(int),
  modalImageId: optional(text),
})

export const RequestModalLocalization = record('RequestModalLocalization', {
  languageCode: optional(text),
  localizedButtonLabel: optional(text),
  localizedModalImages: optional(list(RequestModalImage)),
})

/**
 * Includes 'all' as well as the four segments used by the season promotions. new_ is only the
 * member name; its value is 'new'.
 */
export const RequestModalAdminPatchRequestBodyUserSegmentEnum = enumeration(
  'RequestModalAdminPatchRequestBodyUserSegmentEnum',
  { all: 'all', new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)

/**
 * releaseAt and userSegment must be sent on every update, whatever else changes. There is no
 * transitionType field, although the response has one.
 */
export const RequestModalAdminPatchRequestBody = record('RequestModalAdminPatchRequestBody', {
  buttonLabel: optional(text),
  campaignId: optional(text),
  isReleased: optional(bool),
  modalId: optional(text),
  modalImages: optional(list(RequestModalImage)),
  modalLocalizations: optional(list(RequestModalLocalization)),
  newsId: optional(text),
  publishedCountries: optional(list(text)),
  releaseAt: text,
  releaseEndAt: optional(text),
  seasonId: optional(text),
  transitionId: optional(text),
  url: optional(text),
  userSegment: RequestModalAdminPatchRequestBodyUserSegmentEnum,
})

export const RequestModalAdminPostRequestBodyUserSegmentEnum = enumeration(
  'RequestModalAdminPostRequestBodyUserSegmentEnum',
  { all: 'all', new_: 'new', returning: 'returning', active: 'active', semiNew: 'semiNew' },
)

/**
 * modalImagesDisplayOrder is a required list of bare integers with no image ids, for instance [2,
 * 1, 3] for three images.
 */
export const RequestModalAdminPostRequestBody = record('RequestModalAdminPostRequestBody', {
  buttonLabel: optional(text),
  campaignId: optional(text),
  isReleased: optional(bool),
  modalImagesDisplayOrder: list(int),
  newsId: optional(text),
  releaseAt: text,
  releaseEndAt: optional(text),
  seasonId: optional(text),
  transitionId: optional(text),
  url: optional(text),
  userSegment: RequestModalAdminPostRequestBodyUserSegmentEnum,
})

export const RequestModalDisplayOrder = record('RequestModalDisplayOrder', {
  displayOrder: optional(int),
  modalId: optional(text),
})

/**
 * The name displayOrder occurs at two levels: the outer one is the list, the inner one the
 * integer, as in { displayOrder: [{ displayOrder: 1, modalId: 'a' }] }.
 */
export const RequestModalDisplayOrderPatchRequestBody = record(
  'RequestModalDisplayOrderPatchRequestBody',
  {
    displayOrder: optional(list(RequestModalDisplayOrder)),
  },
)

export const ResponseModalsAdminGetResponseBody = record('ResponseModalsAdminGetResponseBody', {
  modals: optional(list(ResponseModalAdmin)),
})
