import { View } from 'react-native'
import { Text } from '@/core/components'
import { useTheme } from '@/core/theme/theme'
import type { Translate } from '@/core/utils/errorTexts'
import { getCurrencyFlag } from '@/core/utils/flags'
import '@/features/beneficiaries/texts'

/** The bank names currencies in English; one that the app has no words for keeps the bank's. */
export const currencyName = ({ code, description }: { code: string; description?: string }, t: Translate) =>
  t(`bankSearch.currencies.${code}`, { defaultValue: description ?? code })

/** The flag of a currency, or its code on a disc where it has none. */
export function CurrencyFlag({ code, size = 40 }: { code?: string; size?: number }) {
  const backgroundColor = useTheme().get('neutral.100')
  const Flag = getCurrencyFlag(code)?.flag.default
  if (Flag) return <Flag width={size} />
  if (!code) return null
  return (
    <View
      aria-hidden
      style={{ width: size, height: size, borderRadius: size / 2, backgroundColor, justifyContent: 'center' }}
    >
      <Text variant="caption1" align="center" numberOfLines={1} allowFontScaling={false}>
        {code}
      </Text>
    </View>
  )
}
