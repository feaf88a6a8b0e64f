import { useState } from 'react'
import { Page } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { amountProblem } from '@/core/journey/amountRules'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_REQUESTMONEY_DESC, ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { Film } from '@/features/campaigns/shared/pictures'
import { ChildResult } from '../components/ChildResult'
import { isNoteLongEnough, NoteField } from '../components/NoteField'
import { showChildError } from '../errors'
import { FLIGH_HIGH_SUCCESS_ANIMATION_URL, SEND_MONEY_ANIMATION_URL, SEND_MONEY_ERROR_ANIMATION_URL } from '../pictures'
import { pimChildRequestMoney } from '../state'
import { useChildText } from '../useChildText'

const limits = { currency: 'AED', min: 1, max: 5000 }

export function PimChildRequestMoneyAmountScreen({ navigation }: ScreenProps) {
  const text = useChildText('requestMoney.enterMoney')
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

export function PimChildRequestMoneyDescriptionScreen({ route }: ScreenProps<typeof ROUTE_PIMCHILD_REQUESTMONEY_DESC>) {
  const text = useChildText('requestMoney.enterDesc')
  const money = route.params.selectedAmount
  const [description, setDescription] = useState('')
  const { send, waiting } = useOrder(pimChildRequestMoney, {
    onSuccess: () => finishJourney(ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS),
    onError: () => showChildError('REQUEST_MONEY_ERROR'),
    lost: { subHeading: text('lost') },
  })
  return (
    <Page
      title={text('title')}
      heading={text('heading', { amount: aed(money) })}
      action={{
        label: text('bottomCta'),
        onPress: () => send({ money, description: description.trim() }),
        disabled: !isNoteLongEnough(description),
        loading: waiting,
      }}
    >
      <NoteField
        label={text('label')}
        value={description}
        onChangeText={setDescription}
        tooShort={text('descError')}
        tipOf={(left) => `${text('charsLeft')} ${left}`}
      />
    </Page>
  )
}

export function PimChildRequestMoneySuccessScreen() {
  const text = useChildText('requestMoney.success')
  return (
    <ChildResult
      animationUrl={FLIGH_HIGH_SUCCESS_ANIMATION_URL}
      title={text('heading')}
      text={text('subHeading')}
      homeLabel={text('primaryButton')}
    />
  )
}
