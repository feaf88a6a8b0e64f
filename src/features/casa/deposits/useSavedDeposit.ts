import { useTexts } from '@/core/i18n/useTexts'
import { depositTypes } from '../shared/casaConstants'
import { useSegment } from '../shared/segment'
import { useSaved } from '../shared/useSaved'

/** The saved form, with the texts for its codes. */
export function useSavedDeposit() {
  const text = useTexts('codes.casa.deposits.termDeposit.screen1')
  const { isIslamic } = useSegment()
  const form = useSaved((casa) => casa.saveDeposit.holeSavingData)
  return {
    form,
    isIslamic,
    selectDepositText: text(form.depositType === depositTypes.FIXED ? 'fixedDeposit' : 'unFixedDeposit'),
    maturirtyValue: text(`maturityInstructions.${isIslamic ? 'islamic' : 'conv'}.${form.rolloverType}`),
  }
}
