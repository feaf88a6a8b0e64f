import { cloneElement } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { CHIP_SIZE, Text, useUserSegment } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useRead } from '@/core/state/useRead'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { formatNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { orvan } from '@/features/products/holdings/state'
import type { PointsSummary } from '@/features/products/holdings/types'
import { getOrvanaBoxIllustration, getOrvanaHeaderBGColor, getOrvanaHeaderTextColor } from '../../shared/illustrations'

/** The customer's points. `known` is shown until the response arrives. */
export function usePoints(known?: PointsSummary) {
  const read = useRead(orvan)
  const summary = read.loading && !read.response ? known : read.response?.snapshot?.orv
  const isKnown = summary?.orvanPoints !== undefined
  const points: PointsSummary = isKnown ? summary : {}
  return { ...read, response: isKnown || read.response ? points : null }
}

export function OrvanaHeader({ orvanPoints, orvanPointsInAed }: PointsSummary) {
  const { t } = useTranslation()
  const { userSegments } = useUserSegment()
  const backgroundColor = getOrvanaHeaderBGColor(userSegments)
  const color = readableOn(backgroundColor, getOrvanaHeaderTextColor(userSegments, useTheme()))
  if (orvanPoints === undefined) return null
  const worth = getCurrencyFormattedString(orvanPointsInAed, 'AED')
  return (
    <View accessible style={[styles.header, { backgroundColor }]}>
      <View style={styles.words}>
        <Text color={color}>{t('productRewards.rewardPage.orvanaHeader.availableOrvan')}</Text>
        <Text {...fitLine} variant="heading2" color={color}>
          {formatNumber(orvanPoints)}
        </Text>
        {!!worth && (
          <Text {...fitLine} variant="subtitle3" color={color}>
            {t('productRewards.rewardPage.orvanaHeader.worth', { worth })}
          </Text>
        )}
      </View>
      {cloneElement(getOrvanaBoxIllustration(userSegments), { width: CHIP_SIZE.XL, height: CHIP_SIZE.XL })}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.lg, borderRadius: radius.xl },
  words: { flex: 1, gap: spacing.xxs },
})
