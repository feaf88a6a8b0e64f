import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { DateField, SelectField, useForm, YesNoField } from '@/core/components'
import type { Rule } from '@/core/components/forms/rules'
import { translate } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { type About, useKept } from '@/core/navigation/answers'
import { useNavigation } from '@/core/navigation/screenProps'
import type { RequestState } from '@/core/state/requestState'
import { useRead } from '@/core/state/useRead'
import { getCountryName } from '@/core/utils/countries'
import { bankDay, type DateInput, toDate } from '@/core/utils/dates'
import { ContactFields, contactOf } from '../../shared/components/ContactFields'
import { type Frame, LoadedStep, Step } from '../../shared/components/Step'
import { CodeField } from '../../shared/components/pieces'
import { contactRules, filled, twoNames } from '../../shared/fieldRules'
import { getAgeLimitDates, oicFormatDate } from '../../shared/formats'
import { type InsuranceProfile, motorMortgageCountries, userProfile } from '../../shared/state'
import '../../shared/texts'
import { termOf, termOptions } from '../../shared/terms'
import type { CustomerValues } from '../state'

const MIN_AGE = 18
const MAX_AGE = 75

const salutationOptions = [
  { code: 1, title: 'Mr' },
  { code: 2, title: 'Mrs' },
  { code: 3, title: 'Miss' },
]

/** The date picker has these limits, too, but the date of birth may come from the profile. */
const ofAge: Rule<DateInput> = (birthday) => {
  const { minAgeDate, maxAgeDate } = getAgeLimitDates(MIN_AGE, MAX_AGE)
  const born = bankDay(birthday)
  return (
    (born > bankDay(minAgeDate) || born < bankDay(maxAgeDate)) &&
    translate('codes.insuranceOnboarding.customerDetails.ageLimits', { from: MIN_AGE, to: MAX_AGE - 1 })
  )
}

type Props = {
  frame: Frame
  /** A purchase asks where the first licence was issued, a renewal for the nationality. */
  countryLabel: 'licenceCountry' | 'nationality'
  /** Whose input this is. For a renewal it is the policy, as its holder may not be the customer. */
  about: About
  loading?: boolean
  /** Called if the profile or the countries fail to load. */
  onFailed?: () => void
  onNext: (values: CustomerValues) => void
}

/** Retries when the customer returns from the error page. */
function useRetryOnReturn({ error, retry }: RequestState & { retry: () => void }) {
  const navigation = useNavigation()
  const retryAfterError = useEffectEvent(() => error && retry())
  useEffect(() => navigation.addListener('focus', () => retryAfterError()), [navigation])
}

/** The person to insure: the customer, with their details from the bank, or a dependant. */
export function MotorCustomerForm(props: Props) {
  const { addEventParam } = useJourneyAnalytics()
  const fail = () => {
    addEventParam('error', 'Customer_Profile_API_Error')
    props.onFailed?.()
  }
  const state = useRead(userProfile, undefined, { onError: fail, onUnheard: fail })
  useRetryOnReturn(state)
  const { about } = props
  const [forDependent, setForDependent] = useKept(about, 'forDependent', false)
  return (
    <LoadedStep frame={props.frame} state={state}>
      {(profile) => (
        <CustomerFields
          key={String(forDependent)}
          {...props}
          about={forDependent ? about && `a dependant and ${about}` : about}
          profile={profile}
          forDependent={forDependent}
          setForDependent={setForDependent}
        />
      )}
    </LoadedStep>
  )
}

type FieldsProps = Props & {
  profile: InsuranceProfile
  forDependent: boolean
  setForDependent: (forDependent: boolean) => void
}

function CustomerFields({
  frame,
  countryLabel,
  about,
  loading,
  onFailed,
  onNext,
  profile,
  forDependent,
  setForDependent,
}: FieldsProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.customerDetails')
  const { addEventParam } = useJourneyAnalytics()
  const known = { ...contactOf(profile), dob: toDate(profile.birthday) }
  const contact = contactRules(known)
  const form = useForm<Omit<CustomerValues, 'dob'> & { dob?: Date }>(
    {
      salutation: undefined,
      ...(forDependent ? { ...known, fullName: '', dob: undefined } : known),
      country: undefined,
      dependent: undefined,
    },
    {
      ...contact,
      fullName: [...contact.fullName, twoNames],
      salutation: filled,
      // The age was already accepted if this is a renewal.
      dob: countryLabel === 'licenceCountry' ? [filled, ofAge] : filled,
      country: filled,
      dependent: forDependent ? filled : [],
    },
    { keeps: about },
  )
  const fail = () => {
    addEventParam('error', 'Countries_Error_API_Error')
    onFailed?.()
  }
  const countries = useRead(motorMortgageCountries, undefined, {
    onError: fail,
    onUnheard: fail,
    onSuccess: (list) => {
      const name = getCountryName(profile.nationalityCode, 'en')?.toLowerCase()
      if (countryLabel === 'nationality' && !form.values.country)
        form.set(
          'country',
          list.find(({ description }) => description.toLowerCase() === name),
        )
    },
  })
  useRetryOnReturn(countries)
  const { minAgeDate, maxAgeDate } = getAgeLimitDates(MIN_AGE, MAX_AGE)

  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('description')}
      loading={loading}
      onNext={form.submit((values) => onNext({ ...values, dob: oicFormatDate(values.dob) }))}
    >
      <YesNoField label={w('forDependent')} value={forDependent} onChange={setForDependent} />
      <SelectField
        label={w('salutation')}
        options={salutationOptions.map(({ code, title }) => ({ value: code, label: termOf(title) }))}
        {...form.choice('salutation')}
      />
      <ContactFields text={form.text} />
      <DateField
        label={t('common.dateOfBirth')}
        minimumDate={maxAgeDate}
        maximumDate={minAgeDate}
        {...form.choice('dob')}
      />
      <CodeField label={w(countryLabel)} list={countries} {...form.choice('country')} />
      {/* Last, because a field that appears after the question would move the others while the customer presses them. */}
      {forDependent && (
        <SelectField
          label={w('dependent')}
          options={termOptions(['Spouse', 'Parents', 'Children'])}
          {...form.choice('dependent')}
        />
      )}
    </Step>
  )
}
