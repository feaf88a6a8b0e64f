import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components'
import type { Translate } from '@/core/i18n/textKeys'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { formatIban } from '@/core/utils/masks'
import { isIBan } from '@/core/utils/validators'
import '../texts'
import { durationText } from './cooling'
import { type Beneficiary, BeneficiaryStatus } from './vocabulary'

type CoolingStatus = Partial<Pick<Beneficiary, 'status' | 'activeAfterDuration'>>

export function statusText({ status, activeAfterDuration }: CoolingStatus, t: Translate) {
  if (status === BeneficiaryStatus.ACTIVE) return t('moneyTransferBene.active')
  if (status === BeneficiaryStatus.INACTIVE) return t('moneyTransferBene.inactive')
  const wait = status === BeneficiaryStatus.IN_COOLING_PERIOD && durationText(activeAfterDuration, t)
  return wait ? `${wait} ${t('beneficiary.global.toActivation')}` : t('moneyTransferBene.pendingActivation')
}

/** Whether a beneficiary can be paid, or how long that takes. */
export function CoolingPeriodStatus(coolingStatus: CoolingStatus) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <Text variant="paragraph5" heighted color={inkOf(theme)}>
      {statusText(coolingStatus, t)}
    </Text>
  )
}

export const accountText = (accountNumber = '') => (isIBan(accountNumber) ? formatIban(accountNumber) : accountNumber)

/** The line below a beneficiary's name: the account, or why it can't be paid yet. */
export function ListDescription({ item }: { item: Beneficiary }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { status, activeAfterDuration, accountNumber = '' } = item
  if (status === BeneficiaryStatus.IN_COOLING_PERIOD)
    return <CoolingPeriodStatus {...{ status, activeAfterDuration }} />
  if (status !== BeneficiaryStatus.ACTIVE)
    return (
      <Text variant="paragraph5" heighted color={inkOf(theme)}>
        {t('billPaymentBeneficiaries.activateThisBeneficiary')}
      </Text>
    )
  return <AccountLine accountNumber={accountNumber} />
}

export function AccountLine({ accountNumber = '' }: { accountNumber?: string }) {
  const { t } = useTranslation()
  if (!accountNumber) return null
  return (
    <Text variant="paragraph5" heighted grey>
      {t(isIBan(accountNumber) ? 'beneficiary.global.iBANPiped' : 'beneficiary.global.accountNumberPiped')}
      {accountText(accountNumber)}
    </Text>
  )
}
