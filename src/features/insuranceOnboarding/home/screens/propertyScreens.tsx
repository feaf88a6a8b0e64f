/*
 * Asks about the property step by step: ownership, mortgage, residency, type, covers and address.
 * The screens share their answers through the journey's state, and later ones read it to decide
 * what to offer and where to go. Tenants skip the mortgage and residency questions, and a resumed
 * quotation can skip the address. The address screen ends the series by sending the collected
 * answers as one order, whose id then stands for the quotation.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Checkbox, InfoMessageRow, OutlinedCard, RadioField, SelectField, TextField, useForm } from '@/core/components'
import { translate } from '@/core/i18n/texts'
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
import type { TextsOf, Translate } from '@/core/i18n/textKeys'
import { RegEx } from '@/core/utils/validators'
import { isWithin } from '../../common/components/CoverAmountSlider'
import { CodeField } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { filled, fits } from '../../common/fieldRules'
import type { Code } from '../../common/state'
import { tellAsFailed } from '../../common/tellAsFailed'
import { emiratesList, useWords } from '../../common/useWords'
import { KeyFactsSheet } from '../components/KeyFactsSheet'
import {
  COVER_DATA,
  coverData,
  coverOption,
  MORTGAGE_VALUE,
  nextValueStep,
  OWNERSHIP_DATA,
  PROPERTY_DATA,
  RESIDENCY_DATA,
} from '../covers'
import {
  getBankDetails,
  type HomeCover,
  savePropertyDetails,
  selectCoverDetail,
  selectOwnerShipDetail,
  selectPropertyDetail,
  selectResidencyDetail,
  setHomeInJourney,
  setMortgageDetails,
} from '../state'
import { propertyTypeFormatter } from '../useHomeQuoteRows'
import { useHomeStep } from '../useHomeStep'
import '../texts'

/**
 * The answer decides the path: a tenant goes straight to the property type, while the other three
 * kinds of owner are asked about mortgage and residency first. It also decides later whether the
 * structure cover is offered.
 */
export function HomeOwnershipScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance.typeOfOwner')
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, dispatch } = useHomeStep(0.1)
  const { TENANT, MYSELF, SPOUSE, CO_OWNED } = OWNERSHIP_DATA
  // Each key gives two texts: imTenant is the label and imTenantInfo the explanation below it. The
  // const assertion keeps the keys as literal types, so the text function can check the names
  // built from them.
  const ownerShipData = [
    ['imTenant', TENANT],
    ['imOwner', MYSELF],
    ['mySpouse', SPOUSE],
    ['coOwned', CO_OWNED],
  ] as const
  // Analytics hears of each choice, but an unchanged answer is not dispatched again, so picking
  // the same option leaves the state alone.
  const choose = (ownerShipId: string) => {
    addEventParam('Owner', ownerShipId)
    if (ownerShipId !== answers.ownerShipId) dispatch(selectOwnerShipDetail({ ownerShipId }))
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
        options={ownerShipData.map(([key, value]) => ({
          value,
          label: w(key),
          text: w(`${key}Info`),
          testID: `Radio${value}`,
        }))}
        value={answers.ownerShipId}
        onChange={choose}
      />
    </Step>
  )
}

/**
 * Unlike its neighbours, this screen holds its answers locally until the button is pressed, so a
 * fresh visit starts with nothing selected. The button needs an answer, and with a yes also a
 * bank.
 */
