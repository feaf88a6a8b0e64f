import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View, type ViewProps } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { DeleteIcon, DocumentIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'
import type { PickedFile } from './pickerActions'

/** The frame of an upload: an empty one, one with a file, or one with an error. */
export function UploadCard({ onPress, style, ...rest }: ViewProps & { onPress?: () => void }) {
  const box = [useStyles().card, style]
  return onPress ? <Touchable {...rest} onPress={onPress} style={box} /> : <View {...rest} style={box} />
}

type PreviewProps = { file: Partial<PickedFile>; title?: string; onRemove: () => void; onRetake?: () => void }

export function FilePreview({ file, title, onRemove, onRetake }: PreviewProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  const isPdf = file.type === 'application/pdf'
  const isLarge = !!onRetake && !isPdf
  const picture = (
    <Image
      accessibilityLabel={title}
      source={{ uri: file.uri }}
      resizeMode={isLarge ? 'contain' : 'cover'}
      style={isLarge ? styles.large : styles.thumbnail}
    />
  )
  return (
    <UploadCard style={styles.preview}>
      {isLarge && picture}
      <View style={styles.row}>
        {isPdf && (
          <View style={[styles.thumbnail, styles.pdf]}>
            <Icon size={ICON_SIZE.XL} colour={theme.get('neutral.BlueishGray')}>
              <DocumentIcon />
            </Icon>
          </View>
        )}
        {!isPdf && !isLarge && picture}
        <View style={styles.texts}>
          <Text variant="subtitle3">{title}</Text>
          {!isLarge && (
            <Text variant="paragraph5" grey numberOfLines={1} ellipsizeMode="middle">
              {file.name}
            </Text>
          )}
        </View>
        {isLarge && (
          <Button link size="xs" about={title} onPress={onRetake}>
            {t('media.retake')}
          </Button>
        )}
        <Icon
          touchable
          aria-label={[t('forms.removeFile'), title].filter(Boolean).join(', ')}
          themeVariant="neutral.BlueishGray"
          onPress={onRemove}
        >
          <DeleteIcon />
        </Icon>
      </View>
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
    preview: { alignItems: 'stretch', minHeight: 96, borderStyle: 'solid' },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
    // The proportions of an ID card.
    large: { width: '100%', aspectRatio: 1.586, borderRadius: radius.xs, backgroundColor: theme.get('neutral.300') },
    thumbnail: { width: 64, height: 64, borderRadius: radius.xs },
    pdf: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.get('neutral.300') },
    // With large text, the buttons wrap below the texts.
    texts: { flex: 1, minWidth: '40%' },
  }),
)
