import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, PageFooter, rules, Section, TextField, useForm } from '@/core/components'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { CountryField } from '@/core/lists/CountryField'
import { PickField } from '@/core/lists/PickList'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { maskMobile } from '@/core/utils/masks'
import { Step } from '../components/Step'
import { useLocalEquities } from '../hooks'
import { CustomerDetailsInitialState, reviewDetailsOf, validateFields } from '../localEquitiesFormHelpers'
import { countries, getCustomerDetails, postCustomerDetails, velmoraSecuritySaveUserSelectedData } from '../state'
import type { City, CustomerDetails, TradingCountry } from '../types'

export default function LocalEquitiesCustomerReviewScreen() {
  const text = useTexts('codes.wealthOnboarding.localEquities.customerReview')
  const details = useRead(getCustomerDetails)
  const places = useRead(countries)
  return (
    <Step title={text('title')} progress={0.75} heading={text('heading')} intro={text('intro')}>
      <Loaded state={details}>
        {(known) => <Loaded state={places}>{(list) => <DetailsForm known={known} places={list} />}</Loaded>}
      </Loaded>
    </Step>
  )
}

const nameOf = ({ cityName, arabicCityName }: City) => (isRightToLeft() && arabicCityName) || cityName

function DetailsForm({ known, places }: { known: Partial<CustomerDetails>; places: TradingCountry[] }) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.customerReview')
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const account = useLocalEquities().userSelectedData.selectedItem?.selectedAccount

  // The exchanges also need every customer's name in Arabic.
  const withArabicName = !known.arabicName
  const countryOf = ({ addressCountry }: CustomerDetails) => places.find(({ code }) => code === addressCountry)
  const cityOf = (values: CustomerDetails) =>
    countryOf(values)?.cities?.find(({ cityName }) => cityName === values.addressCity)
  const picksCity = (values: CustomerDetails) => (countryOf(values)?.cities?.length ?? 0) > 1
  const isLocal = ({ addressCountry }: CustomerDetails) => addressCountry === 'AE'
  const problems = (values: CustomerDetails) => validateFields(values, t, isLocal(values), withArabicName)
  const empty = t('validation.cannotBeEmpty')
  /** Says which characters are allowed, because the error replaces the field's tip. */
  const withTip = (problem: string, tip: 'arabicTip' | 'addressTip') =>
    problem === t('validation.invalid_format') ? text(tip) : problem

  const form = useForm<CustomerDetails>(
    { ...CustomerDetailsInitialState, ...known },
    {
      arabicName: (_, values) => withTip(problems(values).arabicName, 'arabicTip'),
      email: [rules.required(empty), rules.email()],
      addressCountry: (_, values) => !countryOf(values) && empty,
      addressCity: (_, values) =>
        picksCity(values) ? !cityOf(values) && empty : withTip(problems(values).addressCity, 'addressTip'),
      addressLine: (_, values) => withTip(problems(values).addressLine, 'addressTip'),
      addressPOBox: (_, values) => problems(values).addressPOBox,
    },
    { keeps: CUSTOMER },
  )
  const { values } = form
  const country = countryOf(values)

  const chooseCountry = ({ code }: { code: string }) => {
    if (code !== values.addressCountry) form.set('addressCity', '')
    form.set('addressCountry', code)
  }
  const confirm = () => {
    if (!country) return
    dispatch(postCustomerDetails.clear())
    dispatch(velmoraSecuritySaveUserSelectedData({ reviewDetails: reviewDetailsOf(values, country, withArabicName) }))
    navigation.navigate(ROUTE_LOCAL_EQUITIES_TERMS_AND_CONDITION)
  }

  return (
    <>
      <ReviewList
        rows={[
          { label: text('name'), value: `${values.firstName} ${values.lastName}`.trim() },
          { label: text('arabicName'), value: known.arabicName },
          { label: text('mobile'), value: maskMobile(values.mobileNumber) },
          { label: text('account'), value: account?.accountName, note: account?.accountNumber },
          {
            label: text('portfolio'),
            value: text(`portfolios.${values.portfolioOptions}`, { defaultValue: values.portfolioOptions }),
          },
        ]}
      />
      {withArabicName && <TextField label={text('arabicName')} tip={text('arabicTip')} {...form.text('arabicName')} />}
      <TextField label={text('email')} keyboardType="email-address" autoCapitalize="none" {...form.text('email')} />
      <Section title={text('address')}>
        <CountryField
          {...form.choice('addressCountry')}
          label={text('country')}
          countries={places}
          value={country}
          onChange={chooseCountry}
        />
        {picksCity(values) ? (
          <PickField
            {...form.choice('addressCity')}
            label={text('city')}
            items={country?.cities}
            titleOf={nameOf}
            value={cityOf(values)}
            onChange={({ cityName }) => form.set('addressCity', cityName)}
          />
        ) : (
          <TextField label={text('city')} keyboardType="ascii-capable" {...form.text('addressCity')} />
        )}
        <TextField
          label={text('addressLine')}
          tip={text('addressTip')}
          keyboardType="ascii-capable"
          {...form.text('addressLine')}
        />
        <TextField
          label={text(isLocal(values) ? 'poBox' : 'poBoxOptional')}
          keyboardType={isLocal(values) ? 'number-pad' : 'ascii-capable'}
          {...form.text('addressPOBox')}
        />
      </Section>
      <PageFooter action={{ label: text('confirm'), onPress: form.submit(confirm) }} />
    </>
  )
}
