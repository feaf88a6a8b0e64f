import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Icon, TitledText, Touchable } from '@/core/components'
import { DeleteIcon, PlusIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import './texts'

type Props = {
  title: string
  text?: string
  left?: ReactNode
  onPress?: () => void
  onDelete: () => void
  testID?: string
}

/** An item that the applicant has added to a list. */
export function AddedItem({ title, text, left, onPress, onDelete, testID }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const Body = onPress ? Touchable : View
  return (
    <View style={styles.card} testID={testID}>
      <Body {...(onPress && { onPress, role: 'button' })} style={styles.body}>
        {left}
        <View style={styles.words}>
          <TitledText title={title} text={text} />
        </View>
      </Body>
      <Icon
        touchable
        themeVariant="neutral.BlueishGray"
        aria-label={t('applicant.remove', { title })}
        onPress={onDelete}
      >
        <DeleteIcon />
      </Icon>
    </View>
  )
}

export const AddButton = ({ label, ...button }: { label: string; onPress: () => void; testID?: string }) => (
  <Button link icon={<PlusIcon />} {...button}>
    {label}
  </Button>
)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingHorizontal: spacing.md,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
    body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 12 },
    words: { flex: 1, gap: spacing.xxs },
  }),
)
