import { useTexts } from '@/core/i18n/useTexts'
import { useAppSelector } from '@/core/state/useAppSelector'
import { depositTypes } from '../shared/casaConstants'
import { useSegment } from '../shared/segment'
import './texts'

/** The saved form, with the words for its codes. */
export function useSavedDeposit() {
  const text = useTexts('codes.casa.deposits.termDeposit.screen1')
  const { isIslamic } = useSegment()
  const form = useAppSelector((state) => state.casa.saveDeposit.holeSavingData)
  const isFixed = form.depositType === depositTypes.FIXED
  return {
    form,
    isFixed,
    isIslamic,
    selectDepositText: text(isFixed ? 'fixedDeposit' : 'unFixedDeposit'),
    maturirtyValue: text(`maturityInstructions.${isIslamic ? 'islamic' : 'conv'}.${form.rolloverType}`),
  }
}
