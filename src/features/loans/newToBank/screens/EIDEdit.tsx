import { useDispatch } from 'react-redux'
import { DateField, Page, RadioField, rules, TextField, useForm } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { bankDay, bankToday, toDate } from '@/core/utils/dates'
import { CountryCodeField } from '@/features/applicant/fields'
import { optionsOf } from '../../shared/pickers'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { useReading } from '../eidReading'
import { setEditedOCR } from '../state'

export default function EIDEdit({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const reading = useReading()
  const { name = '', gender = '', nationality = '', emiratesId = '', dateOfBirth = '', expiryDate = '' } = reading ?? {}
  // The number and the dates can only be edited if they weren't read from the card.
  const card = useAppSelector(({ loans }) => loans.personalLoanJourney.ocr.uploadEid.response)
  const today = toDate(bankToday())
  const form = useForm(
    {
      name,
      gender,
      nationality,
      emiratesId,
      dateOfBirth: toDate(dateOfBirth) ?? null,
      expiryDate: toDate(expiryDate) ?? null,
    },
    {
      name: rules.required(),
      gender: rules.required(),
      nationality: rules.required(),
      emiratesId: (number) => !card?.emiratesId && !/^784\d{12}$/.test(number) && lt('ocr.invalidNumber'),
      dateOfBirth: rules.required(),
      expiryDate: rules.required(),
    },
    { keeps: false },
  )
  const save = form.submit((values) => {
    const [born, ends] = [values.dateOfBirth, values.expiryDate].map((day) => (day ? bankDay(day) : undefined))
    dispatch(setEditedOCR({ ...values, dateOfBirth: born, expiryDate: ends }))
    navigation.goBack()
  })
  return (
    <Page
      title={lt('ocr.screenTitle')}
      heading={lt('ocr.editTitle')}
      intro={lt('ocr.editDescription')}
      action={{ label: lt('actions.save'), onPress: save }}
    >
      <TextField label={lt('labels.fullName')} maxLength={80} {...form.text('name')} />
      <RadioField options={optionsOf(lt, 'ocr.genders', ['F', 'M'])} {...form.choice('gender')} />
      <CountryCodeField label={lt('ocr.nationality')} {...form.choice('nationality')} />
      {!card?.emiratesId && <TextField label={lt('ocr.idNumber')} format="emiratesId" {...form.text('emiratesId')} />}
      {!card?.dateOfBirth && (
        <DateField label={lt('ocr.dateOfBirth')} maximumDate={today} {...form.choice('dateOfBirth')} />
      )}
      {!card?.expiryDate && (
        <DateField label={lt('ocr.expiryDate')} minimumDate={today} {...form.choice('expiryDate')} />
      )}
    </Page>
  )
}
