import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { Layout } from '@/core/components'
import { RetrieveUsername } from '../components/RetrieveUsername'
import '../../registration/texts'

export default function RetrieveUsernameScreen({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  return (
    <Layout.Base>
      <RetrieveUsername navigation={navigation} />
    </Layout.Base>
  )
}
