import type { LocalFile } from '@/core/files/fileTypes'
import type { DOCUMENT_UPLOAD_TYPE, QUESTIONARY_TYPE, SELECT_TYPE } from './localEquitiesConstants'

/** The status of an application, with the numbers issued so far. */
export type Standing = { journeyStatus?: string; dfmNin?: string; adxNin?: string; tradingAccountNumber?: string }

export type Eligibility = Standing & {
  eligible?: boolean
  errorDetails?: { errorCode: string }[]
  resident?: boolean
  adxAccountAvailable?: boolean
}

export type SettlementAccount = { id: string; accountNumber: string; currency: string; accountName: string }

export type Category = keyof typeof QUESTIONARY_TYPE
export type AnswerDefinition = { answerId: number; text: string; textValue?: string; selected?: boolean; hint?: string }
export type Question = {
  questionId: number
  question?: string
  description?: string
  type: keyof typeof SELECT_TYPE
  answers: AnswerDefinition[]
}
export type Questionnaire = { questionnairesList: Question[] }

export type AnswerRecord = { answerId: number; textValue: string; text?: string }
export type AnswerEntry = { questionId: number; answersList: AnswerRecord[] }
export type AnswersPayload = { questionsList: AnswerEntry[]; category: Category }

export type DocumentKind = 'EIDA' | 'PASSPORT'
export type StoredDocument = {
  customerDocumentType: (typeof DOCUMENT_UPLOAD_TYPE)[keyof typeof DOCUMENT_UPLOAD_TYPE]
  fileType: string
  base64: string
  expiryDate?: string
}
export type StoredDocuments = { eidFront?: StoredDocument; eidBack?: StoredDocument; passport?: StoredDocument }
export type ConvertedFiles = { fileFront?: LocalFile; fileBack?: LocalFile }

export type OcrResult = {
  user_pic?: string
  /** The same field under another name. */
  photo?: string
  engFullName?: string
  gender?: string
  identityNumber?: string
  dateOfIssue?: string
  dateOfExpiry?: string
  nationality?: string
  dateOfBirth?: string
}

export type City = { cityId: string; cityName: string; arabicCityName?: string; regionId: string; regionName: string }
export type TradingCountry = { code: string; name: string; cities?: City[] }

export type CustomerDetails = {
  firstName: string
  lastName: string
  arabicName: string
  mobileNumber: string
  email: string
  /** The country's code. */
  addressCountry: string
  addressCity: string
  addressLine: string
  addressPOBox: string
  portfolioOptions: string
}

export type ReviewDetails = {
  mobileNumber: string
  emailId: string
  address: string
  addressCountryCode: string
  poBox: string
  arabicName: string
  city: string
  tradeNetCityId?: string
  tradeNetRegionId?: string
  tradeNetCityName?: string
  tradeNetRegionName?: string
}

export type TermsItem = {
  type?: string
  title?: string
  content?: string
  hint?: string
  labelContent?: { label: string; value: string; hint?: string }[]
  /** `values` holds columns, not rows. */
  tableContent?: { headers?: string[]; values?: string[][] }
}
export type Terms = {
  version: string
  keyFacts?: { icon: string; primarytxt: string; secondarytxt: string }[]
  sections: { id: number; title?: string; items?: TermsItem[] }[]
}
