import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Checkbox, InfoMessageRow, RadioField, SelectField, TextField, useForm } from '@/core/components'
import {
  ROUTE_INSURANCE_HOME_COVER_OPTION,
  ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS,
  ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE,
  ROUTE_INSURANCE_HOME_PROPERTY_TYPE,
  ROUTE_INSURANCE_HOME_RESIDENCY_STATUS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { RegEx } from '@/core/utils/validators'
import { isWithin } from '../../common/components/CoverAmountSlider'
import { CodeField, Panel } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { EMIRATES } from '../../common/constants'
import { filled, fits } from '../../common/fieldRules'
import type { Code } from '../../common/state'
import { tellAsFailed } from '../../common/tellAsFailed'
import { termOptions, useWords } from '../../common/useWords'
import { KeyFactsSheet } from '../components/KeyFactsSheet'
import { coverOption, nextValueStep, OWNERSHIP_DATA } from '../covers'
import { getMortgageBankName, type HomeCover, savePropertyDetails } from '../state'
import { propertyTypeFormatter } from '../useHomeQuoteRows'
import { useHomeStep } from '../useHomeStep'
import '../texts'

export function HomeOwnershipScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance.typeOfOwner')
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, answer } = useHomeStep(0.1)
  const { TENANT, MYSELF, SPOUSE, CO_OWNED } = OWNERSHIP_DATA
  const ownerShipData = Object.entries({ imTenant: TENANT, imOwner: MYSELF, mySpouse: SPOUSE, coOwned: CO_OWNED })
  const choose = (ownerShipId: string) => {
    addEventParam('Owner', ownerShipId)
    // What was answered as an owner is not true of a tenant, and the other way round.
    answer({
      ownerShipId,
      redidentId: undefined,
      mortgageBank: undefined,
      covers: undefined,
      tenantLiability: undefined,
    })
  }
  return (
    <Step
      frame={frame}
      heading={w('ownerType')}
      disabled={!answers.ownerShipId}
      onNext={() =>
        navigation.navigate(
          answers.ownerShipId === TENANT ? ROUTE_INSURANCE_HOME_PROPERTY_TYPE : ROUTE_INSURANCE_HOME_PROPERTY_MORTGAGE,
        )
      }
    >
      <RadioField
        options={ownerShipData.map(([key, value]) => ({ value, label: w(key), text: w(`${key}Info`) }))}
        value={answers.ownerShipId}
        onChange={choose}
      />
    </Step>
  )
}

export function HomeMortgageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWords('quote.homeInsurance.mortgage')
  const { addEventParam } = useJourneyAnalytics()
  const { frame, answer } = useHomeStep(0.15)
  const banks = useRead(getMortgageBankName)
  const [mortgaged, setMortgaged] = useState<string>()
  const [bank, setBank] = useState<Code>()
  const next = () => {
    addEventParam('mortgage', mortgaged ?? 'no')
    answer({ mortgageBank: mortgaged === 'yes' ? bank?.description : undefined })
    navigation.navigate(ROUTE_INSURANCE_HOME_RESIDENCY_STATUS)
  }
  return (
    <Step
      frame={frame}
      heading={w('underMortgage')}
      onNext={next}
      disabled={!mortgaged || (mortgaged === 'yes' && !bank)}
    >
      <RadioField
        options={['yes', 'no'].map((value) => ({ value, label: t(`global.${value}`) }))}
        value={mortgaged}
        onChange={setMortgaged}
      />
      {mortgaged === 'yes' && <CodeField label={w('bankName')} list={banks} value={bank} onChange={setBank} />}
    </Step>
  )
}

export function HomeResidencyStatusScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance.isRentedProperty')
  const { answers, frame, answer } = useHomeStep(0.2)
  return (
    <Step
      frame={frame}
      heading={w('propertyRented')}
      disabled={!answers.redidentId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_PROPERTY_TYPE)}
    >
      <RadioField
        options={[
          { value: 'ILIVEIN', label: w('liveIn') },
          { value: 'RENTEDITOUT', label: w('rentedOut') },
        ]}
        value={answers.redidentId}
        onChange={(redidentId) => answer({ redidentId })}
      />
      <InfoMessageRow infoMessage={w('insuranceCover')} />
    </Step>
  )
}

