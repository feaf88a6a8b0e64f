import type { ComponentType } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BasketIcon,
  BriefcaseIcon,
  CalendarIcon,
  CarIcon,
  CashIcon,
  DocumentIcon,
  GiftIcon,
  GlobeIcon,
  PlaneIcon,
  ShieldIcon,
  SmartphoneIcon,
  StarIcon,
} from '@/core/components/icons/drawings'

const icons: Record<string, ComponentType<DrawingProps> | undefined> = {
  cash: CashIcon,
  travel: PlaneIcon,
  gift: GiftIcon,
  shopping: BasketIcon,
  shield: ShieldIcon,
  car: CarIcon,
  globe: GlobeIcon,
  calendar: CalendarIcon,
  document: DocumentIcon,
  phone: SmartphoneIcon,
  work: BriefcaseIcon,
}

/** Maps an icon name from the content system to a drawing. */
export function getIcon(name = '') {
  const Drawing = icons[name] ?? StarIcon
  return <Drawing />
}
