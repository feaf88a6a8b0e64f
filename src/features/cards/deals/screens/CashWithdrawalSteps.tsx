import { ListRow, Page } from '@/core/components'
import { CashIcon, CheckIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { ROUTE_CARD_BOOK_A_DEAL_REVIEW, type ROUTE_CARD_CASH_WTHDRAWAL_STEPS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCardTexts } from '../../shared/hooks'
import '../texts'

const section = 'creditCards.maintainence.bookDeal'

export default function CashWithdrawalSteps({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CASH_WTHDRAWAL_STEPS>) {
  const text = useCardTexts(section)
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
