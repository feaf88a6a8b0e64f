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

/** Keys of texts; for those that are left out there are general words. */
export type CaptureTexts = Partial<Record<TextName, string>> & {
  /** Values for the texts. */
  headingName?: string
  titleName?: string
  /** `submitValue` names the document to the bank's recognition. */
  ocrDocumentType?: { submitValue?: string }
}

type Props = Omit<PageHeaderProps, 'title'> & {
  imageBgProps?: PageProps['imageBgProps']
  textConfig?: CaptureTexts
  uploadType?: keyof typeof UploadIdType
  fileUploadType?: FileUploadType
  pickerWords?: PickerWords
  /** Stands in the place of a side until it has its picture. */
  emptyIcon?: ReactElement
  /** In bytes, after compression. */
  maxSize?: number
  /** Pictures that the bank has, or that were taken earlier. */
  initFront?: LocalFile
  initBack?: LocalFile
  /** The customer may go on without pictures, though not with one side of two. */
  isOptional?: boolean
  /** The upload is on its way. */
  loading?: boolean
  /** A side has been photographed or picked. */
  onTake?: (side: 'front' | 'back') => void
  onRemove?: (side: 'front' | 'back') => void
  /** Stands under the pictures. */
  children?: ReactNode
  /** Whose document it is, or of which car or pet. The journey then keeps the pictures while earlier steps are corrected. */
  holder?: About
  /** `form` is ready for recognition; `unchanged` tells that the pictures are those that the page began with. */
  next: (form: Multipart, front: LocalFile | undefined, back: LocalFile | undefined, unchanged: boolean) => void
}

/** Small enough to send on a weak connection, large enough to read an ID's small print. */
const compression = { maxWidth: 1600, maxHeight: 1600, quality: 85 }

/** The page on which a document is photographed or picked, one side or both. */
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
  // A side is absent until the customer touches it: the bank's pictures may arrive after the page.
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
