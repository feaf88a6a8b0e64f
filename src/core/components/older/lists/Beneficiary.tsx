import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AvatarText } from '@/core/components/chips/AvatarText'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { getFlag } from '@/core/utils/flags'
import { isString } from '@/core/utils/texts'
import { isIBan } from '@/core/utils/validators'
import { ActionItem } from '@/core/components/lists/ActionItem'

type BeneficiaryRecord = {
  nickname?: string | null
  accountNumber?: string | null
  bankCountryISO?: string | null
  bankName?: string | null
}

type Props<Item> = {
  data?: Item
  onSelect?: (beneficiary: Item) => void
  /** Passed by callers, but ignored. */
  selected?: boolean
  showIban?: boolean
}

/** A payee as a row of a list. */
export function Beneficiary<Item extends BeneficiaryRecord>({ data, onSelect }: Props<Item>) {
  const { t } = useTranslation()
  const { nickname, accountNumber, bankCountryISO, bankName } = data ?? {}
  const flag = getFlag(bankCountryISO)
  const numberLabel = isIBan(accountNumber)
    ? 'moneyTransfer.account.beneSelector.iban'
    : 'moneyTransfer.account.beneSelector.accountNumber'
  return (
    <ActionItem
      grey
      fullBorder
      radius={0}
      borderColor="#eeeeee"
      paddingHorizontal={15}
      paddingVertical={3}
      left={isString(flag) ? <AvatarText label={nickname ?? ''} /> : <flag.default width={40} height={40} />}
      middle={<Text variant="subtitle3">{nickname}</Text>}
      desc={
        <View style={styles.lines}>
          <Text grey variant="caption2">
            {accountNumber ? `${t(numberLabel)} | ${accountNumber}` : ''}
          </Text>
          {!!bankName && (
            <Text grey variant="caption2">
              {bankName}
            </Text>
          )}
        </View>
      }
      onSelect={onSelect && (() => onSelect(data as Item))}
    />
  )
}

const styles = StyleSheet.create({ lines: { gap: spacing.xxs } })