export function HomeMortgageScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWords('quote.homeInsurance.mortgage')
  const { addEventParam } = useJourneyAnalytics()
  const { frame, dispatch } = useHomeStep(0.1)
  // The list is requested when the screen opens, whatever the answer, so it may already be there
  // when the bank field appears.
  const banks = useRead(getBankDetails)
  const [mortgaged, setMortgaged] = useState<string>()
  const [bank, setBank] = useState<Code>()
  // A bank picked under yes stays in local state after switching to no. Its description is
  // therefore passed on only for yes; otherwise undefined goes out in its place.
  const next = () => {
    addEventParam('mortgage', mortgaged ?? MORTGAGE_VALUE.NO)
    dispatch(setMortgageDetails({ mortgageBank: mortgaged === MORTGAGE_VALUE.YES ? bank?.description : undefined }))
    navigation.navigate(ROUTE_INSURANCE_HOME_RESIDENCY_STATUS)
  }
  return (
    <Step
      frame={frame}
      heading={w('underMortgage')}
      onNext={next}
      disabled={!mortgaged || (mortgaged === MORTGAGE_VALUE.YES && !bank)}
    >
      <RadioField
        options={Object.values(MORTGAGE_VALUE).map((value) => ({ value, label: t(`global.${value}`) }))}
        value={mortgaged}
        onChange={setMortgaged}
      />
      {mortgaged === MORTGAGE_VALUE.YES && (
        <CodeField label={w('bankName')} list={banks} value={bank} onChange={setBank} />
      )}
    </Step>
  )
}

const residencyData = (w: Translate<'liveIn' | 'rentedOut'>) => [
  { value: RESIDENCY_DATA.ILIVE_IN, label: w('liveIn') },
  { value: RESIDENCY_DATA.RENTED_ITOUT, label: w('rentedOut') },
]

/**
 * Tenants are routed past this question, so for them the address order can go out without a
 * residency.
 */
export function HomeResidencyStatusScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance.isRentedProperty')
  const { answers, frame, dispatch } = useHomeStep(0.1)
  return (
    <Step
      frame={frame}
      heading={w('propertyRented')}
      disabled={!answers.redidentId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_PROPERTY_TYPE)}
    >
      <RadioField
        options={residencyData(w)}
        value={answers.redidentId}
        onChange={(redidentId) => dispatch(selectResidencyDetail({ redidentId }))}
      />
      <InfoMessageRow infoMessage={w('insuranceCover')} />
    </Step>
  )
}

/**
 * The options follow PROPERTY_DATA in its own order, and their labels come from the same formatter
 * that titles the saved quotations.
 */
const propertyData = (w: TextsOf<'codes.insuranceOnboarding.quote.homeInsurance'>) =>
  Object.values(PROPERTY_DATA).map((value) => ({
    value,
    label: propertyTypeFormatter(w, value),
    testID: `Radio${value}PropertyType`,
  }))

/**
 * The tenant's short path and the owner's longer one meet here, and both continue with the covers.
 */
export function HomePropertyTypeScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance')
  const { answers, frame, dispatch } = useHomeStep(0.1)
  return (
    <Step
      frame={frame}
      heading={w('propertyType.typeofProperty')}
      disabled={!answers.propertyId}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_HOME_COVER_OPTION)}
    >
      <RadioField
        options={propertyData(w)}
        value={answers.propertyId}
        onChange={(propertyId) => dispatch(selectPropertyDetail({ propertyId }))}
      />
    </Step>
  )
}

/**
 * A quotation id without a property type marks a resumed quotation. It goes straight to the first
 * value step of its covers, since asking for the address again would save the property anew. In
 * all other cases, or if the covers give no value step, the address comes next.
 */
export function HomeCoverOptionScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance')
  const { answers, frame, dispatch } = useHomeStep(0.3)
  const { covers = [], ownerShipId, propertyId, quoteId } = answers
  // A tenant is not offered the structure cover; the rest appear in the key order of coverData.
  const offered = (Object.keys(coverData) as HomeCover[]).filter(
    (cover) => cover !== COVER_DATA.STRUCTURE || ownerShipId !== OWNERSHIP_DATA.TENANT,
  )
  // Of a resumed quotation, the bank has the property already.
  const next = quoteId && !propertyId ? nextValueStep(covers) : undefined
  // Toggles the tapped cover with one comparison: a cover stays if being ticked differs from being
  // the tapped one. Say Structure and PersonalBelonging are ticked and the latter is tapped:
  // Structure gives true !== false and stays, PersonalBelonging gives true !== true and goes. An
  // unticked cover that is tapped gives false !== true and is added. Filtering the offered covers
  // keeps their order fixed and drops a structure cover that was stored before the customer became
  // a tenant.
  const onChangeBox = (cover: HomeCover) =>
    dispatch(selectCoverDetail({ covers: offered.filter((one) => covers.includes(one) !== (one === cover)) }))
  return (
    <Step
      frame={frame}
      heading={w('covers.heading')}
      disabled={!covers.length}
      onNext={() => navigation.navigate(next ?? ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS)}
    >
      <HomeCoverCheckList options={offered} checkedValue={covers} onChangeBox={onChangeBox} />
    </Step>
  )
}

