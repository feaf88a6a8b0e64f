import { Icon } from '@/core/components'
import { PlaneIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { textsIn } from '@/core/i18n/texts'
import { formatNumber } from '@/core/utils/amounts'
import { SKYWARDS_CONVERSION, skywardsReads } from '../state'
import type { Programme } from './components/memberSteps'
import type { SkywardsConversion } from './conversions'

export const AIRLINE_BLUE = '#1A4198'

const text = textsIn('productRewards.skywards')

export const skywards = (label: KeyIn<'productRewards.skywards'> = 'enterCard.inputLabel'): Programme => ({
  title: text('journeyTitle'),
  name: text('name'),
  conversionType: SKYWARDS_CONVERSION,
  reads: skywardsReads,
  field: { label: text(label), prefix: 'EK', format: 'frequentFlyer' },
  belowMinimum: text('minimumNotAvailableError'),
  pattern: /^\d{9}$/,
})

export const milesTile = ({ convertedSkywardMiles }: SkywardsConversion) => ({
  left: (
    <Icon chip bgcolour={AIRLINE_BLUE} colour="#FFFFFF">
      <PlaneIcon />
    </Icon>
  ),
  title: formatNumber(convertedSkywardMiles),
  desc: text('reviewSkywards.skywardMilesLabel'),
})
