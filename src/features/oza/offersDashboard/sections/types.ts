import type { NavigationProp, ParamListBase } from '@react-navigation/native'

export type SectionProps = { navigation: NavigationProp<ParamListBase> }
