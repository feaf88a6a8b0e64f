import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, Linking, StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { FieldNote } from '@/core/components/forms/FieldNote'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'
import { CameraIcon, DeleteIcon, DocumentIcon, UploadIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Loader } from '@/core/components/loaders/Loader'
import { radius } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { askForCamera } from './cameraPermission'
import { type CompressionProps, compress } from './imageCompression'
import {
  CameraType,
  cameraRationale,
  compressible,
  errorConfig,
  type FileError,
  type FilePickerAction,
  FilePickerActions,
  FileUploadType,
  type PickedFile,
  refusalOf,
  uploadTypes,
} from './pickerActions'
import { pickFile } from './pickFile'

type Props = {
  type?: FileUploadType
  title?: string
  subtitle?: string
  previewTitle?: string
  /** The picture of the empty card. */
  icon?: ReactNode
  onSelect?: (file: PickedFile) => void
  onRemove?: () => void
  onError?: (error: FileError) => void
  /** The largest file that is taken, in bytes. */
  maxSize?: number
  /** Pictures are made smaller only when these are given. */
  compressionProps?: CompressionProps
  /** A file chosen earlier. */
  initFileData?: Partial<PickedFile> | null
  cameraType?: CameraType
  /** The owner shows the chosen file itself. */
  noPreview?: boolean
  /** Draws what stands in place of the empty card; it is given what starts the choice. */
  renderEmptyView?: (open: () => void) => ReactNode
}

/** Asks for a document or a photo, from the camera, the photos or the files of the phone. */
export function FileUploadPicker({
  type = FileUploadType.IMAGE,
  title,
  subtitle,
  previewTitle,
  icon,
  onSelect,
  onRemove,
  onError,
  maxSize,
  compressionProps,
  initFileData,
  cameraType = CameraType.BACK,
  noPreview = false,
  renderEmptyView,
}: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const [file, setFile] = useState(initFileData?.uri ? initFileData : null)
  const [error, setError] = useState<FileError>()
  const [offersChoices, setOffersChoices] = useState(false)
  const [isBlocked, setIsBlocked] = useState(false)
  const [phase, setPhase] = useState<'ready' | 'picking' | 'preparing'>('ready')
  const { choices } = uploadTypes[type]

  const take = async (action: FilePickerAction) => {
    if (action === FilePickerActions.CAMERA) {
      const permission = await askForCamera()
      setIsBlocked(permission === 'blocked')
      if (permission !== 'granted') return
    }
    const picked = await pickFile(action, type, cameraType)
    if (!picked) return
    setPhase('preparing')
    const mayShrink = compressionProps && compressible.includes(picked.type)
    const ready = mayShrink ? await compress(picked, compressionProps).catch(() => picked) : picked
    const refusal = refusalOf(ready, type, maxSize)
    setError(refusal)
    if (refusal) return onError?.(refusal)
    setFile(ready)
    onSelect?.(ready)
  }

  const choose = (action: FilePickerAction) => {
    if (phase !== 'ready') return
    setPhase('picking')
    setError(undefined)
    take(action)
      // The phone's own screen failed: nothing was picked, and the customer can try again.
      .catch(() => undefined)
      .then(() => {
        setPhase('ready')
        setOffersChoices(false)
      })
  }

  const open = () => (choices.length === 1 ? choose(choices[0]!.code[0]) : setOffersChoices(true))
  const remove = () => {
    setFile(null)
    onRemove?.()
  }

  const card = isBlocked ? (
    <Blocked />
  ) : file && !noPreview ? (
    <Preview file={file} title={previewTitle} onRemove={remove} />
  ) : renderEmptyView ? (
    renderEmptyView(open)
  ) : (
    <Touchable onPress={open} style={styles.card}>
      {icon ?? (
        <Icon chip size={24}>
          {type === FileUploadType.IMAGE_CAMERA_ONLY ? <CameraIcon /> : <UploadIcon />}
        </Icon>
      )}
      <Text variant="subtitle3" align="center">
        {title}
      </Text>
      {subtitle ? (
        <Text variant="paragraph5" grey align="center">
          {subtitle}
        </Text>
      ) : null}
    </Touchable>
  )

  return (
    <View>
      {phase === 'preparing' ? (
        <View style={styles.card}>
          <Loader />
        </View>
      ) : (
        card
      )}
      <FieldNote error={error && t(errorConfig[error])} />
      <SlideUpListModal
        visible={offersChoices}
        onDismiss={() => setOffersChoices(false)}
        title={title}
        listData={choices}
        renderSeparator={null}
        renderItem={({ item: { code, label, icon: Drawing } }) => (
          <Touchable testID="pickerActionItem" onPress={() => choose(code[0])} style={styles.choice}>
            <Icon chip themeVariant="primary">
              <Drawing />
            </Icon>
            <Text>{t(label)}</Text>
          </Touchable>
        )}
      />
    </View>
  )
}

type PreviewProps = { file: Partial<PickedFile>; title?: string; onRemove: () => void }

function Preview({ file, title, onRemove }: PreviewProps) {
  const { t } = useTranslation()
  const theme = useTheme()
  const styles = useStyles()
  return (
    <View style={[styles.card, styles.preview]}>
      {file.type === 'application/pdf' ? (
        <View style={[styles.thumbnail, styles.pdf]}>
          <Icon size={32} colour={theme.get('neutral.BlueishGray')}>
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
    </View>
  )
}

/** Only the phone's settings can open the camera again. */
function Blocked() {
  const { t } = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.card}>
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
    </View>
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
    choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 56, marginBottom: spacing.md },
  }),
)
