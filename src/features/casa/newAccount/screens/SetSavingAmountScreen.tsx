import { AmountSliderInput, Page } from '@/core/components'
import { useWholeNumber } from '@/core/components/forms/useWholeNumber'
import { useTexts } from '@/core/i18n/useTexts'
import { amountProblem, validAmount } from '@/core/journey/amountRules'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useConsents } from '../../shared/consents'
import { RenderTAndC } from '../../shared/termsLinks'
import { brioLimits } from '../brioLimits'

const STEP = 1000

export default function SetSavingAmountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.brioSaverAccount.screen2')
  const [amount, setAmount] = useKept(CUSTOMER, 'amount', brioLimits.min)
  const [typed, type] = useWholeNumber(amount, setAmount)
  const { account, isLow, chooser } = useAccountChoice({ dealCurrency: brioLimits.currency, needs: amount })
  const { isGiven, boxes } = useConsents({ terms: RenderTAndC, keyFacts: 'KEY_FACTS_BRIO_SAVER_URL' })
  const keepWithin = (value: number) => setAmount(Math.min(brioLimits.max, Math.max(brioLimits.min, value)))
  const goOn = () =>
    account &&
    navigation.navigate(ROUTE_CASA_PRODUCTS_SUBMIT_BRIO_SAVER_AMOUNT, {
      selectedAmount: amount,
      sugegstedAccountNo: account.accountNo,
    })
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      action={{
        label: text('buttonLabel'),
        onPress: goOn,
        disabled: !isGiven || !account || isLow || Boolean(amountProblem(String(amount), brioLimits)),
      }}
    >
      <AmountSliderInput
        label={text('amount')}
        textValue={typed}
        textFieldRight={text('aed')}
        maxLength={6}
        error={amount > brioLimits.max && validAmount(brioLimits)(String(amount))}
        onChangeText={type}
        onBlur={() => keepWithin(amount)}
        sliderValue={amount}
        // Starts at 0 to get steps of whole thousands. `keepWithin` raises 0 to the minimum.
        minValue={0}
        maxValue={brioLimits.max}
        stepValue={STEP}
        onValueChange={keepWithin}
        displayLables
        minValueLabel={text('minValueLabel')}
        maxValueLabel={text('maxValueLabel')}
      />
      <AccountSelectWithModal {...chooser} headingText={text('transferringFrom')} />
      {boxes}
    </Page>
  )
}
