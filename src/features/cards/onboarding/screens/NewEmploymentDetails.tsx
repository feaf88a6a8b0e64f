import { useTranslation } from 'react-i18next'
import { Page, RadioField, rules, Section, TextField, useForm } from '@/core/components'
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
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CardSelectFieldItem } from '../../shared/fields'
import { type Company, employerIn, progressOf } from '../application'
import { companyList } from '../state'

const emirates = ['Abu Dhabi', 'Dubai', 'Sharjah', 'Ajman', 'Umm Al Quwain', 'Ras Al Khaimah', 'Fujairah'] as const
const addressLines = {
  floorAndRoom: 'officeFloorLabel',
  buildingName: 'buildingNameLabel',
  areaStreetLandmark: 'areaLabel',
} as const
const noAddress = { floorAndRoom: '', buildingName: '', areaStreetLandmark: '', emirate: '', telephone: '' }

/** The bank has no address of an employer that is not on its list. */
const isTyped = (company?: Company) => Boolean(company?.employerName) && !company?.pkEmployerId

export default function NewEmploymentDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding.newEmployment')
  const companies = useRead(companyList)
  const { selectedCompany, userCompany } = route.params
  const told = employerIn(route.params) ?? CUSTOMER
  const ofTyped = (value: string, { company }: { company?: Company }) =>
    isTyped(company) && rules.required()(value, undefined)
  const form = useForm(
    { company: (userCompany ?? selectedCompany) as Company | undefined, ...noAddress, ...userCompany },
    {
      company: rules.required(),
      floorAndRoom: ofTyped,
      buildingName: ofTyped,
      areaStreetLandmark: ofTyped,
      emirate: ofTyped,
      telephone: (number, { company }) =>
        isTyped(company) && !/^\+?\d{7,}$/.test(toLatinDigits(number)) && text('workPhoneError'),
    },
    { keeps: told },
  )
  const [status, setStatus] = useKept(told, 'status', 'salaried')

  const toSalary = form.submit(({ company, ...address }) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_NEW_SALARY_DETAILS, {
      ...route.params,
      selectedCompany: isTyped(company) ? undefined : company,
      userCompany:
        company && isTyped(company)
          ? { ...address, telephone: toLatinDigits(address.telephone), employerName: company.employerName }
          : undefined,
    }),
  )
  const goOn = () => {
    if (status === 'salaried') toSalary()
    else
      navigation.navigate(
        status === 'selfEmployed' ? ROUTE_CARD_ONBOARDING_SELF_EMPLOYE_ERROR : ROUTE_CARD_ONBOARDING_NOT_EMPLOYED_ERROR,
      )
  }
  const chooseEmirate = () =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_SELECT_EMIRATE, {
      title: text('selectEmirateLabel'),
      data: emirates.map((value) => ({ value, title: text(`emirates.${value}`) })),
      onItemTypeSelected: ({ value }) => form.set('emirate', value),
    })
  const { company, emirate } = form.values

  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 1.7)}
      action={{ label: t('common.continue'), onPress: goOn }}
    >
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
      {status === 'salaried' && isTyped(company) && (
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
          <TextField
            label={text('workPhoneLabel')}
            maxLength={20}
            keyboardType="number-pad"
            {...form.text('telephone')}
          />
        </Section>
      )}
    </Page>
  )
}
