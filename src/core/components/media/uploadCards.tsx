import { useTranslation } from 'react-i18next'
import { Image, Linking, StyleSheet, View, type ViewProps } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { DeleteIcon, DocumentIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { cameraRationale, type PickedFile } from './pickerActions'

/** The frame of what an upload shows: nothing yet, a file, or why there can be none. */
export function UploadCard({ onPress, style, ...rest }: ViewProps & { onPress?: () => void }) {
  const box = [useStyles().card, style]
  return onPress ? <Touchable {...rest} onPress={onPress} style={box} /> : <View {...rest} style={box} />
}

type PreviewProps = { file: Partial<PickedFile>; title?: string; onRemove: () => void }

/** The chosen file. */
export function FilePreview({ file, title, onRemove }: PreviewProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  return (
    <UploadCard style={styles.preview}>
      {file.type === 'application/pdf' ? (
        <View style={[styles.thumbnail, styles.pdf]}>
          <Icon size={ICON_SIZE.XL} colour={theme.get('neutral.BlueishGray')}>
            <DocumentIcon />
          </Icon>
        </View>
      ) : (
        <Image accessibilityLabel={title} source={{ uri: file.uri }} style={styles.thumbnail} />
      )}
      <View style={styles.texts}>
        <Text variant="subtitle3">{title}</Text>
        <Text variant="paragraph5" grey numberOfLines={1} ellipsizeMode="middle">
          {file.name}
        </Text>
      </View>
      <Icon touchable aria-label={t('forms.removeFile')} themeVariant="neutral.BlueishGray" onPress={onRemove}>
        <DeleteIcon />
      </Icon>
    </UploadCard>
  )
}

/** Only the phone's settings can open the camera again. */
export function CameraBlocked() {
  const { t } = useTranslation()
  return (
    <UploadCard>
      <Text variant="subtitle3" align="center">
        {t(cameraRationale.title)}
      </Text>
      <Text variant="paragraph5" grey align="center">
        {t(cameraRationale.message)}
      </Text>
      <Spacer size="xs" />
      <Button transparent size="xs" onPress={() => Linking.openSettings()}>
        {t('forms.openSettings')}
      </Button>
    </UploadCard>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    card: {
      minHeight: 136,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      padding: spacing.md,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: '#aaa',
      borderRadius: radius.sm,
      backgroundColor: theme.get('neutral.Field'),
    },
    preview: {
      flexDirection: 'row',
      justifyContent: 'flex-start',
      gap: spacing.md,
      minHeight: 96,
      borderStyle: 'solid',
    },
    thumbnail: { width: 64, height: 64, borderRadius: radius.xs },
    pdf: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.get('neutral.300') },
    texts: { flex: 1 },
  }),
)
