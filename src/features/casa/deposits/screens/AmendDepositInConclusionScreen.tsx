import { InfoMessageRow } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewPage } from '@/core/journey/ReviewPage'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION,
  ROUTE_CASA_DEPOSITS_AMEND_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { useAccountNames } from '../../shared/AccountSelectWithModal'
import { useConsents } from '../../shared/consents'
import { RenderDepositTAndC } from '../../shared/termsLinks'
import { dateRows } from '../depositRows'
import { amendDeposit } from '../state'
import { useAmendOptions } from '../useAmendOptions'
import { useDeposit } from '../useDeposit'

export default function AmendDepositInConclusionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_DEPOSITS_AMEND_IN_CONCLUSION>) {
  const text = useTexts('codes.casa.deposits.amendDeposit.screen2')
  const { productDetails, ...amendment } = route.params
  const { deposit, unlessEnded } = useDeposit(productDetails)
  const selectedValue = useAmendOptions().find(({ value }) => value === amendment.rollOverType)
  const nameOf = useAccountNames()
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC })
  const { send, waiting } = useOrder(amendDeposit, {
    onSuccess: (receipt) => finishJourney(ROUTE_CASA_DEPOSITS_AMEND_SUCCESS, receipt),
    onError: unlessEnded(() => navigation.navigate(ROUTE_CASA_DEPOSITS_AMEND_SUCCESS, { error: true })),
    onLost: showRepeatable,
  })
  const payoutName = nameOf(amendment.payoutAccountNumber)
  return (
    <ReviewPage
      title={text('amendmentDetails')}
      summary={{
        caption: text('youAreAmendingFixedDeposit'),
        amount: deposit.currentBalance,
        currency: deposit.depositCurrency,
        rows: [
          { label: text('newMaturityInstructions'), value: selectedValue?.label },
          {
            label: text('transferTo'),
            value: payoutName || text('accountNo', { accountNo: amendment.payoutAccountNumber }),
            note: payoutName && amendment.payoutAccountNumber,
          },
          ...dateRows(text, deposit),
        ],
      }}
      footer={boxes}
      action={{ label: text('amendDeposit'), onPress: () => send(amendment), disabled: !isGiven, loading: waiting }}
    >
      <InfoMessageRow infoMessage={text('effectiveFromTheDepositMaturity')} />
    </ReviewPage>
  )
}
