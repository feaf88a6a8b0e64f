import { fireEvent, screen } from '@testing-library/react-native'
import { ActionKeys } from '@/core/session/actionKeys'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { queryBroker, setIpoSelectedData } from '../state'
import IpoNinScreen from './IpoNinScreen'
import IpoNoNinScreen from './IpoNoNinScreen'

const broker = (brokerName: string, brokerCode?: string) => ({
  brokerName,
  brokerCode,
  brokerAccountNumber: brokerName,
  displayName: brokerName,
})

const identify = async (...brokersDetail: ReturnType<typeof broker>[]) => {
  const given = [setIpoSelectedData({ isLeverage: true, nin: '1234567890' })]
  const { happens } = renderScreen(IpoNinScreen, { given })
  await happens(queryBroker.success({ firstName: 'Ibtisam', brokersDetail }))
}

test('a broker without a code can hold financed shares', async () => {
  await identify(broker('Velmora Securities'), broker('Marsa', 'MRSB'))
  expect(screen.getByText('Velmora Securities')).toBeTruthy()
  expect(screen.queryByText('Marsa')).toBeNull()
})

test('without a suitable broker the customer can continue without leverage', async () => {
  await identify(broker('Marsa', 'MRSB'))
  expect(screen.getByText('Continue')).toBeDisabled()
  fireEvent.press(screen.getByText('Subscribe without leverage'))
  expect(screen.getByText('Marsa')).toBeTruthy()
})

test('customers who pay themselves read nothing about leverage, and are offered an account only if they may open one', () => {
  const given = [
    selectSession({ restrictedActions: [ActionKeys.LOCAL_EQUITIES] }),
    setIpoSelectedData({ isLeverage: false }),
  ]
  renderScreen(IpoNoNinScreen, { given })
  expect(screen.queryByText(/leverage/)).toBeNull()
  expect(screen.queryByText(/^Open/)).toBeNull()
  expect(screen.getByText('I have an investor number')).toBeTruthy()
})
