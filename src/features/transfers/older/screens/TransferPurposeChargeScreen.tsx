import { useTranslation } from 'react-i18next'
import { Loaded, Page, RadioField } from '@/core/components'
import { useKept } from '@/core/navigation/answers'
import {
  type ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION,
  ROUTE_TRANSFERS_TRANSFER_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { payeeOf } from '../../flow/amount'
import { PurposeOfPaymentSelect } from '../../flow/components/PurposeOfPaymentSelect'
import { exchangeRequest } from '../../flow/state'
import { getHeaderText, isExternal } from '../../flow/transferStepHelpers'
import { getPaymentCharges, purposeId } from '../../shared/choices'
import { ChargeBearer } from '../../shared/vocabulary'
import { chargesPayloadOf, fetchChargesQT, fetchPurposeOfPayment, quotePayloadOf } from '../state'

type Props = ScreenProps<typeof ROUTE_TRANSFERS_TRANSFER_PURPOSE_CHARGE_CONFIRMATION>

export default function TransferPurposeChargeScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { transferInfo } = route.params
  const { type, destination } = transferInfo
  const purposes = useRead(fetchPurposeOfPayment, { type, country: destination.bankCountryISO })
  const charges = useLazyRead(fetchChargesQT)
  const quoting = useLazyRead(exchangeRequest)
  const payee = payeeOf(transferInfo)
  const [paidFor, setPaidFor] = useKept(payee, 'paidFor', '')
  const [chargeBearer, setChargeBearer] = useKept<ChargeBearer>(payee, 'chargeBearer', ChargeBearer.SENDER)
  const purpose = purposes.response?.find((one) => purposeId(one) === paidFor)

  const review = async () => {
    const outcome = await (isExternal(type)
      ? quoting.send(quotePayloadOf(transferInfo))
      : charges.send(chargesPayloadOf(transferInfo)))
    if (!outcome.ok) return
    navigation.navigate(ROUTE_TRANSFERS_TRANSFER_REVIEW, {
      transferInfo: { ...transferInfo, purpose, chargeBearer, quote: outcome.response },
    })
  }

  return (
    <Page
      title={getHeaderText(t, type)}
      progress={0.75}
      action={{
        label: t('common.continue'),
        // A purpose is required only if the bank returns any.
        disabled: !purpose && purposes.response?.length !== 0,
        loading: charges.waiting || quoting.waiting,
        onPress: review,
      }}
    >
      {isExternal(type) && (
        <RadioField
          label={t('moneyTransfer.review.charge.popuptitle')}
          options={getPaymentCharges(t)}
          value={chargeBearer}
          onChange={setChargeBearer}
        />
      )}
      <Loaded state={purposes} empty={t('transferSteps.noPurpose')}>
        {(list) => <PurposeOfPaymentSelect purposes={list} value={paidFor} onChange={setPaidFor} />}
      </Loaded>
    </Page>
  )
}
