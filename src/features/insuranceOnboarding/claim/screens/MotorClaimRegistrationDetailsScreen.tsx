import { DateField, RadioField, SelectField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS } from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { toDate } from '@/core/utils/dates'
import { Step } from '../../shared/components/Step'
import { CodeField } from '../../shared/components/pieces'
import { filled } from '../../shared/fieldRules'
import { oicFormatDate } from '../../shared/formats'
import { causeOfExp } from '../../shared/state'
import { emiratesList } from '../../shared/terms'
import { COUNTRY_LIST, countryOfAccidentList, HOLDER_TYPE, HOLDER_TYPE_IN, holderDetails } from '../options'
import { useClaimStep } from '../useClaimStep'

const { UAE } = COUNTRY_LIST

export default function MotorClaimRegistrationDetailsScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.registration')
  const { claim, frameWith, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS)
  const causes = useRead(causeOfExp)
  const today = toDate(useToday())
  const { dependent = false, causeOfLoss, countryOfAccident = UAE, emirateOfAccident } = claim
  const form = useForm(
    { dependent, day: toDate(claim.accidentDate) ?? today, causeOfLoss, countryOfAccident, emirateOfAccident },
    {
      causeOfLoss: filled,
      emirateOfAccident: (emirate, values) => values.countryOfAccident === UAE && filled(emirate, values),
    },
    { keeps: claim.policyNumber },
  )
  const isAtHome = form.values.countryOfAccident === UAE
  const { day, ...answers } = form.values
  const changes = {
    ...answers,
    accidentDate: oicFormatDate(day),
    emirateOfAccident: isAtHome ? answers.emirateOfAccident : '',
  }
  return (
    <Step frame={frameWith(changes)} heading={w('heading')} onNext={form.submit(() => save(changes))} loading={waiting}>
      <DateField label={w('date')} maximumDate={today} {...form.choice('day')} />
      <CodeField
        label={w('cause')}
        list={causes}
        {...form.choice('causeOfLoss')}
        value={causes.response?.find(({ id }) => id === form.values.causeOfLoss)}
        onChange={({ id }) => form.set('causeOfLoss', id)}
      />
      <SelectField label={w('country')} options={countryOfAccidentList()} {...form.choice('countryOfAccident')} />
      {isAtHome && <SelectField label={w('emirate')} options={emiratesList()} {...form.choice('emirateOfAccident')} />}
      <RadioField
        label={w('holder')}
        options={holderDetails(w, HOLDER_TYPE_IN.HOLDER)}
        value={form.values.dependent ? HOLDER_TYPE.DEPENDANT : HOLDER_TYPE.SELF}
        onChange={(holder) => form.set('dependent', holder === HOLDER_TYPE.DEPENDANT)}
      />
    </Step>
  )
}
