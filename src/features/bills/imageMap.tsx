import { BankLogoChip, Icon } from '@/core/components'
import { GraduationIcon, HandHeartIcon, HeartIcon, HomeIcon, WheatIcon } from '@/core/components/icons/drawings'
import { billers, type Mark } from './billers'

const charities: [keys: string[], Mark][] = [
  [['CharityLanding'], { Drawing: HandHeartIcon, colour: '#b0305c' }],
  [['Ahsen'], { Drawing: HeartIcon, colour: '#1a5f7a' }],
  [['DCARE', 'Dubai Care', 'Dubai Cares', 'dubai-care'], { Drawing: GraduationIcon, colour: '#1565a8' }],
  [['BALKH', 'bait-al-khair'], { Drawing: HomeIcon, colour: '#0b7a5a' }],
  [['DALBR', 'dar-al-ber'], { Drawing: WheatIcon, colour: '#9a6200' }],
]

const billerOf = (key: string) =>
  billers[key] ?? Object.values(billers).find(({ serviceGroup }) => serviceGroup === key)

/** The logo of a biller or a charity, by its name or its code, if there is one. */
export function imageMap(key = '') {
  const mark = billerOf(key)?.mark ?? charities.find(([keys]) => keys.includes(key))?.[1]
  return (
    mark && (
      <Icon chip bgcolour={mark.colour} colour="#ffffff">
        <mark.Drawing />
      </Icon>
    )
  )
}

/** The same, with the bank's logo as a fallback. That is also the logo of its own cards. */
export const getIconInfo = (key?: string) => imageMap(key) ?? <BankLogoChip />
