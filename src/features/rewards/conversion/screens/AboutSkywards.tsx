import { ListRow, Page, Section, useUserSegment } from '@/core/components'
import { DocumentIcon, GiftIcon, PlaneIcon } from '@/core/components/icons/drawings'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_SKYWARDS_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getAeroplaneIllustration } from '../../shared/illustrations'

const text = textsIn('productRewards.skywards')

export default function AboutSkywards({ navigation }: ScreenProps) {
  const { userSegments } = useUserSegment()
  return (
    <Page
      title={text('about.title')}
      picture={getAeroplaneIllustration(userSegments)}
      heading={text('about.heading')}
      intro={text('about.intro')}
    >
      <Section gap="none">
        <ListRow icon={<PlaneIcon />} title={text('about.flights')} text={text('about.flightsDesc')} />
        <ListRow icon={<GiftIcon />} title={text('about.gifts')} text={text('about.giftsDesc')} />
        <ListRow
          icon={<DocumentIcon />}
          title={text('skwardsTerms.tncLabel')}
          onPress={() => navigation.navigate(ROUTE_SKYWARDS_TNC)}
        />
      </Section>
    </Page>
  )
}
