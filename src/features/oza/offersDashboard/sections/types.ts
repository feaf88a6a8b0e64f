import type { Navigation } from '@/core/navigation/screenProps'

export type SectionProps = { navigation: Navigation }
