import { type LoanKeyIn, useLoanTranslation } from '../shared/useLoanTranslation'

/** The journey's texts. */
export function usePostponement() {
  const lt = useLoanTranslation()
  return { lt, of: (key: LoanKeyIn<'postPonement'>) => lt(`postPonement.${key}`) }
}