type CheckListProps = { options: HomeCover[]; checkedValue: HomeCover[]; onChangeBox: (cover: HomeCover) => void }

/**
 * Holds no ticks itself: the boxes follow checkedValue, and a tap only reports the cover to the
 * parent. The facts sheet sits next to the checkbox and not inside it, so opening it doesn't count
 * as a tap on the box.
 */
function HomeCoverCheckList({ options, checkedValue, onChangeBox }: CheckListProps) {
  const w = useWords('quote.homeInsurance')
  return options.map((cover) => {
    const { descriptionHead, description } = coverData[cover]
    return (
      <OutlinedCard key={cover}>
        <Checkbox
          boldText
          spacerSize="md"
          text={w(descriptionHead)}
          subText={w(description)}
          checked={checkedValue.includes(cover)}
          onChange={() => onChangeBox(cover)}
        />
        <KeyFactsSheet cover={cover} title={w(descriptionHead)} />
      </OutlinedCard>
    )
  })
}

/**
 * The patterns are anchored at both ends, so the whole text has to match: a Makani number of nine
 * digits fails, as does a building name of three characters. A flat may contain zeros but not
 * consist of them, so '10' passes and '00' doesn't. The last bedroom rule returns false when the
 * count fits and otherwise the message, with both limits put into its placeholders.
 */
const formSchema = {
  buildingName: [filled, fits(/^[\w /@#$%&-]{4,75}$/, 'validation.alpha_num_only_75')],
  villaFlat: [filled, fits(/^(?!0+$)[\w /@#$%&-]{1,20}$/, 'validation.alpha_num_only_20')],
  noBedrooms: [
    fits(RegEx.NUMERIC_ONLY, 'validation.num_only'),
    (count: string) =>
      !isWithin(Number(count), { minVal: 1, maxVal: 99 }) &&
      translate('validation.twoDigitsNo').replace('-min-', '1').replace('-max-', '99'),
  ],
  makaniNumber: fits(/^\d{10}$/, 'validation.makaniNumber'),
  emirate: filled,
}

/**
 * Ends the questions with the one step that sends them. The address itself stays in the form and
 * goes out with the order; of the answer, only the id is put into the journey's state.
 */
export function HomePropertyAddressScreen({ navigation }: ScreenProps) {
  const w = useWords('quote.homeInsurance.address')
  const { answers, frame, dispatch } = useHomeStep(0.35)
  const { covers = [] } = answers
  const form = useForm({ buildingName: '', villaFlat: '', noBedrooms: '', makaniNumber: '', emirate: '' }, formSchema)
  // The quotation id is dispatched before navigating, so it is in state when the value step opens.
  // That step is taken from the covers, which the choice before this one requires to be non-empty.
  const { send, waiting } = useOrder(savePropertyDetails, {
    onSuccess: ({ id }) => {
      dispatch(setHomeInJourney({ quoteId: id }))
      navigation.navigate(nextValueStep(covers)!)
    },
    onLost: tellAsFailed,
  })
  // The order joins the form's fields with the answers held in state. The covers go out twice, as
  // the list itself and as the single option that coverOption derives from it.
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
      <SelectField label={w('emirate')} options={emiratesList()} {...form.choice('emirate')} />
    </Step>
  )
}
