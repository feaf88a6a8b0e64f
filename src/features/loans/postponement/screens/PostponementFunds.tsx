import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ResultPage, Section, ThemedTag } from '@/core/components'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { openMoneyTransfer, useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_LOANS_POSTPONEMENT_FUNDS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { clearPersonalLoanJourney } from '../../shared/state'
import { useBackToLoan } from '../components/DueDate'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function PostponementFunds({ route }: ScreenProps<typeof ROUTE_LOANS_POSTPONEMENT_FUNDS>) {
  const { answer } = route.params
  const dispatch = useDispatch()
  const lt = useLoanTranslation()
  const back = useBackToLoan()
  const maySend = useMaySendMoney()
  const transfer = () => {
    dispatch(clearPersonalLoanJourney())
    openMoneyTransfer(finishJourney)
  }
  return (
    <ResultPage
      variant="error"
      title={lt('postPonement.verification.declineInsufficientTitle')}
      text={lt('postPonement.verification.declineInsufficientSubtitle')}
      secondary={maySend ? back : undefined}
      action={maySend ? { label: lt('actions.transferFunds'), onPress: transfer } : back}
    >
      <ReviewList
        rows={[
          {
            label: `${lt('postPonement.apply.fee1')} ${lt('postPonement.apply.fee2')}`,
            value: aed(answer.applicationFees),
            strong: true,
          },
        ]}
      />
      <Section title={lt('postPonement.verification.repayAccount')} gap="xs">
        <AccountSlab
          itemTitle={lt('postPonement.apply.currentAccount')}
          accountNumber={answer.primaryAccount}
          balance={answer.balance}
          currency="AED"
        />
        <View style={styles.tag}>
          <ThemedTag themeVariant="semantic.error">{lt('postPonement.apply.insufficientFunds')}</ThemedTag>
        </View>
      </Section>
    </ResultPage>
  )
}

const styles = StyleSheet.create({ tag: { alignSelf: 'flex-start' } })
