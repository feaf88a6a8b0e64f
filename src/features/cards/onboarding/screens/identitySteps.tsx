import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { CheckField, errorFloatingMessage, Page, rules, TextField, useForm, useUserSegment } from '@/core/components'
import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT,
  type ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS,
  ROUTE_CARD_ONBOARDING_GENERIC_ERROR,
  ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  type ROUTE_CARD_ONBOARDING_RESIDENT_SINCE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAsk } from '@/core/state/useOrder'
import { bySegment } from '@/core/utils/bySegment'
import { hasMonth, MonthField } from '../../shared/fields'
import { useCardTexts } from '../../shared/hooks'
import { continueAfterIdentity, progressOf } from '../application'
import { EidCapture, EidResultPage } from '../components/identity'
import { postEIDConfirm, postEIDUpload, postVerifyRodeId } from '../state'
import '../texts'

export function EnterRodeDetails({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS>) {
  const { t } = useTranslation()
  const text = useCardTexts('cardOnboarding')
  const form = useForm({ rodeId: '', sendToRode: false }, { rodeId: rules.required() })
  const { send, waiting } = useAsk(postVerifyRodeId, {
    onSuccess: ({ verified }) =>
      verified === false
        ? form.refuse('rodeId', text('rode.unknown'))
        : navigation.navigate(ROUTE_CARD_ONBOARDING_EID_UPLOAD, {
            ...route.params,
            sendToRode: form.values.sendToRode,
          }),
  })
  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 0)}
      heading={text('rode.heading')}
      intro={text('rode.intro')}
      action={{
        label: t('kit.continue'),
        onPress: form.submit(({ rodeId }) => send({ rodeId: rodeId.trim() })),
        loading: waiting,
      }}
    >
      <TextField
        label={text('rode.label')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('rodeId')}
      />
      <CheckField label={text('rode.share')} {...form.choice('sendToRode')} />
    </Page>
  )
}

const captureTexts: Record<'title' | 'heading' | 'subHeading', TextKey> = {
  title: 'productCreditCard.cardOnboarding.title',
  heading: 'productCreditCard.cardOnboarding.eidUpload.heading',
  subHeading: 'productCreditCard.cardOnboarding.eidUpload.subHeading',
}
const uploadErrors: Record<string, KeyIn<'productCreditCard.cardOnboarding.eidUpload'> | undefined> = {
  EID_EXPIRED: 'expired',
  EID_NOT_OWN: 'notOwn',
  E_OCR_UNABLE_TO_PROCESS: 'unreadable',
}

export function CardEIDUpload({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_EID_UPLOAD>) {
  const dispatch = useDispatch()
  const text = useCardTexts('cardOnboarding.eidUpload')
  const { send, waiting } = useAsk(postEIDUpload, {
    onSuccess: (ocrData) => navigation.navigate(ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT, { ...route.params, ocrData }),
    onError: ({ errorCode }, { tell }) => {
      const known = uploadErrors[errorCode ?? '']
      return known ? errorFloatingMessage(dispatch, text(known), true) : tell()
    },
  })
  return (
    <EidCapture
      texts={captureTexts}
      variantId={route.params.productItem.variantId}
      progress={progressOf(route.params, 1)}
      loading={waiting}
      onForm={send}
    />
  )
}

export function CardEIDUploadResult({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_EID_UPLOAD_RESULT>) {
  const text = useCardTexts('cardOnboarding')
  const { ocrData, ...application } = route.params
  const { appRefId, fullName: eidName } = ocrData
  const { send, waiting } = useAsk(postEIDConfirm, {
    onSuccess: (identity) =>
      navigation.navigate(continueAfterIdentity(application, identity), {
        ...application,
        ...identity,
        appRefId,
        eidName,
      }),
    onError: () => navigation.navigate(ROUTE_CARD_ONBOARDING_GENERIC_ERROR),
  })
  return (
    <EidResultPage
      title={text('title')}
      progress={progressOf(application, 1)}
      ocrData={ocrData}
      loading={waiting}
      onConfirm={() => send({ appRefId })}
    />
  )
}

const isPastMonth = (date: string) => {
  const year = Number(date.slice(2))
  return (
    date.length === 6 && hasMonth(date) && year >= 1940 && new Date(year, Number(date.slice(0, 2)) - 1) <= new Date()
  )
}

function PassportPicture() {
  const name = bySegment(useUserSegment().userSegments, {
    Conventional: 'passportCircle.svg',
    Gold: 'passportCircleGold.svg',
    Private: 'passportCirclePrivate.svg',
  })
  return <SegmentPicture height={120} path={`cards/onboarding/illustrations/{segment}/${name}`} />
}

export function ResidentSince({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_RESIDENT_SINCE>) {
  const { t } = useTranslation()
  const text = useCardTexts('cardOnboarding')
  const { productItem, enameCheckRequired } = route.params
  const isResident = !productItem.data.customerInfo?.uaeNational
  const form = useForm(
    { residentSince: '', nameAsPerPassport: '' },
    {
      residentSince: (date) => isResident && !isPastMonth(date) && text('residentSince.enterValidDateError'),
      nameAsPerPassport: (name) =>
        enameCheckRequired &&
        !/^[A-Za-z.'-]+( +[A-Za-z.'-]+)+$/.test(name.trim()) &&
        text('residentSince.fullNameError'),
    },
  )
  const goOn = form.submit((values) =>
    navigation.navigate(ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS, { ...route.params, ...values }),
  )
  return (
    <Page
      title={text('title')}
      progress={progressOf(route.params, 1.4)}
      picture={<PassportPicture />}
      heading={text('residentSince.heading')}
      action={{ label: t('kit.continue'), onPress: goOn }}
    >
      {isResident && (
        <MonthField
          yearDigits={4}
          label={text('residentSince.residentSinceInput')}
          tip={text('residentSince.residenceDateDesc')}
          {...form.text('residentSince')}
        />
      )}
      {enameCheckRequired && (
        <TextField
          label={text('residentSince.fullNameInput')}
          tip={text('residentSince.fullNameDesc')}
          autoFocus={!isResident}
          autoCapitalize="words"
          maxLength={100}
          {...form.text('nameAsPerPassport')}
        />
      )}
    </Page>
  )
}
