import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListRow, Page, Section, Text, useUserSegment } from '@/core/components'
import { CalendarIcon, DocumentIcon, GlobeIcon, PiggyBankIcon } from '@/core/components/icons/drawings'
import { Points } from '@/core/components/lists/Points'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { openOutside } from '@/core/platform/openOutside'
import { getCampaignPageUrl, getPrizesImageUrl, getTncUrl } from '@/features/dashboard/widgets/campaign'
import { WidePicture } from '../../shared/pictures'

export default function MegaCampaignScreen() {
  const text = useTexts('codes.casa.megaCampaign')
  const { userSegments: segment } = useUserSegment()
  const [pictures] = useState(() => getPrizesImageUrl(segment))
  return (
    <Page
      title={text('header')}
      picture={<WidePicture uri={pictures.banner} aspectRatio={2.4} />}
      heading={text('title')}
    >
      <View>
        <ListRow icon={<CalendarIcon />} title={text('campaignPeriod')} text={text('campaigndate')} />
        <ListRow icon={<PiggyBankIcon />} title={text('depositAmount')} text={text('additional')} />
      </View>
      <Section title={text('megaPrize')}>
        <WidePicture uri={pictures.merceds} aspectRatio={2.4} />
        <Text variant="subtitle3">{text('prizes.merceds')}</Text>
      </Section>
      <Section title={text('monthlyPrizes')}>
        <View style={styles.prizes}>
          {(['mac', 'iphone', 'ipad', 'watch'] as const).map((prize) => (
            <View key={prize} style={styles.prize}>
              <WidePicture uri={pictures[prize]} aspectRatio={1} />
              <Text variant="paragraph5" align="center">
                {text(`prizes.${prize}`)}
              </Text>
            </View>
          ))}
        </View>
      </Section>
      <Section title={text('howToWin')}>
        <Points lines={[text('desc1'), text('desc2')]} />
      </Section>
      <Section title={text('KnowInfo')}>
        <ListRow
          icon={<DocumentIcon />}
          title={text('termsConditions')}
          onPress={() => openOutside(getTncUrl(segment))}
        />
        <ListRow
          icon={<GlobeIcon />}
          title={text('visitSite')}
          onPress={() => openOutside(getCampaignPageUrl(segment))}
        />
      </Section>
    </Page>
  )
}

const styles = StyleSheet.create({
  prizes: { flexDirection: 'row', gap: spacing.sm },
  prize: { flex: 1, gap: spacing.xs },
})
