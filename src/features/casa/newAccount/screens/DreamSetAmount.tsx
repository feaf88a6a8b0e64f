import { useDispatch } from 'react-redux'
import { Page, Section } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { Pills } from '@/core/journey/Pills'
import { ReviewList } from '@/core/journey/ReviewList'
import { amountProblem } from '@/core/journey/amountRules'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { useSaved } from '../../shared/useSaved'
import { setDreamAmountData } from '../state'

const CURRENCY = 'AED'
const goalLimits = { currency: CURRENCY, decimals: 0 }
const MONTHS = [6, 12, 24, 36, 60]

export default function DreamSetAmount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen3')
  const dispatch = useDispatch()
  const { dreamValue } = useSaved((casa) => casa.casaOpenAccounts.saveWispSaverLanding)
  const [amount, setAmount] = useKept(dreamValue, 'amount', '')
  const [months, setMonths] = useKept(dreamValue, 'months', 12)
  const isValid = !amountProblem(amount, goalLimits)
  const monthlySaving = Math.ceil(Number(amount) / months)
  const goOn = () => {
    dispatch(setDreamAmountData({ goalAmount: Number(amount), months, monthlySaving }))
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_CHOOSE_ACCOUNT)
  }
  return (
    <Page
      title={text('heading')}
      progress={2 / 4}
      heading={text('title')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isValid }}
    >
      <AmountField
        {...goalLimits}
        label={text('goalAmount')}
        value={amount}
        onChangeText={setAmount}
        suggestions={[5000, 20_000, 50_000]}
      />
      <Section title={text('months')}>
        <Pills
          label={text('months')}
          options={MONTHS}
          textOf={String}
          isChosen={(one) => one === months}
          onChoose={setMonths}
        />
      </Section>
      {isValid && (
        <ReviewList
          rows={[
            { label: text('monthlySaving'), value: getCurrencyFormattedString(monthlySaving, CURRENCY), strong: true },
          ]}
        />
      )}
    </Page>
  )
}
