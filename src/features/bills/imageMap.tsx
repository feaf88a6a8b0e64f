import type { ComponentType } from 'react'
import { BankLogoChip, Icon } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BoltIcon,
  CardIcon,
  DropletIcon,
  GraduationIcon,
  HandHeartIcon,
  HeartIcon,
  HomeIcon,
  LightbulbIcon,
  RoadIcon,
  SignalIcon,
  SmartphoneIcon,
  WalletIcon,
  WheatIcon,
} from '@/core/components/icons/drawings'

const marks: [keys: string[], Drawing: ComponentType<DrawingProps>, colour: string][] = [
  [['Etisalat', 'ETAS', 'ETEV', 'ETMP', 'ETWR', 'ETYR'], SignalIcon, '#3f6f21'],
  [['Du', 'DUMP', 'DUPG', 'du-postpaid-landline'], SmartphoneIcon, '#6a3aa5'],
  [['Salik', 'SALIK'], RoadIcon, '#4a5563'],
  [['DEWA'], BoltIcon, '#0b7a5a'],
  [['SEWA'], DropletIcon, '#1565a8'],
  [['FEWA'], LightbulbIcon, '#9a6200'],
  [['AADC', 'ADC', 'AADC/ADDC'], BoltIcon, '#a13a2a'],
  [['ADDC'], DropletIcon, '#a13a2a'],
  [['Noqodi', 'NOQD'], WalletIcon, '#0f6e84'],
  [['Card', 'PMTO', 'Card Payment Other Bank'], CardIcon, '#33457a'],
  [['CharityLanding'], HandHeartIcon, '#b0305c'],
  [['Ahsen'], HeartIcon, '#1a5f7a'],
  [['DCARE', 'Dubai Care', 'Dubai Cares', 'dubai-care'], GraduationIcon, '#1565a8'],
  [['BALKH', 'bait-al-khair'], HomeIcon, '#0b7a5a'],
  [['DALBR', 'dar-al-ber'], WheatIcon, '#9a6200'],
]

/** The mark of a biller or a charity, by its name or its code; nothing for one that has none. */
export function imageMap(key = '') {
  const [, Drawing, colour] = marks.find(([keys]) => keys.includes(key)) ?? []
  return (
    Drawing && (
      <Icon chip bgcolour={colour} colour="#ffffff">
        <Drawing />
      </Icon>
    )
  )
}

/** The bank's logo stands for its own cards, and for whoever has no mark. */
export const getIconInfo = (serviceGroup?: string) => imageMap(serviceGroup) ?? <BankLogoChip />
