import { fireEvent, screen } from '@testing-library/react-native'
import { Page } from '@/core/components/layouts/Page'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { AppHeader } from './AppHeader'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('closing asks for confirmation, and leaves only after it', () => {
  const leave = jest.fn()
  renderScreen(() => <AppHeader headerText="Send money" onExitConfirm={leave} closeConfirmTitle="Stop here?" />)
  press('Close')
  expect(screen.getByText('Stop here?')).toBeOnTheScreen()
  press('Stay and continue')
  expect(leave).not.toHaveBeenCalled()
  press('Close')
  press('Leave')
  expect(leave).toHaveBeenCalledTimes(1)
})

test('a page without the back arrow can be closed', () => {
  renderScreen(() => <Page heading="Choose a password" onBack={false} />, { routes: [ROUTE_DASHBOARD] })
  press('Close')
  press('Leave')
  expect(screen.getByText(ROUTE_DASHBOARD)).toBeOnTheScreen()
})

test('handlers replace the default of the controls', () => {
  const handlers = { handleLeft: jest.fn(), handleRight: jest.fn() }
  renderScreen(() => <AppHeader {...handlers} />)
  press('Back')
  expect(handlers.handleLeft).toHaveBeenCalledTimes(1)
  press('Close')
  expect(handlers.handleRight).toHaveBeenCalledTimes(1)
})
