/*
 * Collects the user's own card number for a miles conversion and opens the detail screen once the
 * step reports it valid. A row below the field leads to the page about the programme.
 */
import { ListRow } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import {
  ROUTE_ABOUT_SKYWARDS_PAGE,
  ROUTE_ORVANA_SKYWARDS_ENTER_CARD,
  ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { OwnMemberStep } from '../components/memberSteps'
import { skywards } from '../skywards'

const text = textsIn('productRewards.skywards')

/**
 * The screen can be opened without params, so they are read with optional chaining and the field
 * then has no initial value. When the detail screen returns here to change the card, the current
 * number is filled in.
 */
const SkywardsEnterCard = ({ navigation, route }: ScreenProps<typeof ROUTE_ORVANA_SKYWARDS_ENTER_CARD>) => (
  <OwnMemberStep
    programme={skywards()}
    initial={route.params?.existingSkywardNumber}
    rejected={text('enterCard.inavlidSkywardNumberApi')}
    onValid={(skywardNumber) => navigation.navigate(ROUTE_ORVANA_SKYWARDS_REDEEM_CONVERT_DETAIL, { skywardNumber })}
  >
    <ListRow
      icon={<InfoIcon />}
      title={text('about.title')}
      onPress={() => navigation.navigate(ROUTE_ABOUT_SKYWARDS_PAGE)}
    />
  </OwnMemberStep>
)

export default SkywardsEnterCard
