import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SvgUri, type UriProps } from 'react-native-svg'
import { reach, Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { CloseIcon, EditIcon } from '@/core/components/icons/drawings'
import { IconChip } from '@/core/components/icons/IconChip'
import { radius } from '@/core/components/scales'
import { Spacer, type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useSession } from '@/core/session/useSession'
import { useTheme } from '@/core/theme/theme'
import { getInitials } from '@/core/utils/texts'

type Props = {
  /** The URL of the customer's picture, which is an SVG. */
  url?: string
  isEdit?: boolean
  onEdit?: () => void
  isClose?: boolean
  /** Shows the initial instead of the picture, and no remove badge. */
  isRemove?: boolean
  onRemove?: () => void
  isDefault?: boolean
  onSelect?: () => void
  chipSize?: number
  textHeaderSpaceSize?: SpacerSize
  textHeading?: string
  svgStyle?: StyleProp<ViewStyle>
  svgProps?: Partial<UriProps>
  avatarContainerStyle?: ViewStyle
  iconContainerProps?: Omit<TouchableProps, 'children'>
}

/** The customer's picture, or the first letter of the name, with badges to change and remove it. */
export function AvatarImage({
  url,
  isEdit,
  onEdit,
  isClose,
  isRemove,
  onRemove,
  isDefault,
  onSelect,
  chipSize = 90,
  textHeaderSpaceSize = 'sm',
  textHeading = 'heading4',
  svgStyle,
  svgProps,
  avatarContainerStyle,
  iconContainerProps,
}: Props) {
  const { t } = useTranslation()
  const { sessionInfo } = useSession()
  const initial = (
    <IconChip size={chipSize} color="#FFCA28">
      <Spacer size={textHeaderSpaceSize} />
      <Text variant={textHeading} align="center">
        {getInitials([...(sessionInfo.fullName ?? '')][0])}
      </Text>
    </IconChip>
  )
  return (
    <View style={[styles.ring, avatarContainerStyle]}>
      <Touchable
        role={onSelect ? 'button' : 'img'}
        aria-label={t('avatar.picture')}
        style={{ minWidth: chipSize, minHeight: chipSize }}
        {...iconContainerProps}
        onPress={onSelect}
      >
        {isRemove || isDefault || url === undefined ? (
          initial
        ) : (
          <SvgUri uri={url} width={chipSize} height={chipSize} fallback={initial} {...svgProps} style={svgStyle} />
        )}
      </Touchable>
      {isEdit && (
        <Badge label={t('avatar.edit')} onPress={onEdit} style={{ bottom: 0, end: -10 }}>
          <EditIcon width={12} height={12} fill="#fff" />
        </Badge>
      )}
      {isClose && !isRemove && (
        <Badge label={t('avatar.remove')} onPress={onRemove} style={{ top: 0, end: -8 }}>
          <CloseIcon width={14} height={14} fill="#fff" />
        </Badge>
      )}
    </View>
  )
}

type BadgeProps = { label: string; onPress?: () => void; style: ViewStyle; children: ReactNode }

function Badge({ label, onPress, style, children }: BadgeProps) {
  const theme = useTheme()
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.badge, reach(24), style]}>
      <IconChip size={24} color={theme.get('neutral.900')}>
        {children}
      </IconChip>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  ring: { alignSelf: 'center', padding: spacing.xxs, borderRadius: radius.round, backgroundColor: 'white' },
  badge: { position: 'absolute', zIndex: 1 },
})
