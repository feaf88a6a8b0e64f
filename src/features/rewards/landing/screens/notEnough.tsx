import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { EmptyState, Page, ProgressBar, Text, useUserSegment } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE, ROUTE_NOT_ENOUGH_REWARDS_PAGE } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { formatNumber } from '@/core/utils/amounts'
import { Emphasised } from '../../components/Emphasised'
import { RewardsGiftCard } from '../../components/RewardsGiftCard'
import { getOrvanaBoxIllustration, zeroPointsIllustration } from '../../illustrations'
import { fillMarks } from '../../points'
import '../../texts'

type Props = {
  /** The section of the texts. */
  words: string
  title: string
  orvanPoints: number
  minimumRequired: number | string
  picture: string
  /** In place of the picture and the balance. */
  card?: ReactNode
  lines: string[]
}

/** How far the customer's points are from a minimum. */
function ShortfallPage({ words, title, orvanPoints, minimumRequired, picture, card, lines }: Props) {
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

export function NotEnoughPoints({ route }: ScreenProps<typeof ROUTE_NOT_ENOUGH_REWARDS_PAGE>) {
  const { t } = useTranslation()
  const { minimumNotAvailableError = '', giftCard, ...page } = route.params
  const words = 'productRewards.rewardPage.notEnoughPoints'
  const missing = Number(page.minimumRequired) - page.orvanPoints
  return (
    <ShortfallPage
      {...page}
      words={words}
      picture="GiftBox.svg"
      card={
        giftCard && (
          <RewardsGiftCard
            voucher={giftCard}
            title={t('productRewards.rewardPage.orvanaHeader.availableOrvan')}
            figure={formatNumber(page.orvanPoints)}
          />
        )
      }
      lines={[
        `${t(`${words}.youAreLabel1`)} <h>${formatNumber(missing)} ${t(`${words}.youAreLabel2`, { count: missing })}</h> ${t(`${words}.youAreLabel3`)}`,
        fillMarks(minimumNotAvailableError, { orvanaPoints: formatNumber(page.minimumRequired) }),
      ]}
    />
  )
}

export function NotEnoughPointsToPay({ route: { params } }: ScreenProps<typeof ROUTE_NOT_ENOUGH_PAY_WITH_ORVANA_PAGE>) {
  const { t } = useTranslation()
  const words = 'productRewards.payToCard.notEnoughPoints'
  const missing = Number(params.minimumRequired) - params.orvanPoints
  const marks = {
    pendingPoints: formatNumber(missing),
    orvanaPoints: formatNumber(params.minimumRequired),
  }
  return (
    <ShortfallPage
      {...params}
      words={words}
      title={t(`${words}.title`)}
      picture="NotEnoughRewards.svg"
      lines={[t(`${words}.lessPointsOrvanaDesc1`, { count: missing }), t(`${words}.lessPointsOrvanaDesc2`)].map(
        (line) => fillMarks(line, marks),
      )}
    />
  )
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: spacing.md },
  balance: { marginTop: spacing.md },
})
