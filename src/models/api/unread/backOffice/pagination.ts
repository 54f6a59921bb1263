import { int, record, type RecordOf } from '../../../record'

export const ResponsePaginationMeta = record('ResponsePaginationMeta', {
  currentPage: int,
  pageSize: int,
  totalItems: int,
  totalPages: int,
})
export type ResponsePaginationMeta = RecordOf<typeof ResponsePaginationMeta>
