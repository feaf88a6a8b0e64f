import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { ROUTE_SEND_MONEY_POP_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { purposeText } from '../../../shared/choices'
import { selectPurposeOfPayment } from '../../state'
import { useTransferOf } from '../useTransfer'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_POP_SELECTION>

export default function SendMoneyPurposeSelectionScreen({ route }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { purpose, quotes } = useTransferOf()(route.params.quotes)
  return (
    <ChoicePage
      title={t('sendMoney.purposeOfTransfer')}
      items={quotes.purposeOfPayments ?? []}
      titleOf={(one) => purposeText(one, t) ?? ''}
      value={purpose}
      onChange={(chosen) => dispatch(selectPurposeOfPayment(chosen))}
    />
  )
}
