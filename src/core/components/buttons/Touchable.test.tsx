import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Touchable } from './Touchable'

const Stack = createStackNavigator()
const Receipt = () => null

test('a page can’t be pressed again while the next one moves in', () => {
  const pay = jest.fn()
  const Review = ({ navigation }: { navigation: { replace(name: string): void } }) => {
    const press = () => {
      pay()
      navigation.replace('Receipt')
    }
    return <Touchable aria-label="Pay" onPress={press} />
  }
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Review" component={Review as never} />
        <Stack.Screen name="Receipt" component={Receipt} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const button = screen.getByLabelText('Pay')
  fireEvent.press(button)
  fireEvent.press(button)
  expect(pay).toHaveBeenCalledTimes(1)
})
