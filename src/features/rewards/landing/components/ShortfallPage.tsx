import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { EmptyState, Page, ProgressBar, Text, useUserSegment } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { useNavigation } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { formatNumber } from '@/core/utils/amounts'
import { Emphasised } from '../../shared/Emphasised'
import { getOrvanaBoxIllustration, zeroPointsIllustration } from '../../shared/illustrations'

type Props = {
  /** The text section. */
  words: string
  title: string
  orvanPoints: number
  minimumRequired: number | string
  picture: string
  /** Replaces the picture and the balance. */
  card?: ReactNode
  lines: string[]
}

/** Shows how many points the customer needs to reach a minimum. */
export function ShortfallPage({ words, title, orvanPoints, minimumRequired, picture, card, lines }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const navigation = useNavigation()
  const { userSegments } = useUserSegment()
  return (
    <Page title={title} action={{ label: t(`${words}.okBtnLabel`), onPress: () => navigation.goBack() }}>
      {orvanPoints === 0 ? (
        <EmptyState
          picture={zeroPointsIllustration(userSegments)}
          title={t(`${words}.noPointsTitle`)}
          text={t(`${words}.noPointsDesc`)}
        />
      ) : (
        <View style={styles.middle}>
          {card ?? (
            <View>
              <SegmentPicture
                path={`rewards/common/illustrations/{segment}/${picture}`}
                height={156}
                fallback={getOrvanaBoxIllustration(userSegments)}
              />
              <Text variant="heading2" align="center" style={styles.balance}>
                {formatNumber(orvanPoints)}
              </Text>
              <Text grey align="center">
                {t(`${words}.lessPointOrvanaTitle`)}
              </Text>
            </View>
          )}
          <ProgressBar
            progress={orvanPoints / Number(minimumRequired)}
            height={spacing.sm}
            color={theme.get('primary')}
            backgroundColor={theme.get('primary.100')}
          />
          {lines.map((line) => (
            <Emphasised key={line} text={line} align="center" />
          ))}
        </View>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.md },
  balance: { marginTop: spacing.md },
})
