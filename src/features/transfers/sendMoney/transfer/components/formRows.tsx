import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Icon, InfoMessageRow, SelectField } from '@/core/components'
import { CardIcon, SettingsIcon, UserIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { availableOf, describeSource } from '@/core/journey/sources'
import {
  ROUTE_SEND_MONEY_ACCOUNT_SELECTION,
  ROUTE_SEND_MONEY_BENEFICIARY_SELECTION,
  ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { bankNow, getFormattedDate } from '@/core/utils/dates'
import { maskNumber } from '@/core/utils/masks'
import { CurrencyFlag } from '@/features/transfers/shared/CurrencyFlag'
import { chargeBearerText, purposeText } from '../../../shared/choices'
import { STANDING_INSTRUCTION } from '../../../shared/vocabulary'
import { accountOfPayee, nameOfPayee } from '../../beneficiary/filters'
import { isVelmora, SOURCE_OF_FUNDS } from '../../moneyTransferConstants'
import { noteRows } from '../../paymentNotes'
import { selectSourceOfFund } from '../../state'
import { hasChargeBearer } from '../payloads'
import { getHolidayCalendar } from '../requests'
import { transferTypeText } from '../summary'
import type { Transfer } from '../transfer'
import { useChoosesType } from '../useTransfer'
import { FormRow } from './FormRow'
import { scheduleText } from './PaymentScheduleRow'

type Props = { transfer: Transfer }

export function SourceAccountRow({ transfer: { source, isCard }, isLoading }: Props & { isLoading: boolean }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const icon = (
    <Icon chip chipSize={40}>
      {isCard ? <CardIcon /> : <WalletIcon />}
    </Icon>
  )
  const available = getCurrencyFormattedString(availableOf(source), source?.currency)
  return (
    <FormRow
      left={source && !isCard ? <CurrencyFlag code={source.currency} /> : icon}
      label={t('sendMoney.transferringFrom')}
      title={source ? describeSource(source).name : t(isLoading ? 'kit.loading' : 'lable.selectAnAccount')}
      lines={[source && `${maskNumber(source.cardNo ?? source.accountNumber)} | ${available}`]}
      onPress={() => navigation.navigate(ROUTE_SEND_MONEY_ACCOUNT_SELECTION)}
    />
  )
}

export function BeneficiaryRow({ transfer: { source, beneficiary }, isLoading }: Props & { isLoading: boolean }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const choose = () =>
    navigation.navigate(ROUTE_SEND_MONEY_BENEFICIARY_SELECTION, { manageBeneficiaries: false, source })
  return (
    <FormRow
      left={
        beneficiary ? (
          <CurrencyFlag code={beneficiary.currency} country={beneficiary.bankCountryISO} />
        ) : (
          <Icon chip chipSize={40}>
            <UserIcon />
          </Icon>
        )
      }
      label={t('sendMoney.transferringTo')}
      title={beneficiary ? nameOfPayee(beneficiary) : t(isLoading ? 'kit.loading' : 'sendMoney.selectBeneficiary')}
      lines={[beneficiary && accountOfPayee(beneficiary)]}
      onPress={source && !isLoading ? choose : undefined}
    />
  )
}

export function AdditionalDetailsSummaryRow({ transfer, disabled }: Props & { disabled: boolean }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const choosesType = useChoosesType()
  const line = (key: KeyIn<'sendMoney'>, value?: string) =>
    value && t('sendMoney.labelled', { label: t(`sendMoney.${key}`), value })
  const open = () => navigation.navigate(ROUTE_SEND_MONEY_TRANSFER_ADDITIONAL_DETAILS, { quotes: transfer.quotes })
  return (
    <FormRow
      left={
        <Icon chip chipSize={40}>
          <SettingsIcon />
        </Icon>
      }
      label={t('sendMoney.addtionalDetails')}
      lines={[
        line('schedulePayment', scheduleText(transfer.paymentSchedule, t)),
        line('purposeOfPayment', purposeText(transfer.purpose, t)),
        hasChargeBearer(transfer) && line('feesPaidBy', chargeBearerText(transfer.selectedServiceCharge, t)),
        transfer.isCard && !isVelmora(transfer.beneficiary) && line('feesPaidBy', t('sendMoney.noBankFees')),
        transfer.isAbroad &&
          line('transferType', choosesType ? transferTypeText(transfer, t) : t('sendMoney.bestPossibleRoute')),
        ...noteRows(transfer, t).map(({ label, value }) => value && t('sendMoney.labelled', { label, value })),
      ]}
      onPress={disabled ? undefined : open}
    />
  )
}

/** Shows when the money arrives if holidays delay it. */
export function EstimatedDeliveryTimeRow({ transfer: { currency, paymentSchedule, beneficiary } }: Props) {
  const { t } = useTranslation()
  const today = useToday()
  const [now] = useState(() => bankNow())
  const { type, transferDate } = paymentSchedule
  const day = getFormattedDate(transferDate ?? today, 'DD-MM-YYYY')
  const time = `${day} ${now.format(transferDate ? 'HH:mm:00' : 'HH:mm:ss')}`
  const { response: holidayInfo } = useRead(
    getHolidayCalendar,
    { currency, transactionDateTime: time },
    { skip: type === STANDING_INSTRUCTION || isVelmora(beneficiary) },
  )
  if (!holidayInfo?.holidays?.length) return null
  const days = { date: getFormattedDate(holidayInfo.nextWorkingDay || today), PlDate: getFormattedDate(transferDate) }
  return (
    <InfoMessageRow
      infoMessage={t(transferDate ? 'sendMoney.estimatedTimeDesc' : 'sendMoney.estimatedTimeSmallDesc', days)}
    />
  )
}

export function SourceOfFundsSelect({ transfer }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  if (!transfer.needsSourceOfFund || !Number(transfer.amount)) return null
  return (
    <SelectField<string>
      label={t('sendMoney.selectSource')}
      options={SOURCE_OF_FUNDS.map((value) => ({ value, label: t(`sendMoney.sourcesOfFunds.${value}`) }))}
      value={transfer.selectedSourceOfFund}
      onChange={(source) => dispatch(selectSourceOfFund(source))}
    />
  )
}
