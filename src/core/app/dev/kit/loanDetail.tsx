import { View } from 'react-native'
import LoanDetailScreen from '@/features/products/loans/screens/LoanDetailScreen'

/** The loan page that no journey opens yet. */
export default function LoanDetailSection() {
  return (
    <View style={{ height: 700, marginHorizontal: -24 }}>
      <LoanDetailScreen />
    </View>
  )
}
