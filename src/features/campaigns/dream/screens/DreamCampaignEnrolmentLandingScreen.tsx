import { useWindowDimensions, View } from 'react-native'
import { ListRow, Page, Section, Text, TextBold, useUserSegment } from '@/core/components'
import { currentLanguage } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { STAMP } from '@/core/utils/pictureUrl'
import { Drawing, Film, WidePicture } from '../../shared/pictures'
import { DreamCampaignExamples } from '../components/DreamCampaignExamples'
import { enrolmentUrl } from '../dreams'

export default function DreamCampaignEnrolmentLandingScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.dreamCampaign.enrolment.landing')
  const { userSegments: segment } = useUserSegment()
  const { height } = useWindowDimensions()
  return (
    <Page
      title={text('title')}
      picture={<Film url={enrolmentUrl(`entrypoint/${segment}/animation.json${STAMP}`)} height={height / 5} />}
      heading={text('heading')}
      action={{
        label: text('bottomCta'),
        onPress: () => navigation.navigate(ROUTE_DREAM_CAMPAIGN_ENROLMENT_SELECTION),
      }}
    >
      <TextBold heighted variant="paragraph4" boldVariant="caption1" text={text('subHeading')} />
      <Section title={text('drawInfo.heading')}>
        <Text grey>{text('drawInfo.subHeading')}</Text>
        <WidePicture uri={enrolmentUrl(`draw/${segment}/grand-draw-banner.png${STAMP}`)} aspectRatio={2.4} />
        <Text grey>{text('drawInfo.info')}</Text>
        <View>
          {(['drawInfo.car', 'drawInfo.gold', 'drawInfo.worldTour', 'drawInfo.cash'] as const).map((prize) => (
            <ListRow key={prize} title={text('drawInfo.oneWinner')} value={text(prize)} />
          ))}
        </View>
      </Section>
      <Drawing uri={enrolmentUrl(`draw/weekly/${currentLanguage()}/weekly.svg${STAMP}`)} height={120} />
      <DreamCampaignExamples />
    </Page>
  )
}
