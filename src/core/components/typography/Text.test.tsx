import { screen } from '@testing-library/react-native'
import { Platform, type TextStyle } from 'react-native'
import { changeLanguage } from '@/core/i18n/texts'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { Text } from './Text'

afterEach(async () => {
  jest.restoreAllMocks()
  await changeLanguage('en')
})

test.each<[TextStyle, number]>([
  [{}, 0],
  [{ paddingVertical: 16 }, 16],
  [{ margin: 8, marginBottom: 5 }, 5],
  [{ padding: 4, marginVertical: 8 }, 12],
])('room for Arabic dots on an iPhone leaves the space below a text with %j at %i', async (style, space) => {
  await changeLanguage('ar')
  renderScreen(() => <Text style={style}>بطاقة</Text>)
  const { paddingBottom, marginBottom } = Object.assign({}, ...[screen.getByText('بطاقة').props.style].flat(9))
  expect(paddingBottom).toBeGreaterThan(Number(style.paddingVertical ?? style.padding ?? 0))
  expect(paddingBottom + marginBottom).toBe(space)
})

test.each([
  ['ar', 'AED 50 من AED 100', '\u200f'],
  ['ar', 'تم دفع AED 50', ''],
  ['ar', 'sara.99@example.com', ''],
  ['en', 'AED 50 of AED 100', ''],
  ['en', 'بنك Bank', '\u200e'],
] as const)('on Android (%s), "%s" runs in the direction of the language', async (language, text, mark) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  await changeLanguage(language)
  renderScreen(() => <Text testID="text">{text}</Text>)
  expect(screen.getByTestId('text')).toHaveTextContent(new RegExp(`^${mark}[^\u200e\u200f]+$`))
})