export function HomePropertyTypeScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance')
  const { answers, frame, answer } = useHomeStep(0.25)
  return (
    <Step
      frame={frame}
      heading={w('propertyType.typeofProperty')}
      disabled={!answers.propertyId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_COVER_OPTION)}
    >
      <RadioField
        options={['VILLA', 'APARTMENT'].map((value) => ({ value, label: propertyTypeFormatter(w, value) }))}
        value={answers.propertyId}
        onChange={(propertyId) => answer({ propertyId })}
      />
    </Step>
  )
}

export function HomeCoverOptionScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance')
  const { answers, frame, answer } = useHomeStep(0.3)
  const { covers = [], ownerShipId } = answers
  const offered: HomeCover[] = ['HomeContent', 'PersonalBelonging']
  if (ownerShipId !== OWNERSHIP_DATA.TENANT) offered.push('Structure')
  const tick = (cover: HomeCover, isWanted: boolean) =>
    answer({ covers: offered.filter((one) => (one === cover ? isWanted : covers.includes(one))) })
  return (
    <Step
      frame={frame}
      heading={w('covers.heading')}
      disabled={!covers.length}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS)}
    >
      {offered.map((cover) => (
        <Panel key={cover}>
          <Checkbox
            boldText
            spacerSize="md"
            text={w(`covers.${cover}.name`)}
            subText={w(`covers.${cover}.description`)}
            checked={covers.includes(cover)}
            onChange={() => tick(cover, !covers.includes(cover))}
          />
          <KeyFactsSheet cover={cover} title={w(`covers.${cover}.name`)} />
        </Panel>
      ))}
    </Step>
  )
}

export function HomePropertyAddressScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWords('quote.homeInsurance.address')
  const { answers, frame, answer } = useHomeStep(0.35)
  const { covers = [] } = answers
  const form = useForm(
    { buildingName: '', villaFlat: '', noBedrooms: '', makaniNumber: '', emirate: '' },
    {
      buildingName: [filled, fits(/^[\w /@#$%&-]{4,75}$/, 'validation.alpha_num_only_75')],
      villaFlat: [filled, fits(/^(?!0+$)[\w /@#$%&-]{1,20}$/, 'validation.alpha_num_only_20')],
      noBedrooms: [
        fits(RegEx.NUMERIC_ONLY, 'validation.num_only'),
        (count) =>
          !isWithin(Number(count), { minVal: 1, maxVal: 99 }) &&
          t('validation.twoDigitsNo').replace('-min-', '1').replace('-max-', '99'),
      ],
      makaniNumber: fits(/^\d{10}$/, 'validation.makaniNumber'),
      emirate: filled,
    },
  )
  const { send, waiting } = useOrder(savePropertyDetails, {
    onSuccess: ({ id }) => {
      answer({ quoteId: id })
      navigation.navigate(nextValueStep(covers)!)
    },
    onLost: tellAsFailed,
  })
  const next = form.submit((address) =>
    send({
      ...address,
      ownershipType: answers.ownerShipId,
      residency: answers.redidentId,
      propertyType: answers.propertyId,
      mortgageBank: answers.mortgageBank,
      covers,
      coverOption: coverOption(covers),
    }),
  )
  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <TextField label={w('buildingName')} maxLength={75} {...form.text('buildingName')} />
      <TextField label={w('villaFlat')} maxLength={20} {...form.text('villaFlat')} />
      <TextField label={w('noBedrooms')} keyboardType="number-pad" maxLength={2} {...form.text('noBedrooms')} />
      <TextField label={w('makaniNumber')} keyboardType="number-pad" maxLength={10} {...form.text('makaniNumber')} />
      <SelectField label={w('emirate')} options={termOptions(EMIRATES)} {...form.choice('emirate')} />
    </Step>
  )
}
