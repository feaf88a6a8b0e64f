import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Page, Text } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { Confetti } from '@/core/components/motion/Confetti'
import { spacing } from '@/core/components/spacing/Spacer'
import type { KeyIn, TextKey } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { useOutcome } from '@/core/navigation/leaving'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_FOOTBALL_FEVER_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFormattedDate, inDays } from '@/core/utils/dates'
import { CouponCode } from '../../shared/CouponCode'
import { TermsLine } from '../../shared/TermsLine'
import { Drawing } from '../../shared/pictures'
import { footballFeverConstants, pimFootballFeverConstants } from '../constants'
import { useFootballPictures } from '../pictures'
import type { Prize } from '../routes'
import { useFootBallbackTranslation } from '../useFootBallConfiguration'

export default function FootballFeverSuccessScreen({
  route: { params },
}: ScreenProps<typeof ROUTE_FOOTBALL_FEVER_SUCCESS>) {
  const text = useFootBallbackTranslation()
  const { giftOf } = useFootballPictures()
  const { height } = useWindowDimensions()
  useBackKey(backToDashboard)
  useOutcome()
  return (
    <Page
      title={text('footballFever.success.header')}
      onBack={false}
      onExit={false}
      action={{ label: text('footballFever.success.cta'), onPress: backToDashboard }}
    >
      <View style={styles.prize}>
        <View>
          <Drawing uri={giftOf(params.cashbackType ?? '')} height={height / 5} />
          {params.goal !== false && <Confetti />}
        </View>
        {params.isOzaPim ? <PimVoucher {...params} /> : <Voucher {...params} />}
      </View>
    </Page>
  )
}

const validUntil = (validityDays = 10) => getFormattedDate(inDays(validityDays))

const Title = ({ children }: { children: string }) => (
  <Text role="heading" variant="heading4" align="center">
    {children}
  </Text>
)
const Line = ({ children, strong }: { children: string; strong?: boolean }) => (
  <Text variant={strong ? 'subtitle1' : 'paragraph4'} grey={!strong} heighted align="center">
    {children}
  </Text>
)

function Voucher({ goal = true, couponCode, cashbackType = '', amount, validityDays }: Prize) {
  const text = useTexts('codes.oza.footballFever')
  const { FOOTBALL_FEVER_VOUCHER_TYPES: types, getVoucherTnc } = footballFeverConstants
  return (
    <>
      <Title>{text(goal ? 'success.goal' : 'success.noGoal')}</Title>
      {cashbackType in types && (
        <Line strong>{text(`success.prize.${cashbackType as keyof typeof types}`, { amount })}</Line>
      )}
      {cashbackType === types.CASHBACK ? (
        <Line>{text('success.credited')}</Line>
      ) : (
        <>
          <CouponCode code={couponCode} />
          <Line>{text('success.validity', { date: validUntil(validityDays) })}</Line>
        </>
      )}
      <TermsLine
        align="center"
        before={text('success.terms')}
        link={text('landing.tnc.part2')}
        url={getVoucherTnc(cashbackType)}
      />
    </>
  )
}

function PimVoucher({ goal = true, couponCode, cashbackType = '', amount, validityDays }: Prize) {
  const translate = useFootBallbackTranslation()
  const { FOOTBALL_FEVER_VOUCHER_TYPES: types, getVoucherTnc } = pimFootballFeverConstants
  if (!(cashbackType in types)) return null
  const isShopping = cashbackType === types.AMAZON
  const [scored, missed] = isShopping
    ? (['footballFever.success.voucher.amazon.goal', 'footballFever.success.voucher.amazon.noGoal'] as const)
    : (['footballFever.success.voucher.burgerKing.goal', 'footballFever.success.voucher.burgerKing.noGoal'] as const)
  const text = (key: KeyIn<typeof scored>, values = {}) =>
    translate(`${goal ? scored : missed}.${key}` as TextKey, values)
  const url = getVoucherTnc(cashbackType)
  return (
    <>
      <Title>{text('title')}</Title>
      {isShopping ? (
        <>
          <Line strong>{text('amazon', { amount })}</Line>
          <Line>{text('message.part1')}</Line>
          <CouponCode code={couponCode} />
          <Line>{text('message.part2')}</Line>
        </>
      ) : (
        <>
          <TermsLine
            align="center"
            variant="paragraph3"
            before={text('message.part1.part1')}
            link={text('message.part1.part2')}
            after={text('message.part1.part3')}
            url={url}
          />
          <Line>{text('message.part2')}</Line>
          <Line>{text('message.part3')}</Line>
          <CouponCode code={couponCode} />
          <Line>{text('message.part4', { date: validUntil(validityDays) })}</Line>
          <Line>{text('sms')}</Line>
        </>
      )}
      <TermsLine align="center" before={text('info.part1')} link={text('info.part2')} url={url} />
    </>
  )
}

const styles = StyleSheet.create({ prize: { flexGrow: 1, justifyContent: 'center', gap: spacing.md } })
