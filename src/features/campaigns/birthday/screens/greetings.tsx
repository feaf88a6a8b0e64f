import { useWindowDimensions } from 'react-native'
import { ListRow, ResultPage, Section, Text } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { GiftIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { CouponCode } from '../../shared/CouponCode'
import { campaignUrl, Film } from '../../shared/pictures'
import { useBirthdayProgram } from '../useBirthdayProgram'

function Celebration({ name, loop = true, share = 0.7 }: { name: string; loop?: boolean; share?: number }) {
  const { width, height } = useWindowDimensions()
  const side = Math.min(width * share, height * 0.3)
  return <Film url={campaignUrl(`birthdayProgram/Animations/${name}.json`)} loop={loop} width={side} height={side} />
}

export function BirthdayWelcomeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.welcome')
  const { fullName = '' } = useSession().sessionInfo
  const { birthday, record, birthdayProgramRequest, dontShowBirthdayProgramInSession } = useBirthdayProgram()
  // A link leads here without the home having asked.
  useOnOpen(() => record || birthdayProgramRequest())
  const decline = () => {
    dontShowBirthdayProgramInSession()
    navigation.goBack()
  }
  return (
    <ResultPage
      header={<PageHeader title={text('header')} onBack={false} />}
      picture={<Celebration name="bday-welcome" share={0.6} />}
      title={
        <>
          {text('main')}
          {'\n'}
          <Text variant="heading2">{`${fullName.split(' ')[0]?.toUpperCase()}!!`}</Text>
        </>
      }
      text={text('title')}
      action={{
        label: text('button'),
        loading: birthday.loading,
        onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_CANDLE_BLOW),
      }}
      secondary={{ label: text('buttonSecondary'), onPress: decline }}
    />
  )
}

export function GetCodeScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.getCode')
  const coupon = useAppSelector((state) => state.birthday.issueCoupon.response)
  const validityDate = getFormattedDate(coupon?.couponExpiryDate)
  return (
    <ResultPage
      header={<PageHeader title={text('header')} onBack={false} />}
      picture={<Celebration name="dunkin_donuts" loop={false} share={0.5} />}
      title={text('voucher.header')}
      text={text('voucher.title')}
      action={{
        label: text('button'),
        onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT),
      }}
    >
      <Section title={text('voucher.stepHeader')}>
        <Text>{text('voucher.steps.1')}</Text>
        <CouponCode code={coupon?.couponCode} />
        {!!validityDate && <Text>{text('voucher.steps.2', { validityDate })}</Text>}
        <Text variant="paragraph5" grey>
          {text('voucher.footer')}
        </Text>
      </Section>
    </ResultPage>
  )
}

export function OneSurpiseLeftScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.birthdayProgram.oneSurpiseLeft')
  const { isElite } = useBirthdayProgram()
  return (
    <ResultPage
      header={<PageHeader title={text(isElite ? 'headerElite' : 'headerNonElite')} onBack={false} />}
      picture={<Celebration name="parachute-gift" loop={false} />}
      title={text(isElite ? 'titleElite' : 'titleNonElite')}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_FINAL_SURPRISE) }}
    />
  )
}

export function BirthdayProgramLastScreen({ route }: ScreenProps<typeof ROUTE_OZA_BIRTHDAY_PROGRAM_LAST_SCREEN>) {
  const text = useTexts('codes.oza.birthdayProgram.finalScreen')
  const drawDate = getFormattedDate(useBirthdayProgram().record?.drawDate, DateFormat.DO_MM_YYYY)
  useBackKey(backToDashboard)
  return (
    <ResultPage
      picture={<Celebration name="success-dance" />}
      title={text('header')}
      text={drawDate && text('title', { drawDate })}
      action={{ label: text('button'), onPress: backToDashboard }}
    >
      <ListRow icon={<GiftIcon />} title={text('step.1')} text={route.params.gift} />
    </ResultPage>
  )
}

export function BirthdayProgramErrorScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN>) {
  const text = useTexts('codes.oza.birthdayProgram.error.genericError')
  const retry = () => {
    navigation.goBack()
    route.params.onPress?.()
  }
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={text('header')} onBack={false} />}
      title={text('title')}
      text={text('desc')}
      action={{ label: text('buttonLabel'), onPress: retry }}
      secondary={{ label: text('secondaryButtonLabel'), onPress: backToDashboard }}
    />
  )
}
