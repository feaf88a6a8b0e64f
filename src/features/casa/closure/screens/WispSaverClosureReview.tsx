import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Summary } from '@/core/journey/summary'
import { usePrice } from '@/core/journey/usePrice'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW, ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { accountDetails } from '@/features/products/state'
import { useParty } from '../../shared/AccountSelectWithModal'
import { showCasaError } from '../../shared/errorCodes'
import { closeWispSaverAccount } from '../state'

export default function WispSaverClosureReview({ route }: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW>) {
  const text = useTexts('codes.casa.closeWispSaver.screen2')
  const { reasonValue, reasonTitle, accountNumber, wispSaverAccountNumber, balance } = route.params
  const known = { availableBalance: balance }
  const price = usePrice(accountDetails, wispSaverAccountNumber, ({ availableBalance }) => Number(availableBalance), {
    known,
    changed: useTexts('codes.casa.common')('balanceChanged'),
    chargesCurrentPrice: true,
  })
  const from = useParty(wispSaverAccountNumber)
  const to = useParty(accountNumber, text('transferTo'))
  const moved: Summary = { amount: price.response?.availableBalance, currency: 'AED', from, to }
  const { send, waiting } = useOrder(closeWispSaverAccount, {
    onSuccess: (accountDetails) =>
      finishJourney(ROUTE_CASA_CLOSE_WISP_SAVER_SUCCESS, { accountDetails, summary: moved }),
    onError: showCasaError,
  })
  return (
    <ReviewPage
      title={text('header')}
      summary={{
        ...moved,
        caption: text('subHeading'),
        rows: [{ label: text('reasonOfClosure'), value: reasonTitle }],
      }}
      price={price}
      action={{
        label: text('buttonLabel'),
        onPress: () => send({ accountNumber, reasonCode: reasonValue, wispSaverAccountNumber }),
        loading: waiting,
      }}
    />
  )
}
