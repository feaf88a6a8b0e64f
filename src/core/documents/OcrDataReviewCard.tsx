import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { EditIcon, UserIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'

type Props = {
  /** The URL of the photo. */
  picture?: string
  /** Replaces the photo. */
  icon?: ReactNode
  hidePictureSlot?: boolean
  name?: string
  /** The line below the name, which can be any short text. */
  gender?: string
  otherData?: readonly { label: string; value?: string }[]
  onEdit?: () => void
  border?: boolean
  flat?: boolean
}

const PHOTO = 56

/** The data that was recognised in a document, for the customer to check. */
export function OcrDataReviewCard({
  picture,
  icon,
  hidePictureSlot = false,
  name,
  gender,
  otherData = [],
  onEdit,
  border = true,
  flat = false,
}: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const photo = picture ? (
    <Image aria-hidden source={{ uri: picture }} resizeMode="contain" style={StyleSheet.absoluteFill} />
  ) : (
    <Icon themeVariant="neutral.BlueishGray">
      <UserIcon />
    </Icon>
  )
  return (
    <View style={[styles.card, border && styles.border, !flat && styles.raised]}>
      <View style={styles.head}>
        {!hidePictureSlot && <View style={[styles.slot, icon ? styles.framed : styles.grey]}>{icon ?? photo}</View>}
        <View style={styles.names}>
          <Text variant="subtitle2">{name}</Text>
          {!!gender && (
            <Text variant="paragraph5" grey>
              {gender}
            </Text>
          )}
        </View>
        {onEdit && (
          <Touchable role="button" onPress={onEdit} style={styles.edit}>
            <Icon>
              <EditIcon />
            </Icon>
            <Text variant="caption2" color={theme.get('action')}>
              {t('lable.edit')}
            </Text>
          </Touchable>
        )}
      </View>
      {otherData.map(({ label, value }) => (
        <View key={label} accessible>
          <Text variant="paragraph5" grey>
            {label}
          </Text>
          <Text variant="subtitle3">{value}</Text>
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: { gap: spacing.md, padding: spacing.md, borderRadius: radius.lg, backgroundColor: theme.get('background') },
    border: { borderWidth: 1, borderColor: theme.get('neutral.300') },
    raised: { boxShadow: shadow.low },
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingBottom: spacing.md,
      borderBottomWidth: 1,
      borderColor: theme.get('neutral.300'),
    },
    slot: {
      width: PHOTO,
      height: PHOTO,
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: radius.sm,
    },
    framed: { borderWidth: 1, borderColor: theme.get('primary') },
    grey: { backgroundColor: theme.get('neutral.300') },
    names: { flex: 1 },
    edit: { minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  }),
)
