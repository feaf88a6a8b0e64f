/*
 * Lets the applicant correct what was read from their Emirates ID. The form starts from the stored
 * reading, converted to the values its fields use. Saving sends the typed values as a correction,
 * and only after that succeeds does the screen merge them into the store and go back.
 */
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { DateField, Page, rules, SelectField, TextField, useForm } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { bankToday, toDate } from '@/core/utils/dates'
import { emiratesIdRegex } from '@/core/utils/texts'
import { CountryCodeField } from '@/features/applicant/fields'
import { customerMoreInfoSelector, setEidDetails } from '../../customerRecord'
import { useStep } from '../../useStep'
import { fullNameOf, getManualEditEidData, nationalityOf, readingOf } from '../casaOcrUtils'
import { editManual } from '../state'

export default function EidEditScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { eidDetails: eid } = useAppSelector(customerMoreInfoSelector)
  const { failures } = useStep('Identity', 'EditEID', { adjustEventName: 'ZEID_review_edit' })
  // The bank's current day limits both date fields: a birth date can't be later, and an expiry
  // date can't be earlier.
  const today = toDate(bankToday())
  const required = rules.required()
  // The reading is normalised to suit the fields: '12-34 5' becomes '12345', 'Female' becomes 'F',
  // and a missing date becomes null, which required then has to catch. A name needs at least two
  // characters and must start with a Latin letter; spaces, apostrophes, dots and hyphens may
  // follow.
  const form = useForm(
    {
      name: fullNameOf(eid),
      number: (eid.identity_number ?? '').replace(/\D/g, ''),
      gender: eid.gender?.[0] ?? '',
      nationality: nationalityOf(eid),
      born: toDate(eid.birth_date) ?? null,
      expires: toDate(eid.expiry_date) ?? null,
    },
    {
      name: [required, rules.matches(/^[A-Za-z][A-Za-z '.-]+$/, t('codes.casa.onboarding.eid.nameError'))],
      number: [required, rules.matches(emiratesIdRegex, t('codes.casa.onboarding.eid.numberError'))],
      gender: required,
      nationality: required,
      born: required,
      expires: required,
    },
    { keeps: false },
  )
  const { send, waiting } = useOrder(editManual, {
    onSuccess: (_, correction) => {
      // Takes the correction that was sent, not the current form values. Spreading it over eid
      // keeps details that this form doesn't show. The corrected name lands in name_front, which
      // fullNameOf prefers, so older name parts no longer count.
      dispatch(setEidDetails({ ...eid, ...readingOf(correction) }))
      navigation.goBack()
    },
    ...failures,
  })

  // The conversion trims the name and turns the two-letter nationality into an English country
  // name plus a three-letter code.
  const save = form.submit((values) => send(getManualEditEidData(values)))
  // The values must stay the single letters that the form takes from the start of the stored
  // gender, or the field would open without a selection.
  const genders = [
    { value: 'F', label: t('global.female') },
    { value: 'M', label: t('global.male') },
  ]

  // The loading flag follows the order, so the button reflects that a save is under way.
  return (
    <Page
      title={t('codes.casa.onboarding.eid.editTitle')}
      intro={t('codes.casa.onboarding.eid.editIntro')}
      action={{ label: t('common.save'), onPress: save, loading: waiting }}
    >
      <TextField label={t('codes.casa.onboarding.eid.name')} maxLength={100} {...form.text('name')} />
      <TextField label={t('common.emiratesIdNumber')} format="emiratesId" {...form.text('number')} />
      <SelectField label={t('codes.casa.onboarding.eid.gender')} options={genders} {...form.choice('gender')} />
      <CountryCodeField label={t('codes.casa.onboarding.eid.nationality')} {...form.choice('nationality')} />
      <DateField label={t('common.dateOfBirth')} maximumDate={today} {...form.choice('born')} />
      <DateField label={t('common.expiryDate')} minimumDate={today} {...form.choice('expires')} />
    </Page>
  )
}
