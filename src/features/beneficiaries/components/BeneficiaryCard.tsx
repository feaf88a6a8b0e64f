/*
 * Draws a row with an avatar on the left and the nickname on the right, above whatever children
 * the caller passes. A missing nickname counts as an empty one. The card is one element to a
 * screen reader.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarText, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

/** A beneficiary's initials and nickname on a card, with a line under the name. */
export function BeneficiaryCard({ nickname = '', children }: { nickname?: string; children?: ReactNode }) {
  const styles = useStyles()
  return (
    <View accessible style={styles.card}>
      <AvatarText label={nickname} size={48} />
      <View style={styles.words}>
        <Text variant="subtitle2">{nickname}</Text>
        {children}
      </View>
    </View>
  )
}

/**
 * The words take the width left by the avatar, so a long nickname wraps within the card.
 */
const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.md,
      borderRadius: radius.lg,
      borderWidth: 1,
      borderColor: theme.get('neutral.300'),
    },
    words: { flex: 1, gap: spacing.xxs },
  }),
)
