import { list, num, optional, record, secret, text, type RecordOf } from '../../../record'

export const RequestBankAccount = record('RequestBankAccount', {
  accountNumber: optional(secret(text)),
  accountType: text,
  bankCode: text,
  branchCode: optional(text),
  holderName: text,
  jpBankAccountNumber: optional(secret(text)),
  jpBankSymbol: optional(text),
})
export type RequestBankAccount = RecordOf<typeof RequestBankAccount>

export const ResponseBankAccount = record('ResponseBankAccount', {
  accountNumber: secret(text),
  accountType: text,
  bankCode: text,
  branchCode: text,
  holderName: text,
  jpBankAccountNumber: optional(secret(text)),
  jpBankSymbol: optional(text),
})
export type ResponseBankAccount = RecordOf<typeof ResponseBankAccount>

export const ResponseCompanyCreatorCreater = record('ResponseCompanyCreatorCreater', {
  id: text,
  type: text,
})
export type ResponseCompanyCreatorCreater = RecordOf<typeof ResponseCompanyCreatorCreater>

export const ResponseCommitteeCompanyCreaters = record('ResponseCommitteeCompanyCreaters', {
  companyId: text,
  creators: list(ResponseCompanyCreatorCreater),
  types: list(text),
})
export type ResponseCommitteeCompanyCreaters = RecordOf<typeof ResponseCommitteeCompanyCreaters>

export const ResponseCompanyAdmin = record('ResponseCompanyAdmin', {
  bankAccount: optional(ResponseBankAccount),
  creatorIds: list(text),
  id: text,
  name: text,
})
export type ResponseCompanyAdmin = RecordOf<typeof ResponseCompanyAdmin>

export const ResponseCompaniesAdminGetResponseBody = record(
  'ResponseCompaniesAdminGetResponseBody',
  {
    companies: list(ResponseCompanyAdmin),
  },
)
export type ResponseCompaniesAdminGetResponseBody = RecordOf<
  typeof ResponseCompaniesAdminGetResponseBody
>

export const RequestCompanyAdminPostRequestBody = record('RequestCompanyAdminPostRequestBody', {
  bankAccount: optional(RequestBankAccount),
  creatorIds: list(text),
  name: text,
})
export type RequestCompanyAdminPostRequestBody = RecordOf<typeof RequestCompanyAdminPostRequestBody>

export const RequestCompanyAdminPutRequestBody = record('RequestCompanyAdminPutRequestBody', {
  bankAccount: optional(RequestBankAccount),
  creatorIds: list(text),
  name: text,
})
export type RequestCompanyAdminPutRequestBody = RecordOf<typeof RequestCompanyAdminPutRequestBody>

export const RequestCompanyCreatorCreater = record('RequestCompanyCreatorCreater', {
  id: text,
  type: text,
})
export type RequestCompanyCreatorCreater = RecordOf<typeof RequestCompanyCreatorCreater>

export const RequestCompanyCreator = record('RequestCompanyCreator', {
  companyId: text,
  creators: list(RequestCompanyCreatorCreater),
  types: list(text),
})
export type RequestCompanyCreator = RecordOf<typeof RequestCompanyCreator>

export const ResponseCompanyCreatorAdmin = record('ResponseCompanyCreatorAdmin', {
  id: text,
  name: text,
  type: text,
})
export type ResponseCompanyCreatorAdmin = RecordOf<typeof ResponseCompanyCreatorAdmin>

export const ResponseProductionCommitteeAdmin = record('ResponseProductionCommitteeAdmin', {
  capitalAmount: optional(num),
  companyCreators: list(ResponseCommitteeCompanyCreaters),
  id: text,
  name: text,
  recoupAfterBaseFeeRate: optional(num),
  recoupAfterInvestorFeeRate: optional(num),
  recoupBeforeBaseFeeRate: optional(num),
  recoupBeforeInvestorFeeRate: optional(num),
  recoupCondition: optional(text),
  settlementFee: optional(num),
  type: text,
  workId: optional(text),
})
export type ResponseProductionCommitteeAdmin = RecordOf<typeof ResponseProductionCommitteeAdmin>

export const RequestProductionCommitteeAdminPostRequestBody = record(
  'RequestProductionCommitteeAdminPostRequestBody',
  {
    companyCreators: list(RequestCompanyCreator),
    name: text,
    type: text,
  },
)
export type RequestProductionCommitteeAdminPostRequestBody = RecordOf<
  typeof RequestProductionCommitteeAdminPostRequestBody
>

export const RequestProductionCommitteeAdminPutRequestBody = record(
  'RequestProductionCommitteeAdminPutRequestBody',
  {
    capitalAmount: num,
    companyCreators: list(RequestCompanyCreator),
    name: text,
    recoupAfterBaseFeeRate: num,
    recoupAfterInvestorFeeRate: num,
    recoupBeforeBaseFeeRate: num,
    recoupBeforeInvestorFeeRate: num,
    recoupCondition: text,
    settlementFee: num,
    type: text,
    workId: text,
  },
)
export type RequestProductionCommitteeAdminPutRequestBody = RecordOf<
  typeof RequestProductionCommitteeAdminPutRequestBody
>
