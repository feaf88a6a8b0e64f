import type { ScreenProps } from '@/core/navigation/screenProps'
import { RetrieveUsername } from '../components/RetrieveUsername'
import '../../registration/texts'

export default function RetrieveUsernameScreen({ navigation }: ScreenProps) {
  return <RetrieveUsername navigation={navigation} />
}
