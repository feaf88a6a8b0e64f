import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { Page, rules, TextField, useForm } from '@/core/components'
import { CUSTOMER, useKept } from './answers'
import { wayOutOf } from './leaving'
import { goBackToPreviousRoute, navigate, openState } from './navigationService'
import { ROUTE_DASHBOARD } from './routeNames'
import { registerJourneys, journey, screen as declare } from './screens'

const go = navigate as (name: string) => void

const Cover = () => <Page title="Cover" action={{ label: 'To the home', onPress: () => go('Address') }} />

function Address() {
  const [isOwner, setIsOwner] = useKept(CUSTOMER, 'isOwner', false)
  // The page itself changes what its answers are about.
  const form = useForm(
    { street: 'Main', town: '' },
    { town: rules.minLength(3, 'Too short') },
    { keeps: isOwner ? 'of an owner' : 'of a tenant' },
  )
  return (
    <Page
      title={isOwner ? 'Owner' : 'Tenant'}
      action={{ label: 'Further', onPress: () => go('Last') }}
      secondary={{ label: 'I own it', onPress: () => setIsOwner(true) }}
    >
      <TextField label="Street" {...form.text('street')} />
      <TextField label="Town" {...form.text('town')} />
    </Page>
  )
}

const back = () => act(() => goBackToPreviousRoute())

test('a journey restores the input of its later steps after Back, and starts empty', () => {
  renderScreen(Cover, { routes: [ROUTE_DASHBOARD, 'Last'], screens: { Address } })
  registerJourneys([journey('always', undefined, { Tested: declare(), Address: declare(), Last: declare() })])
  fireEvent.press(screen.getByText('To the home'))
  fireEvent.changeText(screen.getByLabelText('Town'), 'Al')
  fireEvent.press(screen.getByText('I own it'))
  back()
  // A tapped message would close the steps, so the customer must be asked.
  expect(wayOutOf(openState()!.routes)).toEqual({})
  fireEvent.press(screen.getByText('To the home'))
  expect(screen.getByDisplayValue('Al')).toBeTruthy()
  expect(screen.getByDisplayValue('Main')).toBeTruthy()
  expect(screen.getByText('Owner')).toBeTruthy()
  expect(screen.getByText('Too short')).toBeTruthy()

  back()
  back()
  act(() => go('Tested'))
  fireEvent.press(screen.getByText('To the home'))
  expect(screen.queryByDisplayValue('Al')).toBeNull()
  expect(screen.getByText('Tenant')).toBeTruthy()
})

let payee: string | undefined
function Amount() {
  const [amount, setAmount] = useKept(payee, 'amount', 0)
  const [source, setSource] = useKept(CUSTOMER, 'source', 'Current')
  const type = () => {
    setAmount(500)
    setSource('Savings')
  }
  return <Page title={`${payee}: ${amount} from ${source}`} action={{ label: 'Type', onPress: type }} />
}
function Twice() {
  useKept(CUSTOMER, 'source')
  useKept(CUSTOMER, 'source')
  return null
}

test('answers are stored for each payee, and two answers of a step can’t share a key', () => {
  renderScreen(Cover, { routes: [ROUTE_DASHBOARD], screens: { Address: Amount, Twice } })
  registerJourneys([journey('always', undefined, { Tested: declare(), Address: declare(), Twice: declare() })])
  const open = (name: string) => {
    payee = name
    fireEvent.press(screen.getByText('To the home'))
  }
  open('Ali')
  fireEvent.press(screen.getByText('Type'))
  back()
  open('Omar')
  expect(screen.getByText('Omar: 0 from Savings')).toBeTruthy()
  back()
  open('Ali')
  expect(screen.getByText('Ali: 500 from Savings')).toBeTruthy()
  expect(() => act(() => go('Twice'))).toThrow('Two answers')
})
