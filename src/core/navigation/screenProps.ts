import type { NavigationProp, ParamListBase } from '@react-navigation/native'

/** The way from one screen to the others. */
export type Navigation = NavigationProp<ParamListBase>

/** For what only opens screens. */
export type Navigate = { navigate(name: string, params?: object): void }

/** What a navigator hands to its screens; `Params` are what the screen's route is opened with. */
export type ScreenProps<Params = object> = { navigation: Navigation; route: { params?: Params } }
