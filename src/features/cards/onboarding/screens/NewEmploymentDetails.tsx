import { useTranslation } from 'react-i18next'
import { Page, PageFooter, RadioField, rules, Section, TextField, useForm } from '@/core/components'
import { toLatinDigits } from '@/core/components/forms/textFormats'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { PickField } from '@/core/lists/PickList'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import {
  type ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS,
  ROUTE_CARD_ONBOARDING_NOT_EMPLOYED_ERROR,
  ROUTE_CARD_ONBOARDING_SELECT_EMIRATE,
  ROUTE_CARD_ONBOARDING_SELF_EMPLOYE_ERROR,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardSelectFieldItem } from '../../shared/fields'
import { type Application, type Company, progressOf, type UserCompany } from '../application'
import { companyList } from '../state'

const emirates = ['Abu Dhabi', 'Dubai', 'Sharjah', 'Ajman', 'Umm Al Quwain', 'Ras Al Khaimah', 'Fujairah'] as const
const addressLines = {
  floorAndRoom: 'officeFloorLabel',
  buildingName: 'buildingNameLabel',
  areaStreetLandmark: 'areaLabel',
} as const
const noAddress = { floorAndRoom: '', buildingName: '', areaStreetLandmark: '', emirate: '', telephone: '' }

/** An employer that isn't in the bank's list, so the customer has to enter its address. */
const isTyped = (company?: Company) => Boolean(company?.employerName) && !company?.pkEmployerId

export default function NewEmploymentDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newEmployment')
  const companies = useRead(companyList)
  const form = useForm(
    { company: undefined as Company | undefined },
    { company: rules.required() },
    { keeps: CUSTOMER },
  )
  const [status, setStatus] = useKept(CUSTOMER, 'status', 'salaried')
  const { company } = form.values

  const toSalary = (employer: Pick<Application, 'selectedCompany' | 'userCompany'>) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS, {
      ...route.params,
      selectedCompany: undefined,
      userCompany: undefined,
      ...employer,
    })
  const chooseListed = form.submit((values) => toSalary({ selectedCompany: values.company }))
  const goOn = () => {
    if (status === 'salaried') chooseListed()
    else
      navigation.navigate(
        status === 'selfEmployed' ? ROUTE_CARD_ONBOARDING_SELF_EMPLOYE_ERROR : ROUTE_CARD_ONBOARDING_NOT_EMPLOYED_ERROR,
      )
  }

  return (
    <Page title={text('title')} progress={progressOf(route.params, 1.7)}>
      <RadioField
        label={text('status')}
        options={(['salaried', 'selfEmployed', 'notEmployed'] as const).map((value) => ({ value, label: text(value) }))}
        value={status}
        onChange={setStatus}
      />
      {status === 'salaried' && (
        <PickField<Company>
          label={text('employer')}
          state={companies}
          items={companies.response}
          titleOf={({ employerName }) => employerName}
          fromText={(employerName) => ({ employerName })}
          {...form.choice('company')}
        />
      )}
      {status === 'salaried' && company && isTyped(company) ? (
        <WorkAddress
          key={company.employerName}
          employerName={company.employerName}
          onContinue={(typed) => toSalary({ userCompany: typed })}
        />
      ) : (
        <PageFooter action={{ label: t('common.continue'), onPress: goOn }} />
      )}
    </Page>
  )
}

type AddressProps = { employerName: string; onContinue: (company: UserCompany) => void }

/** The address of an employer that was entered manually. The input is stored per employer. */
function WorkAddress({ employerName, onContinue }: AddressProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newEmployment')
  const form = useForm(
    { employerName, ...noAddress },
    {
      floorAndRoom: rules.required(),
      buildingName: rules.required(),
      areaStreetLandmark: rules.required(),
      emirate: rules.required(),
      telephone: (number) => !/^\+?\d{7,}$/.test(toLatinDigits(number)) && text('workPhoneError'),
    },
    { keeps: employerName },
  )
  const { emirate } = form.values
  const goOn = form.submit((typed) => onContinue({ ...typed, telephone: toLatinDigits(typed.telephone) }))
  const chooseEmirate = () =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_SELECT_EMIRATE, {
      title: text('selectEmirateLabel'),
      data: emirates.map((value) => ({ value, title: text(`emirates.${value}`) })),
      onItemTypeSelected: ({ value }) => form.set('emirate', value),
    })
  return (
    <Section title={text('workAddressLabel')}>
      {(Object.keys(addressLines) as (keyof typeof addressLines)[]).map((name) => (
        <TextField key={name} label={text(addressLines[name])} maxLength={100} {...form.text(name)} />
      ))}
      <CardSelectFieldItem
        title={text('emirateLabel')}
        descText={emirate && text(`emirates.${emirate}`, { defaultValue: emirate })}
        error={form.errorOf('emirate')}
        onSelect={chooseEmirate}
      />
      <TextField label={text('workPhoneLabel')} maxLength={20} keyboardType="number-pad" {...form.text('telephone')} />
      <PageFooter action={{ label: t('common.continue'), onPress: goOn }} />
    </Section>
  )
}
