/*
 * Declares the paging block, four required integers, embedded in paginated responses.
 */
import { int, record } from '../../../record'

export const ResponsePaginationMeta = record('ResponsePaginationMeta', {
  currentPage: int,
  pageSize: int,
  totalItems: int,
  totalPages: int,
})
