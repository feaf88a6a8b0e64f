/*
 * Asks for the address of the property and saves it together with the answers given on earlier
 * steps. A valid submit first puts the address into the journey's state, then sends it with the
 * ownership, residency, property type, mortgage bank and covers as one order. The id in the answer
 * becomes the quotation's id in state, and the chosen covers decide which screen follows.
 */
import { SelectField, TextField, useForm } from '@/core/components'
import { translate } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { RegEx } from '@/core/utils/validators'
import { isWithin } from '../../shared/components/CoverAmountSlider'
import { Step } from '../../shared/components/Step'
import { filled, fits } from '../../shared/fieldRules'
import { emiratesList } from '../../shared/terms'
import { coverOption, nextValueStep } from '../covers'
import { type PropertyAddress, savePropertyDetails, setHomeInJourney, setPropertyAddress } from '../state'
import { useHomeStep } from '../useHomeStep'

const blank: PropertyAddress = { buildingName: '', villaFlat: '', noBedrooms: '', makaniNumber: '', emirate: '' }

/**
 * The lookahead refuses a flat of zeros alone: '0' and '000' fail, '001' passes. The inline
 * bedroom rule gives false for a number that fits and the text to show for one that doesn't, so
 * '0' yields the message with 1 and 99 filled in.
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

export default function HomePropertyAddressScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.address')
  const { answers, frame, dispatch } = useHomeStep(0.35)
  const { covers = [] } = answers
  const home = useAppSelector((state) => state.combinedInsurance.homeCount)
  // What was typed outlives the screen while the customer stays with the same home; clearing the
  // journey's data starts it from blank.
  const form = useForm(blank, formSchema, { keeps: home })
  const { send, waiting } = useOrder(savePropertyDetails, {
    // The id is stored before the move, so the next screen finds it when it mounts. The assertion
    // takes for granted that the covers lead to a value step.
    onSuccess: ({ id }) => {
      dispatch(setHomeInJourney({ quoteId: id }))
      navigation.navigate(nextValueStep(covers)!)
    },
    onLost: showRepeatable,
  })
  // The address is stored before the order goes out, so it stays in state even if the order fails.
  const next = form.submit((address) => {
    dispatch(setPropertyAddress(address))
    send({
      ...address,
      ownershipType: answers.ownerShipId,
      residency: answers.redidentId,
      propertyType: answers.propertyId,
      mortgageBank: answers.mortgageBank,
      covers,
      coverOption: coverOption(covers),
    })
  })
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
