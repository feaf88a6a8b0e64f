import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { RadioField, SelectField, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { PickField } from '@/core/lists/PickList'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS } from '@/core/navigation/routeNames'
import { useRead } from '@/core/state/useRead'
import { Step } from '../../shared/components/Step'
import { filled } from '../../shared/fieldRules'
import { termOptions } from '../../shared/terms'
import { HOLDER_TYPE, HOLDER_TYPE_IN, holderDetails, REPAIR_CATEGORY, repairCategory } from '../options'
import { motorClaimRepairers } from '../state'
import { useClaimStep } from '../useClaimStep'

const garageDetailsForm = { garageName: filled, garageLocation: filled }

export default function MotorClaimDriverGarageScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.driverGarageDetails')
  const { addEventParam } = useJourneyAnalytics()
  const { claim, frameWith, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS)
  const {
    driver = HOLDER_TYPE.SELF,
    repairerType = REPAIR_CATEGORY.GARAGE,
    garageName = '',
    garageLocation = '',
  } = claim
  const form = useForm({ driver, repairerType, garageName, garageLocation }, garageDetailsForm, {
    keeps: claim.policyNumber,
  })
  const repairers = useRead(motorClaimRepairers, form.values.repairerType)
  const garages = repairers.response?.filter(({ name }) => name)
  const garage = garages?.find(({ name }) => name === form.values.garageName)
  // If the insurer lists no garages, the customer types the name.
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
    <Step frame={frameWith(form.values)} heading={w('heading')} onNext={next} loading={waiting}>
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
