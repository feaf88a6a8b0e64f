import { type ReactElement, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Button } from '@/core/components/buttons/Button'
import { IdCardIcon, LightbulbIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Page, type PageHeaderProps, type PageProps } from '@/core/components/layouts/Page'
import { FileUploadPicker, type PickerWords } from '@/core/components/media/FileUploadPicker'
import { FileUploadType } from '@/core/components/media/pickerActions'
import { Sheet } from '@/core/components/sheets/Sheet'
import { Text } from '@/core/components/typography/Text'
import type { LocalFile } from '@/core/files/fileTypes'
import type { Multipart } from '@/core/files/multipart'
import { type About, useKept } from '@/core/navigation/answers'
import { UploadIdType } from '@/core/utils/documents'
import { recognitionForm } from './recognitionForm'
import './texts'

type TextName =
  | 'title'
  | 'heading'
  | 'subHeading'
  | 'uploadTitle'
  | 'sideText'
  | `${'front' | 'back'}${'Title' | 'Text'}`
  | `tips${'Label' | 'Title' | 'Message'}`
  | 'submitBtnLabel'

/** Text keys. There are general texts for missing ones. */
export type CaptureTexts = Partial<Record<TextName, string>> & {
  /** Values for the texts. */
  headingName?: string
  titleName?: string
  /** `submitValue` is the type of the document for the bank's recognition service. */
  ocrDocumentType?: { submitValue?: string }
}

type Props = Omit<PageHeaderProps, 'title'> & {
  imageBgProps?: PageProps['imageBgProps']
  textConfig?: CaptureTexts
  uploadType?: keyof typeof UploadIdType
  fileUploadType?: FileUploadType
  pickerWords?: PickerWords
  /** Shown for a side that has no picture yet. */
  emptyIcon?: ReactElement
  /** In bytes, after compression. */
  maxSize?: number
  /** Pictures that the bank already has, or that were taken earlier. */
  initFront?: LocalFile
  initBack?: LocalFile
  /** The customer may continue without pictures, but not with one side of two. */
  isOptional?: boolean
  /** The upload is pending. */
  loading?: boolean
  /** Called after a side has been photographed or picked. */
  onTake?: (side: 'front' | 'back') => void
  onRemove?: (side: 'front' | 'back') => void
  /** Shown below the pictures. */
  children?: ReactNode
  /**
   * Whose document it is, e.g. the id of a person, a car or a pet. The pictures are then restored after a correction on
   * an earlier step.
   */
  holder?: About
  /**
   * `form` is the request body for the recognition service. `unchanged` is true if the pictures are the initial ones.
   */
  next: (form: Multipart, front: LocalFile | undefined, back: LocalFile | undefined, unchanged: boolean) => void
}

/** Small enough for a weak connection, large enough to read an ID's small print. */
const compression = { maxWidth: 1600, maxHeight: 1600, quality: 85 }

/** A page to photograph or pick a document, with one side or both. */
export function DocumentUploadView({
  textConfig = {},
  uploadType = UploadIdType.DOUBLE_SIDED,
  fileUploadType = FileUploadType.IMAGE,
  pickerWords,
  emptyIcon,
  maxSize = 2_000_000,
  initFront,
  initBack,
  holder,
  isOptional = false,
  loading = false,
  onTake,
  onRemove,
  children,
  next,
  ...header
}: Props) {
  const { t } = useTranslation()
  // Only contains sides that the customer has changed, because the bank's pictures may arrive after the page is
  // mounted.
  const [chosen, setAll] = useKept<{ front?: LocalFile; back?: LocalFile }>(holder, 'pictures', {})
  const setChosen = (side: 'front' | 'back', file?: LocalFile) => setAll({ ...chosen, [side]: file })
  const [showsTips, setShowsTips] = useState(false)

  const hasBack = uploadType === UploadIdType.DOUBLE_SIDED
  const sides = hasBack ? (['front', 'back'] as const) : (['front'] as const)
  const initial = { front: initFront, back: hasBack ? initBack : undefined }
  const files = { ...initial, ...chosen }
  const taken = sides.filter((side) => files[side]).length
  const isComplete = taken === sides.length

  const { headingName, titleName, ocrDocumentType } = textConfig
  const text = (name: TextName, general: string = name) =>
    t(textConfig[name] ?? `documents.capture.${general}`, { headingName, titleName, defaultValue: '' })
  const submit = () => {
    const form = recognitionForm(ocrDocumentType?.submitValue, files.front, files.back)
    next(form, files.front, files.back, isComplete && Object.keys(chosen).length === 0)
  }

  return (
    <Page
      {...header}
      title={text('title')}
      heading={text('heading')}
      intro={text('subHeading')}
      action={{
        label: text('submitBtnLabel'),
        onPress: submit,
        loading,
        disabled: !(isComplete || (isOptional && taken === 0)),
      }}
    >
      {!!textConfig.uploadTitle && <Text variant="subtitle3">{text('uploadTitle')}</Text>}
      {sides.map((side) => {
        const title = text(`${side}Title`, hasBack ? `${side}Title` : 'singleTitle')
        return (
          <FileUploadPicker
            key={`${side} ${initial[side]?.uri}`}
            canRetake
            type={fileUploadType}
            words={pickerWords}
            title={title}
            previewTitle={title}
            subtitle={text(`${side}Text`, 'how')}
            icon={
              emptyIcon ?? (
                <Icon chip size={ICON_SIZE.L}>
                  <IdCardIcon />
                </Icon>
              )
            }
            maxSize={maxSize}
            compressionProps={compression}
            initFileData={files[side]}
            onSelect={(file) => {
              setChosen(side, file)
              onTake?.(side)
            }}
            onRemove={() => {
              setChosen(side, undefined)
              onRemove?.(side)
            }}
          />
        )
      })}
      {!!textConfig.sideText && (
        <Text variant="paragraph5" grey>
          {text('sideText')}
        </Text>
      )}
      {children}
      <Button link icon={<LightbulbIcon />} onPress={() => setShowsTips(true)}>
        {text('tipsLabel')}
      </Button>
      <Sheet
        visible={showsTips}
        onDismiss={() => setShowsTips(false)}
        icon={<LightbulbIcon />}
        title={text('tipsTitle')}
        text={text('tipsMessage')}
        action={{ label: t('common.gotIt'), onPress: () => setShowsTips(false) }}
      />
    </Page>
  )
}
