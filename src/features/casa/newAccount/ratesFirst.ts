import { CalendarIcon, ChartIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { Benefit } from './components/ProductLanding'

export const ratesFirst: Benefit[] = [
  [ChartIcon, 'benefit1', { desc: 'benefit1Desc' }],
  [CalendarIcon, 'benefit2'],
  [WalletIcon, 'benefit3'],
]
