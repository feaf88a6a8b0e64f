import { useDispatch } from 'react-redux'
import {
  DateField,
  errorFloatingMessage,
  FieldBox,
  FileUploadPicker,
  FileUploadType,
  Page,
  type PickedFile,
  RadioField,
  rules,
  TextField,
  useForm,
  useFormFields,
} from '@/core/components'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { PickerField } from '@/core/lists/PickerField'
import { type ChosenPlace, PlaceSearchPage } from '@/core/maps/PlaceSearchPage'
import {
  ROUTE_LOANS_ADDRESS_CAPTURE,
  ROUTE_LOANS_EID_EDIT,
  ROUTE_LOANS_EID_REVIEW,
  ROUTE_LOANS_PERSONAL_DETAIL,
  ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED,
  ROUTE_LOANS_REFERENCE_DETAIL,
  ROUTE_LOAN_FIND_AREA,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useAsk } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { bankDay, bankToday, getFormattedDate, toDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { CountryCodeField } from '@/features/applicant/fields'
import { fetchCustomerDetail } from '../../application/state'
import { ContainerWithCustomHeader } from '../../components/ContainerWithCustomHeader'
import { optionsOf } from '../../components/pickers'
import { useCapture, useLoanJourney } from '../../journey'
import { useLoanTranslation } from '../../useLoanTranslation'
import { clearEditedOCR, confirmOCR, eidUpload, setEditedOCR, submitAddress } from '../state'

const MAX_SIZE = 2_000_000
const compression = { maxWidth: 1024, maxHeight: 1024, quality: 95 }

export function EIDUpload({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const [sides, setSide] = useFormFields<{ front?: PickedFile; back?: PickedFile }>({})
  const { front: frontImage, back: backImage } = sides
  const { send, waiting } = useCapture(eidUpload, () => navigation.navigate(ROUTE_LOANS_EID_REVIEW))
  const upload = () => {
    if (!frontImage || !backImage) return
    dispatch(clearEditedOCR())
    send({ documentType: 'Identity Card', frontImage, backImage })
  }
  return (
    <ContainerWithCustomHeader
      screenName="OCR_UPLOAD"
      title={lt('ocr.screenTitle')}
      progress={0.2}
      onBack={false}
      heading={lt('ocr.formTitle')}
      intro={lt('ocr.description')}
      action={{ label: lt('actions.continue'), onPress: upload, disabled: !frontImage || !backImage, loading: waiting }}
    >
      {(['front', 'back'] as const).map((side) => (
        <FileUploadPicker
          key={side}
          type={FileUploadType.IMAGE}
          title={lt(`ocr.${side}`)}
          previewTitle={lt(`ocr.${side}`)}
          subtitle={lt('ocr.filePickerDesc')}
          maxSize={MAX_SIZE}
          compressionProps={compression}
          onSelect={(file) => setSide(side, file)}
          onRemove={() => setSide(side, undefined)}
          onError={(error) =>
            error === 'EXCEEDED_MAX_SIZE' && errorFloatingMessage(dispatch, lt('ocr.fileExceedError'), true)
          }
        />
      ))}
    </ContainerWithCustomHeader>
  )
}

/** What was read from the card, with the applicant's corrections. */
const useReading = () =>
  useAppSelector(({ loans }) => {
    const { eidtOCR, uploadEid } = loans.personalLoanJourney.ocr
    return eidtOCR.editedOCR ?? uploadEid.response
  })

export function EIDReview({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const { uuid } = useLoanJourney()
  const reading = useReading()
  // The nationality decides which steps follow.
  const asking = useAsk(fetchCustomerDetail, { onSuccess: () => navigation.navigate(ROUTE_LOANS_PERSONAL_DETAIL) })
  const { send, waiting } = useCapture(confirmOCR, ({ savedUnder }) =>
    savedUnder
      ? navigation.navigate(ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED, { maskedMobileNumber: savedUnder })
      : asking.send({ uuid }),
  )
  if (!reading) return null
  const otherData = [
    { label: lt('ocr.idNumber'), value: reading.emiratesId && formatEidNo(reading.emiratesId) },
    { label: lt('ocr.nationality'), value: getCountryName(reading.nationality) },
    { label: lt('ocr.dateOfBirth'), value: getFormattedDate(reading.dateOfBirth) },
    { label: lt('ocr.expiryDate'), value: getFormattedDate(reading.expiryDate) },
  ]
  const isWhole = Object.values(reading).every(Boolean)
  const edit = () => navigation.navigate(ROUTE_LOANS_EID_EDIT)
  return (
    <ContainerWithCustomHeader
      screenName="OCR_UPLOAD"
      title={lt('ocr.screenTitle')}
      progress={0.22}
      heading={lt('ocr.reviewTitle')}
      intro={isWhole ? undefined : lt('ocr.incomplete')}
      action={
        isWhole
          ? { label: lt('actions.confirm'), onPress: () => send(reading), loading: waiting || asking.waiting }
          : { label: lt('ocr.complete'), onPress: edit }
      }
    >
      <OcrDataReviewCard
        hidePictureSlot
        name={reading.name ?? ''}
        gender={lt(`ocr.genders.${reading.gender}`, { defaultValue: '' })}
        otherData={otherData.filter(({ value }) => value)}
        onEdit={edit}
      />
    </ContainerWithCustomHeader>
  )
}

export function EIDEdit({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const reading = useReading()
  const { name = '', gender = '', nationality = '', emiratesId = '', dateOfBirth = '', expiryDate = '' } = reading ?? {}
  // What was read of the number and the dates stays as it stands on the card.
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
      <RadioField options={optionsOf<string>(lt, 'ocr.genders', ['F', 'M'])} {...form.choice('gender')} />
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

export function AddressCapture({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_ADDRESS_CAPTURE>) {
  const lt = useLoanTranslation()
  const form = useForm(
    { area: null as ChosenPlace | null, building: '', flat: '' },
    { area: rules.required(), building: rules.required(), flat: rules.required() },
  )
  const { send, waiting } = useCapture(submitAddress, () => navigation.navigate(ROUTE_LOANS_REFERENCE_DETAIL))
  const { value: area, onChange, ...box } = form.choice('area')
  const next = form.submit(({ building, flat }) =>
    send({
      area: area?.description ?? '',
      geometry: area?.geometry,
      building,
      flat,
      employerName: route.params.employerName,
    }),
  )
  return (
    <ContainerWithCustomHeader
      title={lt('address.screenTitle')}
      progress={0.5}
      heading={lt('address.title')}
      action={{ label: lt('actions.continue'), onPress: next, loading: waiting }}
    >
      <FieldBox {...box}>
        <PickerField
          label={lt('labels.area')}
          placeholder={lt('labels.area')}
          showLabel
          arrowRight
          value={area?.description}
          onPress={() => navigation.navigate(ROUTE_LOAN_FIND_AREA, { onSelect: onChange })}
        />
      </FieldBox>
      <TextField label={lt('address.building')} maxLength={60} {...form.text('building')} />
      <TextField label={lt('address.flat')} maxLength={10} {...form.text('flat')} />
    </ContainerWithCustomHeader>
  )
}

export function FindArea({ navigation, route }: ScreenProps<typeof ROUTE_LOAN_FIND_AREA>) {
  const lt = useLoanTranslation()
  const choose = (area: ChosenPlace) => {
    route.params.onSelect?.(area)
    navigation.goBack()
  }
  return (
    <PlaceSearchPage
      title={lt('labels.area')}
      label={lt('labels.area')}
      ownTextLabel={lt('address.asTyped')}
      onSelect={choose}
    />
  )
}
