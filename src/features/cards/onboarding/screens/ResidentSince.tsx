import { useTranslation } from 'react-i18next'
import { Page, TextField, useForm, useUserSegment } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { CUSTOMER } from '@/core/navigation/answers'
import {
  ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  type ROUTE_CARD_ONBOARDING_RESIDENT_SINCE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { bySegment } from '@/core/utils/bySegment'
import { bankToday } from '@/core/utils/dates'
import { hasMonth, MonthField } from '../../shared/fields'
import { progressOf } from '../application'

const isPastMonth = (date: string) => {
  const month = `${date.slice(2)}-${date.slice(0, 2)}`
  return date.length === 6 && hasMonth(date) && month >= '1940' && month <= bankToday().slice(0, 7)
}

function PassportPicture() {
  const name = bySegment(useUserSegment().userSegments, {
    Conventional: 'passportCircle.svg',
    Gold: 'passportCircleGold.svg',
    Private: 'passportCirclePrivate.svg',
  })
  return <SegmentPicture height={120} path={`cards/onboarding/illustrations/{segment}/${name}`} />
}

export default function ResidentSince({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_RESIDENT_SINCE>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const { productItem, enameCheckRequired } = route.params
  const isResident = !productItem.data.customerInfo?.uaeNational
  const form = useForm(
    { residentSince: '', nameAsPerPassport: '' },
    {
      residentSince: (date) => isResident && !isPastMonth(date) && text('residentSince.enterValidDateError'),
      nameAsPerPassport: (name) =>
        enameCheckRequired && !/^[A-Za-z .'-]+$/.test(name.trim()) && text('residentSince.fullNameError'),
    },
    { keeps: CUSTOMER },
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
      action={{ label: t('common.continue'), onPress: goOn }}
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
