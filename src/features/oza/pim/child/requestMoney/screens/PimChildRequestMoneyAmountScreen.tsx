import { useState } from 'react'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { ROUTE_PIMCHILD_REQUESTMONEY_DESC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { Film } from '@/features/campaigns/shared/pictures'
import { SEND_MONEY_ANIMATION_URL, SEND_MONEY_ERROR_ANIMATION_URL } from '../../pictures'

const limits = { currency: 'AED', min: 1, max: 5000 }

export default function PimChildRequestMoneyAmountScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.pim.child.requestMoney.enterMoney')
  const [amount, setAmount] = useState('')
  const problem = amountProblem(amount, limits)
  const film = problem === 'max' ? SEND_MONEY_ERROR_ANIMATION_URL : SEND_MONEY_ANIMATION_URL
  const next = () => navigation.navigate(ROUTE_PIMCHILD_REQUESTMONEY_DESC, { selectedAmount: String(Number(amount)) })
  return (
    <Page
      title={text('title')}
      picture={<Film key={film} url={film} width={112} height={112} />}
      heading={text('heading')}
      action={{ label: text('bottomCta'), onPress: next, disabled: !!problem }}
    >
      <AmountField
        {...limits}
        label={text('inputLabel')}
        tip={text('maxAmount', { amount: aed(limits.max) })}
        value={amount}
        onChangeText={setAmount}
        suggestions={[35, 50, 100]}
      />
    </Page>
  )
}
