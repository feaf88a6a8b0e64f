import type { ScreenProps } from '@/core/navigation/screenProps'
import { RetrieveUsername } from '../components/RetrieveUsername'

export default function RetrieveUsernameScreen({ navigation }: ScreenProps) {
  return <RetrieveUsername navigation={navigation} />
}
