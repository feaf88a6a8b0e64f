import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { spacing } from '@/core/components/spacing/Spacer'

/** `text` and `note` are keys. */
export type Point = { Drawing: ComponentType<DrawingProps>; text: string; note?: string }

/** What a product offers or asks for, a drawing and a sentence each. */
export function PointList({ points, values }: { points: readonly Point[]; values?: Record<string, unknown> }) {
  const { t } = useTranslation()
  return points.map(({ Drawing, text, note }) => (
    <View accessible key={text} style={styles.row}>
      <Icon chip size={20}>
        <Drawing />
      </Icon>
      <View style={styles.words}>
        <Text>{t(text, { ...values })}</Text>
        {!!note && (
          <Text variant="paragraph5" grey>
            {t(note)}
          </Text>
        )}
      </View>
    </View>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
})
