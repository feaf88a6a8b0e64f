import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PageFooter, Skeleton, successFloatingMessage, Text, TextField } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { type About, CUSTOMER, useKept } from '@/core/navigation/answers'
import { useRead } from '@/core/state/useRead'
import { makeStyles } from '@/core/theme/theme'
import { formatNumber, getCurrencyFormattedString } from '@/core/utils/amounts'
import { orvan } from '@/features/products/holdings/state'
import { convertPoints, fillMarks, leastOf, roundOffValue } from './points'
import type { ConversionRate } from './types'

const ROUNDING_DELAY = 100

export type PointsWords = {
  inputLabel: string
  /** The text contains "-roundTo-" for the step. */
  roundOffMessage: string
  /** The label above the converted amount. */
  boxLabel: string
}

/** The colours and the logo of the receiver. */
export type BoxLook = { ground?: string; border?: string; label?: string; value?: string; mark?: ReactNode }

/** `rate` contains the terms that the customer has seen. */
export type OnPoints = (points: number, converted: number, rate: ConversionRate) => void

type Props = {
  rate: ConversionRate
  words: PointsWords
  look?: BoxLook
  autoFocus?: boolean
  /** The receiver of the points. The input is restored only for the same receiver. */
  keeps?: About
  onContinue: OnPoints
}

/** Asks for a number of points and shows their value. Includes the page's button. */
export function PointsEntry({ rate, words, look = {}, autoFocus, keeps = CUSTOMER, onContinue }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const styles = useStyles()
  const [text, setText] = useKept(keeps, 'points', '')
  const [isTried, setIsTried] = useState(false)
  const [hasLeft, setHasLeft] = useState(false)
  const balance = useRead(orvan).response?.snapshot?.orv?.orvanPoints
  const most = roundOffValue(Math.min(rate.maximumValue ?? Infinity, Number(balance ?? Infinity)), rate.roundTo)
  const { points, problem, converted } = convertPoints(text, { ...rate, maximumValue: most })
  const limits = {
    minValue: formatNumber(leastOf(rate)),
    maxValue: formatNumber(most),
    roundTo: formatNumber(rate.roundTo),
    points: formatNumber(points),
  }
  const tip = rate.roundTo > 1 ? 'productRewards.entry.limits' : 'productRewards.entry.range'
  const error =
    problem && (text || isTried) ? fillMarks(t(`productRewards.entry.${problem}ValueErrorMessage`), limits) : ''

  const round = useEffectEvent(() => {
    if (!text || points === Number(text)) return
    setText(String(points))
    if (converted !== undefined) successFloatingMessage(dispatch, fillMarks(words.roundOffMessage, limits), true)
  })
  useEffect(() => {
    if (!hasLeft) return
    const timer = setTimeout(() => round(), ROUNDING_DELAY)
    return () => clearTimeout(timer)
  }, [hasLeft])

  const goOn = () => (converted === undefined ? setIsTried(true) : onContinue(points, converted, rate))
  const shown = converted === undefined ? {} : look
  const figure = rate.currency ? getCurrencyFormattedString(converted, rate.currency) : formatNumber(converted)
  return (
    <>
      <TextField
        label={words.inputLabel}
        format="whole"
        returnKeyType="done"
        maxLength={12}
        autoFocus={autoFocus}
        value={text}
        error={Boolean(error)}
        tip={most === Infinity ? undefined : fillMarks(t(tip), limits)}
        onChangeText={setText}
        onFocus={() => setHasLeft(false)}
        onBlur={() => setHasLeft(true)}
      />
      <View
        accessible
        style={[
          styles.box,
          !!shown.ground && { backgroundColor: shown.ground, borderColor: shown.border || shown.ground },
        ]}
      >
        <View style={styles.words}>
          <Text grey color={shown.label}>
            {words.boxLabel}
          </Text>
          <Text variant="heading4" grey={converted === undefined} color={shown.value}>
            {converted === undefined ? '-' : figure}
          </Text>
        </View>
        {shown.mark}
      </View>
      {!!error && (
        <Text type="error" role="alert">
          {error}
        </Text>
      )}
      <PageFooter action={{ label: t('common.continue'), onPress: goOn }} />
    </>
  )
}

/** As high as the entry, so that what is below it doesn't move. */
export const PointsSkeleton = () => (
  <Skeleton
    layout={[
      { height: 60, borderRadius: radius.md },
      { height: 92, borderRadius: radius.md, marginTop: 46 },
    ]}
  />
)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.md,
      borderWidth: 2,
      borderRadius: radius.md,
      borderColor: theme.get('neutral.100'),
      backgroundColor: theme.get('neutral.100'),
    },
    words: { flex: 1 },
  }),
)
