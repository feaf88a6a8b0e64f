import { StyleSheet, View } from 'react-native'
import { Checkbox, Link, OutlinedCard, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'

type Props = {
  accountTitle: string
  subTitle: string
  buttonTitle: string
  checked: boolean
  isDisabled?: boolean
  onChangeCheck: () => void
  onViewPress: () => void
}

export function BundleProductCard({
  accountTitle,
  subTitle,
  buttonTitle,
  checked,
  isDisabled,
  onChangeCheck,
  onViewPress,
}: Props) {
  const styles = useStyles()
  return (
    <OutlinedCard style={styles.card}>
      <Checkbox
        boldText
        text={accountTitle}
        spacerSize="md"
        checked={checked}
        disabled={isDisabled}
        onChange={onChangeCheck}
      />
      <View style={styles.body}>
        <Text heighted grey={isDisabled}>
          {subTitle}
        </Text>
        <Link text={buttonTitle} disabled={isDisabled} onPress={onViewPress} />
      </View>
    </OutlinedCard>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: { gap: spacing.sm },
    body: { gap: spacing.sm, paddingTop: spacing.sm, borderTopWidth: 1, borderTopColor: theme.get('neutral.200') },
  }),
)
