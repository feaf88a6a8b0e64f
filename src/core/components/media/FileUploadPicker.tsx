import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { FieldBox, type FieldBoxRef } from '@/core/components/forms/FieldBox'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'
import { CameraIcon, UploadIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Loader } from '@/core/components/loaders/Loader'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import type { TextKey } from '@/core/i18n/textKeys'
import { useInputLock } from '@/core/navigation/inputLock'
import { useMarkDirty } from '@/core/navigation/leaving'
import { askPermission, type RefusalWords } from '@/core/permissions/permissions'
import { type CompressionProps, compress } from './imageCompression'
import {
  CameraType,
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
import './texts'
import { FilePreview, UploadCard } from './uploadCards'

/** A journey's own texts for the choice between camera and photos. */
export type PickerWords = Record<'title' | 'cancel', TextKey> &
  Partial<Record<FilePickerAction, TextKey>> & { refused: RefusalWords }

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
  /** The maximum size of a file, in bytes. */
  maxSize?: number
  /** Pictures that the bank accepts are only compressed if this is set. */
  compressionProps?: CompressionProps
  /** A file chosen earlier. */
  initFileData?: Partial<PickedFile> | null
  cameraType?: CameraType
  /** The caller shows the chosen file itself. */
  noPreview?: boolean
  /** Shows the picture large enough to check it, with a button to retake it. */
  canRetake?: boolean
  /** Replaces the empty card. `open` starts the choice. */
  renderEmptyView?: (open: () => void) => ReactNode
  words?: PickerWords
}

/** A PNG of this size, in bytes, is a photo. */
const LARGE_PNG = 500_000

/** Compresses a picture. A drawing stays a PNG: as a JPEG, the transparent ground of a signature would be black. */
async function shrink(picked: PickedFile, limits?: CompressionProps) {
  const drawing = picked.type === 'image/png' && (await compress(picked, { ...limits, format: 'png' }))
  return drawing && drawing.fileSize < LARGE_PNG ? drawing : compress(picked, limits)
}

/** A picture that can't be compressed is passed on as it is, unless it is another file that was renamed. */
const orRefuse = (picked: PickedFile) =>
  new Promise<PickedFile>((resolve) =>
    Image.getSize(
      picked.uri,
      () => resolve(picked),
      () => resolve({ ...picked, type: '' }),
    ),
  )

/** Lets the customer take a photo, or choose a photo or a document from the phone. */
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
  canRetake = false,
  renderEmptyView,
  words,
}: Props) {
  const { t } = useTranslation()
  const markDirty = useMarkDirty()
  const [file, setFile] = useState(initFileData?.uri ? initFileData : null)
  const [error, setError] = useState<TextKey>()
  const box = useRef<FieldBoxRef>(null)
  const [offersChoices, setOffersChoices] = useState(false)
  const [isPicking, setPicking] = useState(false)
  const { choices } = uploadTypes[type]
  // Otherwise the page could continue without the picture that was just chosen. An iPhone may have to download it first.
  useInputLock(isPicking)

  // The page's footer may cover the reason why a file is refused.
  useEffect(() => {
    if (error) box.current?.reveal()
  }, [error])

  const take = async (action: FilePickerAction) => {
    if (action === FilePickerActions.CAMERA && !(await askPermission('camera', { words: words?.refused }))) return
    const picked = await pickFile(action, type, cameraType)
    if (!picked) return
    // A format that the bank doesn't accept, such as an iPhone's own, is converted to JPEG, too.
    const mustChange = picked.type.startsWith('image/') && (compressionProps || !compressible.includes(picked.type))
    const ready = mustChange ? await shrink(picked, compressionProps).catch(() => orRefuse(picked)) : picked
    if (!ready.fileSize) return setError('media.empty')
    const refusal = refusalOf(ready, type, maxSize)
    setError(refusal && errorConfig[refusal])
    if (refusal) return onError?.(refusal)
    markDirty()
    setFile(ready)
    onSelect?.(ready)
  }

  const choose = (action: FilePickerAction) => {
    if (isPicking) return
    setPicking(true)
    setError(undefined)
    setOffersChoices(false)
    take(action)
      .catch(() => setError('media.pickFailed'))
      .then(() => setPicking(false))
  }

  const open = () => (choices.length === 1 ? choose(choices[0]!.code[0]) : setOffersChoices(true))
  const remove = () => {
    setFile(null)
    onRemove?.()
  }

  const renderCard = () => {
    if (isPicking)
      return (
        <UploadCard>
          <Loader />
        </UploadCard>
      )
    if (file && !noPreview)
      return <FilePreview file={file} title={previewTitle} onRemove={remove} onRetake={canRetake ? open : undefined} />
    if (renderEmptyView) return renderEmptyView(open)
    return (
      <UploadCard onPress={open}>
        {icon ?? (
          <Icon chip size={ICON_SIZE.L}>
            {type === FileUploadType.IMAGE_CAMERA_ONLY ? <CameraIcon /> : <UploadIcon />}
          </Icon>
        )}
        <Text variant="subtitle3" align="center">
          {title}
        </Text>
        {!!subtitle && (
          <Text variant="paragraph5" grey align="center">
            {subtitle}
          </Text>
        )}
      </UploadCard>
    )
  }

  return (
    <FieldBox ref={box} error={error && t(error, { limit: Math.floor((maxSize ?? 0) / 1_000_000) })}>
      <View testID="picker" aria-busy={isPicking}>
        {renderCard()}
      </View>
      <SlideUpListModal
        visible={offersChoices}
        onDismiss={() => setOffersChoices(false)}
        title={words ? t(words.title) : title}
        listData={choices}
        renderSeparator={null}
        renderCTA={
          words &&
          (() => (
            <Button link onPress={() => setOffersChoices(false)}>
              {t(words.cancel)}
            </Button>
          ))
        }
        renderItem={({ item: { code, label, icon: Drawing } }) => (
          <Touchable testID="pickerActionItem" onPress={() => choose(code[0])} style={styles.choice}>
            <Icon chip>
              <Drawing />
            </Icon>
            <Text>{t(words?.[code[0]] ?? label)}</Text>
          </Touchable>
        )}
      />
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 56, marginBottom: spacing.md },
})
