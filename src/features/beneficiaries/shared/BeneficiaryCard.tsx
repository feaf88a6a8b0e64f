import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarText, OutlinedCard, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'

/** A card with a beneficiary's initials and nickname, and a line below the name. */
export function BeneficiaryCard({ nickname = '', children }: { nickname?: string; children?: ReactNode }) {
  return (
    <OutlinedCard row accessible>
      <AvatarText label={nickname} size={48} />
      <View style={styles.words}>
        <Text variant="subtitle2">{nickname}</Text>
        {children}
      </View>
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({ words: { flex: 1, gap: spacing.xxs } })
