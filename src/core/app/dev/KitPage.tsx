import { Text, View } from 'react-native'
import { Spacer } from '@/core/components/spacing/Spacer'

export default function KitPage() {
  return (
    <View style={{ padding: 20 }}>
      <Text>Kit</Text>
      <Spacer />
    </View>
  )
}
