import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIELD_OUTLINE } from '@/core/components/forms/FieldFrame'
import { AccountLines } from '@/core/components/products/AccountRow'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import type { Amount } from '@/core/utils/amounts'

type Props = { itemTitle?: string; icon?: ReactNode; accountNumber?: string; balance?: Amount; currency?: string }

/** The account that a journey is about, read-only. */
export function AccountSlab({ itemTitle, icon, accountNumber, balance, currency }: Props) {
  return (
    <View style={useSlab().slab}>
      <AccountLines left={icon} name={itemTitle} identifier={accountNumber} amount={balance} currency={currency} />
    </View>
  )
}

export const useSlab = makeStyles((theme) =>
  StyleSheet.create({
    slab: {
      minHeight: 72,
      justifyContent: 'center',
      gap: spacing.xs,
      paddingVertical: spacing.sm,
      paddingHorizontal: spacing.md,
      borderRadius: radius.md,
      borderWidth: 1,
      borderColor: theme.get('neutral.300'),
      backgroundColor: theme.get('surface'),
    },
    // A slab that opens a picker looks like a form field.
    field: { borderColor: FIELD_OUTLINE, backgroundColor: theme.get('neutral.Field') },
  }),
)
