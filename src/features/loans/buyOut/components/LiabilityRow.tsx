import { StyleSheet, View } from 'react-native'
import { Checkbox, Icon, Text, ThemedTag } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSlab } from '@/core/journey/AccountSlab'
import { useTheme } from '@/core/theme/theme'
import { aed } from '@/core/utils/amounts'
import type { Debt, Liability } from '../../offer/types'
import { OTHER_PROVIDER_NUMBER } from '../../shared/loansConstants'
import { LIABILITY_NAME, SETTLEMENT_STATUS } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { isOwnDebt, isOwnRecord, mustSettle } from '../buyOut'

type RowProps = { liability: Liability; debt: Debt; onSelect: (settleId: string) => void; onEdit: () => void }

export function LiabilityRow({ liability, debt, onSelect, onEdit }: RowProps) {
  const lt = useLoanTranslation()
  const { slab } = useSlab()
  const theme = useTheme()
  const { SELECTED, NOT_SELECTED, CLOSED } = SETTLEMENT_STATUS
  const name = lt(`buyOut.kinds.${liability.name}`, { defaultValue: liability.name })
  const isClosed = liability.settleId === CLOSED
  const isRequired = Boolean(mustSettle(liability, debt))
  const isSelected = isRequired || liability.settleId === SELECTED
  const isAdded = Boolean(liability.newDebt) || debt.providerNo === OTHER_PROVIDER_NUMBER
  const isOwn = isOwnRecord(liability)
  const isGreyed = isOwnDebt(debt)
  const tag = isClosed ? 'closed' : liability.edited && 'edited'
  return (
    <View style={[slab, styles.row, isGreyed && { backgroundColor: theme.get('neutral.200') }]}>
      {!isGreyed && !isOwn && !isClosed && (
        <Checkbox
          text=""
          accessibilityLabel={`${name}, ${debt.bankName}`}
          checked={isSelected}
          disabled={isRequired || isAdded}
          onChange={() => onSelect(isSelected ? NOT_SELECTED : SELECTED)}
          style={styles.box}
        />
      )}
      <View style={styles.words}>
        <View style={styles.name}>
          <Text variant="subtitle3">{name}</Text>
          {tag && <ThemedTag>{lt(`buyOut.${tag}`)}</ThemedTag>}
        </View>
        {isAdded && <Text variant="paragraph5">{liability.bankName}</Text>}
        <Text
          variant="paragraph5"
          grey
        >{`${aed(liability.osLoan)} | ${lt('buyOut.settlementDetails.outstanding')}`}</Text>
      </View>
      {!(isOwn && liability.name === LIABILITY_NAME.PERSONAL_LOAN) && (
        <Icon touchable accessibilityLabel={lt('buyOut.editOne', { name })} onPress={onEdit}>
          <EditIcon />
        </Icon>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // As wide as a finger needs.
  box: { paddingHorizontal: spacing.sm, marginHorizontal: -spacing.sm },
  words: { flex: 1, gap: spacing.xxs },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs },
})
