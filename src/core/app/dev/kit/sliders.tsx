/*
 * Shows a slider alone, a slider tied to a text field, and a field that can't be edited. Each of
 * the first two keeps its value in state here.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { AmountSliderInput } from '@/core/components/sliders/AmountSliderInput'
import { NativeSlider } from '@/core/components/sliders/NativeSlider'

export default function SlidersSection() {
  const [amount, setAmount] = useState(250_000)
  // Slider and field share this number. Typed text is converted on the way in and the number is
  // turned back into text for display.
  const [years, setYears] = useState(4)
  return (
    <View style={{ gap: 32 }}>
      <NativeSlider
        accessibilityLabel="Amount"
        value={amount}
        onValueChange={(_, value) => setAmount(value)}
        lables={['5,000', '500,000', '1,000,000']}
      />
      <AmountSliderInput
        label="Term"
        textFieldRight="Years"
        textValue={String(years)}
        onChangeText={(text) => setYears(Number(text))}
        sliderValue={years}
        onValueChange={setYears}
        displayLables
        minValueLabel="0 years"
        maxValueLabel="10 years"
      />
      <AmountSliderInput label="Term" textFieldRight="Years" textValue="4" editable={false} />
    </View>
  )
}
