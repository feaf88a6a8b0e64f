import { DISCLAIMER_TYPE, PRODUCT_TYPE, SEGMENT_TYPE } from '../shared/loansEnums'
import { type LoanKeyIn, useLoanTranslation } from '../shared/useLoanTranslation'
import type { Situation } from './types'

type Comment = LoanKeyIn<'confirmationScreen.disclaimerAndcomments'>

/** The documents that the bank requires for this amount, and the keys of the texts that explain it. */
export function requirementsOf(situation: Situation, amount: number, type: keyof typeof DISCLAIMER_TYPE) {
  const { totalExistingLoan: owed = 0, existingLoanCustomer, uaeftsFlag } = situation
  const securityCheckFlag = !existingLoanCustomer || amount * 100 > owed * 130 || owed * 100 > amount * 120
  const salaryTranferFlag = !existingLoanCustomer || Boolean(situation.employerChanged)
  const medicalFrom = situation.productType === PRODUCT_TYPE.ISLAMIC ? 2_000_000 : 1_500_000
  const medicalQuestionnaireRequired = situation.segment === SEGMENT_TYPE.EMIRATI && amount > medicalFrom

  function disclaimerOf(): Comment | '' {
    if (type !== DISCLAIMER_TYPE.OFFER) return uaeftsFlag ? 'seven' : ''
    if (uaeftsFlag) return 'nine'
    if (securityCheckFlag) return 'eight'
    return salaryTranferFlag ? 'five' : 'six'
  }
  function commentsOf(): Comment[] {
    if (medicalQuestionnaireRequired || salaryTranferFlag) return ['one', 'two', 'three']
    return securityCheckFlag ? ['one', 'four', 'five'] : ['one', 'six']
  }
  const documents = [
    medicalQuestionnaireRequired && 'HEALTH',
    salaryTranferFlag && 'STL',
    !existingLoanCustomer && 'PASSPORT|VISA',
    securityCheckFlag && 'SECURITY_CHEQUE',
    situation.probation && 'PROBATION',
  ]
  return { disclaimer: disclaimerOf(), comments: commentsOf(), requiredDocuments: documents.filter(Boolean).join('|') }
}

export function useDisclaimer(
  externalValues: Situation,
  totalLoanAmountIncludingFees: number,
  type: keyof typeof DISCLAIMER_TYPE,
) {
  const lt = useLoanTranslation()
  const { disclaimer, comments, requiredDocuments } = requirementsOf(externalValues, totalLoanAmountIncludingFees, type)
  const textOf = (name: Comment) => lt(`confirmationScreen.disclaimerAndcomments.${name}`)
  return { disclaimerText: disclaimer && textOf(disclaimer), comments: comments.map(textOf), requiredDocuments }
}
