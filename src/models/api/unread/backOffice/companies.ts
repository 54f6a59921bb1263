import { list, num, optional, record, secret, text } from '../../../record'

export const RequestBankAccount = record('RequestBankAccount', {
  accountNumber: optional(secret(text)),
  accountType: text,
  bankCode: text,
  branchCode: optional(text),
  holderName: text,
  jpBankAccountNumber: optional(secret(text)),
  jpBankSymbol: optional(text),
})

export const ResponseBankAccount = record('ResponseBankAccount', {
  accountNumber: secret(text),
  accountType: text,
  bankCode: text,
  branchCode: text,
  holderName: text,
  jpBankAccountNumber: optional(secret(text)),
  jpBankSymbol: optional(text),
})

export const ResponseCompanyCreatorCreater = record('ResponseCompanyCreatorCreater', {
  id: text,
  type: text,
})

export const ResponseCommitteeCompanyCreaters = record('ResponseCommitteeCompanyCreaters', {
  companyId: text,
  creators: list(ResponseCompanyCreatorCreater),
  types: list(text),
})

export const ResponseCompanyAdmin = record('ResponseCompanyAdmin', {
  bankAccount: optional(ResponseBankAccount),
  creatorIds: list(text),
  id: text,
  name: text,
})

export const ResponseCompaniesAdminGetResponseBody = record(
  'ResponseCompaniesAdminGetResponseBody',
  {
    companies: list(ResponseCompanyAdmin),
  },
)

export const RequestCompanyAdminPostRequestBody = record('RequestCompanyAdminPostRequestBody', {
  bankAccount: optional(RequestBankAccount),
  creatorIds: list(text),
  name: text,
})

export const RequestCompanyAdminPutRequestBody = record('RequestCompanyAdminPutRequestBody', {
  bankAccount: optional(RequestBankAccount),
  creatorIds: list(text),
  name: text,
})

export const RequestCompanyCreatorCreater = record('RequestCompanyCreatorCreater', {
  id: text,
  type: text,
})

export const RequestCompanyCreator = record('RequestCompanyCreator', {
  companyId: text,
  creators: list(RequestCompanyCreatorCreater),
  types: list(text),
})

export const ResponseCompanyCreatorAdmin = record('ResponseCompanyCreatorAdmin', {
  id: text,
  name: text,
  type: text,
})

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

export const RequestProductionCommitteeAdminPostRequestBody = record(
  'RequestProductionCommitteeAdminPostRequestBody',
  {
    companyCreators: list(RequestCompanyCreator),
    name: text,
    type: text,
  },
)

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
