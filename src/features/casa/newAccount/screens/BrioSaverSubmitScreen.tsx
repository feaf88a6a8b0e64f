import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import {
  ROUTE_CASA_PRODUCTS_SAVER_AMOUNT_SUCCESS,
  ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useParty } from '../../shared/AccountSelectWithModal'
import { brioLimits } from '../brioLimits'
import { createBrioSaverAccount } from '../state'
import { useOpening } from '../useOpening'

export default function BrioSaverSubmitScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT>) {
  const text = useTexts('codes.casa.products.brioSaverAccount.screen3')
  const { selectedAmount: amount, sugegstedAccountNo: debitAccountNo } = route.params
  const from = useParty(debitAccountNo)
  const { send, waiting } = useOpening(createBrioSaverAccount, ROUTE_CASA_PRODUCTS_SAVER_AMOUNT_SUCCESS)
  return (
    <ReviewPage
      summary={{
        caption: text('caption'),
        amount,
        currency: brioLimits.currency,
        from,
        to: { name: text('newAccount') },
      }}
      action={{ label: text('buttonLabel'), onPress: () => send({ amount, debitAccountNo }), loading: waiting }}
    />
  )
}
