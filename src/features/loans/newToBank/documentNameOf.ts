import type { LoanText } from '../shared/useLoanTranslation'
import type { LoanDocument } from './state'

/** The pages of a document share its name. */
export const documentNameOf = (lt: LoanText, { documentType }: LoanDocument) => {
  const [, kind = documentType, page] = /^(.*)_(\d)$/.exec(documentType) ?? []
  return lt(`uploadDocuments.names.${kind}`, { page, defaultValue: documentType })
}
