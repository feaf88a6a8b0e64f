import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, Text } from '@/core/components'
import { CalendarIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'

/** Shown for a period without transactions. */
export function NoTransactionsNotice({
  marginHorizontal = 0,
  errorMessage,
}: {
  marginHorizontal?: number
  errorMessage?: string
}) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <View style={[styles.notice, { marginHorizontal }]}>
      <Icon chip bgcolour={theme.get('semantic.error')} colour="#ffffff">
        <CalendarIcon />
      </Icon>
      <Text {...testProps('noTransactionInDateRange')} heighted variant="subtitle3" style={styles.text}>
        {errorMessage ?? t('errors.noTransactionInDateRange')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.md },
  text: { flex: 1 },
})
