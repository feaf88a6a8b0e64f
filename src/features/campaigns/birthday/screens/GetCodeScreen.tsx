import { ResultPage, Section, Text } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import {
  type ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getFormattedDate } from '@/core/utils/dates'
import { CouponCode } from '../../shared/CouponCode'
import { Celebration } from '../components/Celebration'

export default function GetCodeScreen({ navigation, route }: ScreenProps<typeof ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE>) {
  const text = useTexts('codes.oza.birthdayProgram.getCode')
  const { coupon } = route.params
  const validityDate = getFormattedDate(coupon.couponExpiryDate)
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
        <CouponCode code={coupon.couponCode} />
        {!!validityDate && <Text>{text('voucher.steps.2', { validityDate })}</Text>}
        <Text variant="paragraph5" grey>
          {text('voucher.footer')}
        </Text>
      </Section>
    </ResultPage>
  )
}
