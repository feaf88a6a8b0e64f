import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CheckField, InfoMessageRow, Page, RadioField, Section, SelectField, Sheet, TextField } from '@/core/components'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { SendIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import {
  ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO,
  ROUTE_SEND_MONEY_POP_SELECTION,
  type ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { RegEx } from '@/core/utils/validators'
import { getPaymentCharges, purposeText } from '../../../shared/choices'
import { Panel } from '../../components/Panel'
import {
  isVelmora,
  ServiceTypeCodes,
  SWIFT_INDEX,
  TRANSFER_TYPES,
  type TransferRoute,
} from '../../moneyTransferConstants'
import { type NoteName, noteNames, paymentNotes } from '../../paymentNotes'
import { selectServiceCharges, setPaymentNote, updateTransferType } from '../../state'
import { PaymentScheduleRow } from '../components/PaymentScheduleRow'
import { costsOf, getTypeOneTypeTwoCharges } from '../costs'
import { chargeBearerOf } from '../payloads'
import { chargesText } from '../summary'
import type { Transfer } from '../transfer'
import { useChoosesType, useTransferOf } from '../useTransfer'

type Props = ScreenProps<typeof ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS>

/** Every change is stored immediately. The button only goes back. */
export default function SendMoneyAdditionalDetailsScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const transfer = useTransferOf()(route.params.quotes)
  const choosesType = useChoosesType()
  const [ticked, setTicked] = useState(() => noteNames.filter((name) => transfer[name]))
  const leavesBank = !isVelmora(transfer.beneficiary)
  return (
    <Page
      title={t('sendMoney.addtionalDetails')}
      action={{ label: t('sendMoney.confirm'), onPress: () => navigation.goBack() }}
    >
      <PaymentScheduleRow transfer={transfer} />
      <PurposeOfPaymentRow transfer={transfer} />
      <ChargesBearerRow transfer={transfer} />
      {leavesBank && <AppliedServiceCharges transfer={transfer} />}
      {transfer.isAbroad && choosesType && <TransferTypeRow transfer={transfer} onNotesDropped={() => setTicked([])} />}
      {leavesBank &&
        noteNames.map((name) => (
          <PaymentNote
            key={name}
            name={name}
            text={transfer[name]}
            isTicked={ticked.includes(name)}
            onTick={(isOn) => setTicked([...ticked.filter((one) => one !== name), ...(isOn ? [name] : [])])}
          />
        ))}
      {ticked.length > 0 && transfer.isQrPayment && (
        <InfoMessageRow infoMessage={t('sendMoney.haveNoteToBeneDisclaimer')} />
      )}
    </Page>
  )
}

type PieceProps = { transfer: Transfer }

function PurposeOfPaymentRow({ transfer: { quotes, purpose } }: PieceProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  if (!quotes.purposeOfPayments?.length) return null
  return (
    <ChoiceField
      label={t('sendMoney.purposeOfPayment')}
      value={purposeText(purpose, t)}
      onPress={() => navigation.navigate(ROUTE_SEND_MONEY_POP_SELECTION, { quotes })}
    />
  )
}

function ChargesBearerRow({ transfer }: PieceProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const label = t('sendMoney.bankChargesPaidBy')
  if (isVelmora(transfer.beneficiary) || transfer.isQrPayment) return null
  if (transfer.isCard) return <ChoiceField disabled label={label} value={t('sendMoney.noBankFees')} />
  return (
    <SelectField
      label={label}
      options={getPaymentCharges(t)}
      value={transfer.selectedServiceCharge}
      onChange={(bearer) => dispatch(selectServiceCharges(bearer))}
    />
  )
}

function AppliedServiceCharges({ transfer }: PieceProps) {
  const { t } = useTranslation()
  const money = (amount?: number) =>
    amount === 0 ? t('sendMoney.free') : getCurrencyFormattedString(amount, transfer.source?.currency)
  const { charge } = costsOf(transfer)
  const parts = transfer.isQrPayment ? undefined : getTypeOneTypeTwoCharges(transfer)
  if (charge === undefined) return null
  const total = chargesText(charge, transfer.source?.currency, chargeBearerOf(transfer), t)
  return (
    <Panel look="tinted">
      <ReviewList
        rows={[
          !!parts?.typeTwoCharges && { label: t('sendMoney.ourFee'), value: money(parts.typeOneCharges) },
          !!parts?.typeTwoCharges && { label: t('sendMoney.otherBanksFee'), value: money(parts.typeTwoCharges) },
          { label: t('sendMoney.charges'), value: total },
        ]}
      />
    </Panel>
  )
}

function TransferTypeRow({ transfer, onNotesDropped }: PieceProps & { onNotesDropped: () => void }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [qrDiscalimerModal, setQrDisclaimer] = useState(false)
  const offered = transfer.allowsQr ? TRANSFER_TYPES : [TRANSFER_TYPES[SWIFT_INDEX]]
  const current = transfer.isQrPayment ? ServiceTypeCodes.QUICK_REMIT : ServiceTypeCodes.INTERNATIONAL
  const choose = (type: TransferRoute) => {
    if (type === current) return
    dispatch(updateTransferType(type))
    if (type === ServiceTypeCodes.QUICK_REMIT) onNotesDropped()
  }
  return (
    <Section
      title={t('sendMoney.transferTypeLabel')}
      link={{ label: t('common.learnMore'), onPress: () => setQrDisclaimer(true) }}
    >
      <RadioField
        options={offered.map(({ type, label }) => ({ value: type, label: t(label), text: t(`${label}Text`) }))}
        value={current}
        onChange={choose}
      />
      {qrDiscalimerModal && <QrDisclaimerModal onDismiss={() => setQrDisclaimer(false)} />}
    </Section>
  )
}

function QrDisclaimerModal({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const aboutSwift = () => {
    onDismiss()
    navigation.navigate(ROUTE_SEND_MONEY_NORMAL_TRANSFER_INFO)
  }
  return (
    <Sheet
      onDismiss={onDismiss}
      icon={<SendIcon />}
      title={t('sendMoney.quickRemit')}
      text={t('sendMoney.quickRemitInfo')}
      secondary={{ label: t('sendMoney.aboutNormalTransfer'), onPress: aboutSwift }}
      action={{ label: t('common.gotIt'), onPress: onDismiss }}
    />
  )
}

type NoteProps = { name: NoteName; text: string; isTicked: boolean; onTick: (isOn: boolean) => void }

function PaymentNote({ name, text: written, isTicked, onTick }: NoteProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [wasRefused, setWasRefused] = useState(false)
  const { offer, label, maxLength } = paymentNotes[name]
  const tick = (isOn: boolean) => {
    onTick(isOn)
    if (!isOn) dispatch(setPaymentNote({ [name]: '' }))
  }
  const type = (text: string) => {
    const isAllowed = new RegExp(RegEx.ALPHA_NUMERIC_TEXT).test(text)
    setWasRefused(!isAllowed)
    if (isAllowed) dispatch(setPaymentNote({ [name]: text }))
  }
  return (
    <>
      <CheckField label={t(offer)} value={isTicked} onChange={tick} />
      {isTicked && (
        <TextField
          testID={`${name}Input`}
          label={t(label)}
          tip={t(wasRefused ? 'sendMoney.noteLetters' : 'sendMoney.noteLength', { length: maxLength })}
          value={written}
          onChangeText={type}
          maxLength={maxLength}
          autoFocus={!written}
          multiline
        />
      )}
    </>
  )
}
