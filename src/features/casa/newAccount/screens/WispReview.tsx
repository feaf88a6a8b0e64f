import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import type { Summary } from '@/core/journey/summary'
import { ROUTE_CASA_OPEN_WISP_SAVER_REVIEW, ROUTE_CASA_OPEN_WISP_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useParty } from '../../shared/AccountSelectWithModal'
import { useSaved } from '../../shared/useSaved'
import { createWispSaverAccount } from '../state'
import { useOpening } from '../useOpening'

const CURRENCY = 'AED'

export default function WispReview({ route }: ScreenProps<typeof ROUTE_CASA_OPEN_WISP_SAVER_REVIEW>) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen5')
  const { firstAccountNo, firstAccountBranch } = route.params
  const { saveWispSaverLanding: dream, saveWispSaverAmount: plan } = useSaved((casa) => casa.casaOpenAccounts)
  const from = useParty(firstAccountNo)
  const moved: Summary = {
    amount: plan.monthlySaving,
    currency: CURRENCY,
    from,
    to: { name: dream.dreamName, identifier: dream.dreamTitle },
  }
  const { send, waiting } = useOpening(createWispSaverAccount, ROUTE_CASA_OPEN_WISP_SUCCESS, CURRENCY, moved)
  const order = {
    ...plan,
    dreamName: dream.dreamName,
    dreamCategory: dream.dreamValue,
    debitAccountNo: firstAccountNo,
    debitAccountBranch: firstAccountBranch,
  }
  return (
    <ReviewPage
      progress={1}
      summary={{
        ...moved,
        caption: text('caption'),
        rows: [
          { label: text('goalAmount'), value: getCurrencyFormattedString(plan.goalAmount, CURRENCY) },
          { label: text('months'), value: plan.months },
          { label: text('firstTransfer'), value: text('today') },
        ],
      }}
      action={{ label: text('buttonLabel'), onPress: () => send(order), loading: waiting }}
    />
  )
}
