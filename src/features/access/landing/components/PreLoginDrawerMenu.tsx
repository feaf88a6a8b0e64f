import type { DrawerContentComponentProps } from '@react-navigation/drawer'

export const PreLoginDrawerMenu = (_props: DrawerContentComponentProps) => null
