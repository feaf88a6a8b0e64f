import { fireEvent, render, screen } from '@testing-library/react-native'
import { Modal, Text } from 'react-native'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { SlideUp, type SlideUpProps } from './SlideUp'

const open = (props: SlideUpProps, content = 'Content') => (
  <ThemeProvider theme={segmentThemes.CONV}>
    <SlideUp {...props}>
      <Text>{content}</Text>
    </SlideUp>
  </ThemeProvider>
)

test.each<[string, SlideUpProps, { tap: number; backKey: number }]>([
  ['an ordinary sheet', {}, { tap: 1, backKey: 1 }],
  ['a sheet that needs an answer', { dismissable: false }, { tap: 0, backKey: 0 }],
  ['a sheet with fields', { useViewInContent: true }, { tap: 0, backKey: 1 }],
])('%s: what closes it', (_case, props, closes) => {
  const onDismiss = jest.fn()
  const count = (act: () => void) => {
    onDismiss.mockClear()
    act()
    return onDismiss.mock.calls.length
  }
  render(open({ ...props, onDismiss }))
  expect({
    tap: count(() => fireEvent.press(screen.getByTestId('dismissSlideUpModal'))),
    backKey: count(() => screen.UNSAFE_getByType(Modal).props.onRequestClose?.()),
  }).toEqual(closes)
})

test('comes when it is called and goes when it is sent', () => {
  const { rerender } = render(open({ visible: false }))
  expect(screen.queryByText('Content')).toBeNull()
  rerender(open({ visible: true }))
  expect(screen.getByText('Content')).toBeTruthy()
  rerender(open({ visible: false }))
  expect(screen.queryByText('Content')).toBeNull()
})
