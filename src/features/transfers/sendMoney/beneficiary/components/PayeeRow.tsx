import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import { StarIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { CoolingPeriodStatus } from '@/features/beneficiaries/shared/status'
import { BeneficiaryStatus } from '@/features/beneficiaries/shared/vocabulary'
import { CurrencyFlag } from '@/features/transfers/shared/CurrencyFlag'
import type { Payee } from '../../types'
import { accountOfPayee, nameOfPayee } from '../filters'

/** `end` is a separate control beside the row. */
export function PayeeRow({ payee, onPress, end }: { payee: Payee; onPress?: () => void; end?: ReactNode }) {
  const { t } = useTranslation()
  const { status, activeAfterDuration } = payee
  const isWaiting = status === BeneficiaryStatus.IN_COOLING_PERIOD || status === BeneficiaryStatus.INACTIVE
  return (
    <View style={styles.line}>
      <Touchable onPress={onPress} style={styles.row}>
        <CurrencyFlag code={payee.currency} country={payee.bankCountryISO} />
        <View style={styles.words}>
          <View style={styles.line}>
            <Text wrap variant="subtitle3">
              {nameOfPayee(payee)}
            </Text>
            {payee.favorite && (
              // Phones drop a view that draws nothing itself, and its label with it.
              <View collapsable={false} role="img" aria-label={t('sendMoney.favorite')}>
                <Icon size={ICON_SIZE.S} themeVariant="semantic.warning">
                  <StarIcon />
                </Icon>
              </View>
            )}
          </View>
          <Text grey variant="paragraph5">
            {accountOfPayee(payee)}
          </Text>
          {isWaiting && <CoolingPeriodStatus status={status} activeAfterDuration={activeAfterDuration} />}
        </View>
      </Touchable>
      {end}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: 12 },
  words: { flex: 1, gap: spacing.xxs },
})
