import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Link } from '@/core/components/links/Link'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

export type BenefitRowProps = {
  icon?: ReactElement<DrawingProps>
  title?: string
  text: string
  note?: string
  link?: { text: string; onPress: () => void }
}

/** A benefit or a requirement of a product: an icon and a sentence. */
export const BenefitRow = ({ icon = <CheckIcon />, title, text, note, link }: BenefitRowProps) => (
  <View accessible={!link} style={styles.row}>
    <Icon chip>{icon}</Icon>
    <View style={styles.words}>
      {!!title && <Text variant="subtitle3">{title}</Text>}
      <Text>{text}</Text>
      {!!note && (
        <Text variant="paragraph5" grey>
          {note}
        </Text>
      )}
      {link && <Link {...link} />}
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xxs, alignItems: 'flex-start' },
})
