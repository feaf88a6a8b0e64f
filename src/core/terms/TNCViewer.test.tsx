import { act, screen } from '@testing-library/react-native'
import { ROUTE_TnC } from '@/core/navigation/routeNames'
import { CMSApi } from '@/core/network/cms/cmsApi'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { TNCViewer } from './TNCViewer'

const get = jest.spyOn(CMSApi, 'get')
const terms = (value: string) => ({ item: { version: 3, content: { value } } })

test('terms are refetched on every focus, with the first of each placeholder replaced', async () => {
  get.mockResolvedValue([terms('Dear ${{name}}, **read** this, ${{name}}.')])
  const onSuccess = jest.fn()
  renderScreen(() => <TNCViewer tncType="cards" placeholderData={{ name: '$& Sara' }} onSuccess={onSuccess} />, {
    routes: [ROUTE_TnC],
  })
  await screen.findByText('Dear $& Sara, read this, ${{name}}.')
  expect(onSuccess).toHaveBeenCalledWith('3')
  act(() => navigate(ROUTE_TnC))
  await act(async () => goBackToPreviousRoute())
  expect(onSuccess).toHaveBeenCalledTimes(2)
})

test('terms that can’t be fetched show an error', async () => {
  get.mockResolvedValue([terms('')])
  const onError = jest.fn()
  renderScreen(() => <TNCViewer tncType="cards" onError={onError} />)
  await screen.findByText('Error fetching Terms & Conditions')
  expect(onError).toHaveBeenCalledTimes(1)
})
