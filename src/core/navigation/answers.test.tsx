import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { Page, rules, TextField, useForm } from '@/core/components'
import { useKept } from './answers'
import { wayOutOf } from './leaving'
import { goBackToPreviousRoute, navigate, openState } from './navigationService'
import { ROUTE_DASHBOARD } from './routeNames'
import { joinJourneys, journey, screen as declare } from './screens'

const go = navigate as (name: string) => void

const Cover = () => <Page title="Cover" action={{ label: 'To the home', onPress: () => go('Address') }} />

function Address() {
  const [isOwner, setIsOwner] = useKept('isOwner', false)
  // What the answers are about changes on the page itself.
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

test('a journey keeps what was answered on its later steps, and begins empty', () => {
  renderScreen(Cover, { routes: [ROUTE_DASHBOARD, 'Last'], screens: { Address } })
  joinJourneys([journey('always', undefined, { Tested: declare(), Address: declare(), Last: declare() })])
  fireEvent.press(screen.getByText('To the home'))
  fireEvent.changeText(screen.getByLabelText('Town'), 'Al')
  fireEvent.press(screen.getByText('I own it'))
  back()
  // A tapped message would take them away.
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
