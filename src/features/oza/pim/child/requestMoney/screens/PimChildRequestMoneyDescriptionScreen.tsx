import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_REQUESTMONEY_DESC, ROUTE_PIMCHILD_REQUESTMONEY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { aed } from '@/core/utils/amounts'
import { isNoteLongEnough, NoteField } from '../../components/NoteField'
import { showChildError } from '../../errors'
import { pimChildRequestMoney } from '../../state'

export default function PimChildRequestMoneyDescriptionScreen({
  route,
}: ScreenProps<typeof ROUTE_PIMCHILD_REQUESTMONEY_DESC>) {
  const text = useTexts('codes.oza.pim.child.requestMoney.enterDesc')
  const money = route.params.selectedAmount
  const [description, setDescription] = useKept(CUSTOMER, 'description', '')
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
