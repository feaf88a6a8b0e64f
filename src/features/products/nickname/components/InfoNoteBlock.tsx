import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Spacer, Text } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { icon?: ReactNode; info?: string; detail?: string }

const infoChip = (
  <Icon chip>
    <InfoIcon />
  </Icon>
)

/** An explanation beside its icon. */
export const InfoNoteBlock = ({ icon = infoChip, info = '', detail = '' }: Props) => (
  <View style={styles.block}>
    {icon}
    <View style={styles.texts}>
      <Text heighted variant="subtitle3">
        {info}
      </Text>
      <Spacer size="xs" />
      <Text heighted variant="caption2" grey>
        {detail}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: spacing.md, width: '100%' },
  texts: { flex: 1 },
})
