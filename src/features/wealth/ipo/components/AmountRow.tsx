import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ICON_SIZE, Icon, Text, Touchable } from '@/core/components'
import { reach } from '@/core/components/buttons/Touchable'
import { InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { aed } from '@/core/utils/amounts'

export function AmountRow({ label, amount, explanation }: { label: string; amount: number; explanation?: string }) {
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const [isExplaining, setIsExplaining] = useState(false)
  return (
    <View style={styles.row}>
      <Text wrap>{label}</Text>
      {!!explanation && (
        <Touchable
          aria-label={w('investmentAmount.about', { name: label })}
          onPress={() => setIsExplaining(true)}
          style={reach(ICON_SIZE.S)}
        >
          <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
            <InfoIcon />
          </Icon>
        </Touchable>
      )}
      <View style={styles.value}>
        <Text variant="subtitle3">{aed(amount)}</Text>
      </View>
      <GotItInfoSheet
        showModel={isExplaining}
        title={label}
        content={explanation}
        onDismiss={() => setIsExplaining(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  value: { flexGrow: 1, alignItems: 'flex-end' },
})
