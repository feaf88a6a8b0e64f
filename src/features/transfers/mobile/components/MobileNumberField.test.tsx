import { fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { MobileNumberField } from './MobileNumberField'

test.each([
  ['+971 50 765 4321', '507654321'],
  ['9', ''],
  ['0', ''],
  ['04 123 4567', ''],
  ['+91 98765 43210', ''],
])('%s over a selected number leaves "%s", never the old number', (text, shown) => {
  renderScreen(function Tested() {
    const [value, setValue] = useState('501234560')
    return <MobileNumberField label="Number" value={value} onChangeText={setValue} />
  })
  const field = screen.getByLabelText('Number')
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: 0, end: 9 } } })
  fireEvent.changeText(field, text)
  expect(field.props.value).toBe(shown)
})
