import { Loaded, Page } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_INSURANCE_POLICY_SUMMARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { type Amount, getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { MotorRenewalActionItem } from '../../renewal/components/MotorRenewalActionItem'
import { INSURANCE_JOURNEY } from '../../shared/constants'
import type { PortfolioPolicy } from '../../shared/state'
import { termOf } from '../../shared/terms'
import { insuranceLife, insuranceMotor, type PolicyRecord } from '../state'

const motorConfig = (policy: PolicyRecord) => ({
  policyIssuer: policy.policyIssuer,
  contact: `\u2066${buildConfig.INSURER_PHONE}\u2069`,
  product: termOf(policy.product?.toString()),
  vehicle: [policy.vehicleMake, policy.vehicleModel].filter(Boolean).join(' '),
  policyEffectiveDate: getFormattedDate(policy.policyEffectiveDate),
  policyExpiryDate: getFormattedDate(policy.policyExpiryDate),
})

const lifeConfig = (policy: PolicyRecord, w: TextsOf<'codes.insuranceOnboarding.portfolio'>) => {
  const amount = (value: Amount) =>
    value === undefined ? undefined : getCurrencyFormattedString(value, String(policy.premiumCurrency ?? ''))
  return {
    insuranceCover: amount(policy.insuranceCover),
    totalPremiumPaid: amount(policy.totalPremiumPaid),
    accountValueToDate: amount(policy.accountValueToDate),
    surrenderValueToDate: amount(policy.surrenderValueToDate),
    premiumCurrency: policy.premiumCurrency,
    premiumFrequency: termOf(policy.premiumFrequency?.toString()),
    paymentTermInYrs:
      policy.paymentTermInYrs === undefined ? undefined : w('years', { count: Number(policy.paymentTermInYrs) }),
  }
}

/** A motor policy without a number is identified by its car and expiry date. Other policies then have no entry. */
const entryOf = (
  entries: PolicyRecord[],
  { policyNumber, vehicleMake, vehicleModel, policyExpiryDate }: PortfolioPolicy,
) =>
  entries.find((one) => one.policyNumber === policyNumber) ??
  entries.find(
    (one) =>
      !one.policyNumber &&
      vehicleModel &&
      one.vehicleMake === vehicleMake &&
      one.vehicleModel === vehicleModel &&
      one.policyExpiryDate === policyExpiryDate,
  )

export default function InsurancePolicySummaryScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_POLICY_SUMMARY>) {
  const w = useTexts('codes.insuranceOnboarding.portfolio')
  const { policyNumber, insuranceType } = route.params.policy
  const isMotor = insuranceType === INSURANCE_JOURNEY.MOTOR_INSURANCE
  const list = useRead(isMotor ? insuranceMotor : insuranceLife)
  const policy: PolicyRecord = { ...route.params.policy, ...entryOf(list.response ?? [], route.params.policy) }
  const rows = { policyNumber, ...(isMotor ? motorConfig(policy) : lifeConfig(policy, w)) }
  const product = termOf(policy.product?.toString()) || w(`types.${insuranceType}`)
  return (
    <Page title={w('summary')} heading={isMotor ? undefined : product}>
      {isMotor && <MotorRenewalActionItem product={{ policyNumber }} />}
      <Loaded state={list} isEmpty={() => false}>
        {() => (
          <ReviewList
            rows={Object.entries(rows).map(([label, value]) => ({ label: w(label, { defaultValue: '' }), value }))}
          />
        )}
      </Loaded>
    </Page>
  )
}
