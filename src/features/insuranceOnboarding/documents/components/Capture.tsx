import type { ComponentProps } from 'react'
import { Icon, ICON_SIZE } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import type { Multipart } from '@/core/files/multipart'
import type { About } from '@/core/navigation/answers'
import { type Frame, JourneyProgressHeader } from '../../shared/components/Step'
import '../../shared/texts'
import { getOCRDocumentKey, type Sides } from '../state'
import '../texts'

type ViewProps = ComponentProps<typeof DocumentUploadView>

type Props = Pick<ViewProps, 'isOptional' | 'loading' | 'initFront' | 'initBack' | 'emptyIcon' | 'children'> & {
  frame: Frame
  /** The person, car or pet that the document belongs to. Another one needs new photos. */
  about: About
  /** The text section of this document. */
  section: `codes.insuranceOnboarding.documentation.${string}`
  type: string
  twoSided?: boolean
  /** The document was sent on an earlier visit, so new photos are only needed to replace it. */
  isSent?: boolean
  petName?: string
  /** Keys in that section that replace the defaults. */
  heading?: string
  subHeading?: string
  uploadTitle?: string
  onNext: (sides: Sides, more: { form: Multipart; unchanged: boolean }) => void
}

const page = (
  <Icon chip size={ICON_SIZE.L}>
    <DocumentIcon />
  </Icon>
)

/** A step on which a document is photographed for the insurer. */
export function Capture({
  frame,
  section,
  type,
  twoSided,
  isSent,
  isOptional = isSent,
  petName,
  about,
  heading = 'heading',
  subHeading = 'subHeading',
  uploadTitle,
  // Only cards have two sides. For these, the view shows a card.
  emptyIcon = twoSided ? undefined : page,
  onNext,
  ...view
}: Props) {
  const key = (name: string) => `${section}.${name}`
  return (
    <DocumentUploadView
      {...view}
      emptyIcon={emptyIcon}
      isOptional={isOptional}
      holder={about}
      progress={frame.progress}
      header={<JourneyProgressHeader {...frame} />}
      uploadType={twoSided ? 'DOUBLE_SIDED' : 'SINGLE'}
      textConfig={{
        heading: key(heading),
        subHeading: key(subHeading),
        uploadTitle: uploadTitle && key(uploadTitle),
        sideText: isSent ? 'codes.insuranceOnboarding.documentation.sent' : undefined,
        headingName: petName,
        ...(!twoSided && { frontTitle: key('frontTitle') }),
        submitBtnLabel: 'codes.insuranceOnboarding.next',
        ocrDocumentType: getOCRDocumentKey(type),
      }}
      next={(form, frontDocument, backDocument, unchanged) =>
        onNext({ frontDocument, backDocument }, { form, unchanged })
      }
    />
  )
}
