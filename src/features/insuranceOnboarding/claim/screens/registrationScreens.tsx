import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { DateField, Loaded, Page, RadioField, Section, SelectField, TextField, useForm } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { PickField } from '@/core/lists/PickList'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS,
} from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { toDate } from '@/core/utils/dates'
import { ContactFields, contactOf } from '../../common/components/ContactFields'
import { CodeField, Points } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { contactRules, filled } from '../../common/fieldRules'
import { formatMobileNum, oicFormatDate, today } from '../../common/formats'
import { causeOfExp, customerPortfolio } from '../../common/state'
import { emiratesList, termOptions, useWords } from '../../common/useWords'
import { canBeClaimedOn, ClaimPolicyRows } from '../components/ClaimPolicyRows'
import {
  COUNTRY_LIST,
  countryOfAccidentList,
  faultType,
  HOLDER_TYPE,
  HOLDER_TYPE_IN,
  holderDetails,
  REPAIR_CATEGORY,
  repairCategory,
} from '../options'
import { motorClaimRepairers } from '../state'
import { useClaimStep } from '../useClaimStep'
import '../texts'

const { UAE } = COUNTRY_LIST

export function MotorClaimPolicyListScreen() {
  const w = useWords('motorClaim')
  return (
    <Page title={w('documentList.title')}>
      <Loaded
        state={useRead(customerPortfolio)}
        empty={w('noMotorPolicy')}
        isEmpty={(policies) => !policies.some(canBeClaimedOn)}
      >
        {(policies) => <ClaimPolicyRows policies={policies.filter(canBeClaimedOn)} />}
      </Loaded>
    </Page>
  )
}

export function MotorClaimDocumentListScreen() {
  const w = useWords('motorClaim.documentList')
  const common = useWords()
  const { frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST)
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('description')}
      label={common('proceedButton')}
      onNext={() => save()}
      loading={waiting}
    >
      <Section title={w('documentsHeading')}>
        <Points
          points={[1, 2, 3, 4, 5].map((at) => ({
            icon: <DocumentIcon />,
            title: w(`doc${at}`),
            text: at < 5 ? w(`info${at}`) : undefined,
          }))}
        />
      </Section>
    </Step>
  )
}

export function MotorClaimRegistrationDetailsScreen() {
  const w = useWords('motorClaim.registration')
  const { claim, frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS)
  const causes = useRead(causeOfExp)
  const { dependent = false, causeOfLoss, countryOfAccident = UAE, emirateOfAccident } = claim
  const form = useForm(
    { dependent, day: toDate(claim.accidentDate) ?? today(), causeOfLoss, countryOfAccident, emirateOfAccident },
    {
      causeOfLoss: filled,
      emirateOfAccident: (emirate, values) => values.countryOfAccident === UAE && filled(emirate, values),
    },
  )
  const isAtHome = form.values.countryOfAccident === UAE
  const next = form.submit(({ day, ...values }) =>
    save({ ...values, accidentDate: oicFormatDate(day), emirateOfAccident: isAtHome ? values.emirateOfAccident : '' }),
  )
  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <DateField label={w('date')} maximumDate={today()} {...form.choice('day')} />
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

const garageDetailsForm = { garageName: filled, garageLocation: filled }

export function MotorClaimDriverGarageScreen() {
  const w = useWords('motorClaim.driverGarageDetails')
  const { addEventParam } = useJourneyAnalytics()
  const { claim, frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS)
  const {
    driver = HOLDER_TYPE.SELF,
    repairerType = REPAIR_CATEGORY.GARAGE,
    garageName = '',
    garageLocation = '',
  } = claim
  const form = useForm({ driver, repairerType, garageName, garageLocation }, garageDetailsForm)
  const repairers = useRead(motorClaimRepairers, form.values.repairerType)
  const garages = repairers.response?.filter(({ name }) => name)
  const garage = garages?.find(({ name }) => name === form.values.garageName)
  // What the insurer doesn't list is typed in.
  const isListed = garages?.length !== 0
  const hasPlaces = isListed && (!garage || Boolean(garage.locations?.length))

  const chooseGarage = (name: string) => {
    form.set('garageName', name)
    form.set('garageLocation', '')
  }
  const chooseType = (type: string) => {
    form.set('repairerType', type)
    chooseGarage('')
  }
  const next = form.submit((values) => {
    addEventParam('repairCategory', values.repairerType)
    save(values)
  })

  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <RadioField label={w('driver')} options={holderDetails(w, HOLDER_TYPE_IN.DRIVER)} {...form.choice('driver')} />
      <RadioField
        label={w('repair')}
        options={repairCategory(w)}
        value={form.values.repairerType}
        onChange={chooseType}
      />
      {isListed ? (
        <PickField
          label={w('garageName')}
          state={repairers}
          items={garages}
          titleOf={({ name = '' }) => name}
          {...form.choice('garageName')}
          value={garage}
          onChange={({ name = '' }) => chooseGarage(name)}
        />
      ) : (
        <TextField label={w('garageName')} maxLength={50} {...form.text('garageName')} />
      )}
      {hasPlaces ? (
        <SelectField
          label={w('garageLocation')}
          disabled={!garage}
          options={termOptions(garage?.locations ?? [])}
          {...form.choice('garageLocation')}
        />
      ) : (
        <TextField label={w('garageLocation')} maxLength={50} {...form.text('garageLocation')} />
      )}
    </Step>
  )
}

export function MotorClaimCustomerDetailsScreen() {
  const w = useWords('motorClaim.customerDetails')
  const { claim, frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS)
  const owner = claim.ownerDetailsResponse
  const form = useForm(
    contactOf({ name: owner?.fullName, mobile: owner?.mobileNo, primaryEmail: owner?.emailAddress }),
    contactRules,
  )
  const next = form.submit(({ fullName, mobile, email }) => {
    save({ ownerDetailsResponse: { fullName, mobileNo: formatMobileNum(mobile), emailAddress: email } })
  })
  return (
    <Step frame={frame} heading={w('heading')} onNext={next} loading={waiting}>
      <ContactFields text={form.text} longestEmail={50} prefix="+971" />
      <ReviewList rows={[{ label: w('policyNumber'), value: claim.policyNumber }]} />
    </Step>
  )
}

export function MotorClaimPoliceReportScreen() {
  const w = useWords('motorClaim.reportView')
  const { claim, frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT)
  const form = useForm(
    { policeReportNumber: claim.policeReportNumber ?? '', fault: claim.fault },
    { policeReportNumber: filled, fault: filled },
  )
  return (
    <Step frame={frame} heading={w('heading')} onNext={form.submit(save)} loading={waiting}>
      <TextField label={w('number')} maxLength={30} {...form.text('policeReportNumber')} />
      <RadioField label={w('fault')} options={faultType(w)} {...form.choice('fault')} />
    </Step>
  )
}
