import { act, fireEvent, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import WebPage from './WebPage'

const url = 'https://partner.example/start'
const show = (props: Partial<ComponentProps<typeof WebPage>>) =>
  renderScreen(() => <WebPage url={url} title="Partner" {...props} />)
const view = () => screen.getByTestId('WebView')

test.each([
  ['https://PARTNER.example:443/next?a=1', true],
  ['https://partner.example.evil.example/', false],
  ['https://partner.example@evil.example/', false],
  ['https://partner.example:8443/', false],
  ['http://partner.example/', false],
  ['javascript:alert(1)', false],
])('%s may be opened, and may send messages: %s', (address, allowed) => {
  const onMessage = jest.fn()
  show({ onMessage })
  for (const isTopFrame of [true, false])
    expect(view().props.onShouldStartLoadWithRequest({ url: address, isTopFrame })).toBe(allowed)
  fireEvent(view(), 'message', { nativeEvent: { url: address, data: '3' } })
  expect(onMessage.mock.calls).toEqual(allowed ? [['3']] : [])
})

test('a form is posted with its values encoded', () => {
  show({ form: { SAMLResponse: 'a+b&c="' } })
  expect(view().props.source).toMatchObject({ uri: url, method: 'POST', body: 'SAMLResponse=a%2Bb%26c%3D%22' })
})

test('an address outside the allowed origins is not loaded', () => {
  const onError = jest.fn()
  show({ origins: ['https://bank.example'], onError })
  expect(screen.queryByTestId('WebView')).toBeNull()
  expect(onError).toHaveBeenCalledTimes(1)
})

test('only a video call may ask for the camera, the microphone and the location', () => {
  show({})
  expect(view().props).toMatchObject({ allowsProtectedMedia: false, mediaCapturePermissionGrantType: 'deny' })
  show({ isVideoCall: true })
  expect(view().props).toMatchObject({ allowsProtectedMedia: true, mediaCapturePermissionGrantType: 'prompt' })
})

test('a dropped request is repeated, but not forever', () => {
  const onError = jest.fn()
  show({ onError })
  const drop = () => act(() => view().props.onError({ nativeEvent: { description: 'net::ERR_FAILED' } }))
  drop()
  act(() => view().props.onRenderProcessGone())
  expect(onError).not.toHaveBeenCalled()
  drop()
  expect(onError).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByText('Try again'))
  expect(view()).toBeTruthy()
})
