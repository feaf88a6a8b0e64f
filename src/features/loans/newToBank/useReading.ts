import { useAppSelector } from '@/core/state/useAppSelector'

/** What was read from the card, with the applicant's corrections. */
export const useReading = () =>
  useAppSelector(({ loans }) => {
    const { eidtOCR, uploadEid } = loans.personalLoanJourney.ocr
    return eidtOCR.editedOCR ?? uploadEid.response
  })
