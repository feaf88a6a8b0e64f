import { ListRow, Page } from '@/core/components'
import { CashIcon, CheckIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_BOOK_A_DEAL_REVIEW, type ROUTE_CARD_CASH_WTHDRAWAL_STEPS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function CashWithdrawalSteps({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CASH_WTHDRAWAL_STEPS>) {
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  return (
    <Page
      title={text('screenTitle')}
      progress={0.25}
      heading={text('cashwithdrawalSteps.stepsTitle')}
      action={{
        label: text('cashwithdrawalSteps.continueCTAButton'),
        onPress: () => navigation.navigate(ROUTE_CARD_BOOK_A_DEAL_REVIEW, route.params),
      }}
    >
      {[CheckIcon, PhoneIcon, CashIcon].map((Drawing, at) => (
        <ListRow
          key={at}
          icon={<Drawing />}
          title={text(`cashwithdrawalSteps.step${at + 1}Info`)}
          text={text(`cashwithdrawalSteps.step${at + 1}Detail`)}
        />
      ))}
    </Page>
  )
}
