import { fireEvent, screen } from '@testing-library/react-native'
import { CMSApi } from '@/core/network/cms/cmsApi'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { TermsAndConditions } from './TermsAndConditions'

const get = jest.spyOn(CMSApi, 'get')

test.each([
  ['Read this.', 'Read this.', 0],
  ['', 'Error fetching Terms & Conditions', 1],
])('the terms "%s" are shown above a button, which appears with them', async (value, shown, errors) => {
  get.mockResolvedValue([{ item: { content: { value } } }])
  const [onError, goOn] = [jest.fn(), jest.fn()]
  renderScreen(() => <TermsAndConditions tncType="m2m" buttonText="Go on" buttonCallback={goOn} onError={onError} />)
  expect(screen.queryByText('Go on')).toBeNull()
  await screen.findByText(shown)
  fireEvent.press(screen.getByText('Go on'))
  expect([goOn.mock.calls.length, onError.mock.calls.length]).toEqual([1, errors])
})
