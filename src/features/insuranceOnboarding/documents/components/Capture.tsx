import type { ComponentProps } from 'react'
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
  /** Whom, or which car or pet, the document is about: another one's is photographed anew. */
  about: About
  /** The section of the documentation's texts that speaks of this document. */
  section: `codes.insuranceOnboarding.documentation.${string}`
  type: string
  twoSided?: boolean
  petName?: string
  /** Keys within the section, in place of the usual ones. */
  heading?: string
  subHeading?: string
  uploadTitle?: string
  onNext: (sides: Sides, more: { form: Multipart; unchanged: boolean }) => void
}

/** The step on which any of the insurer's documents is photographed. */
export function Capture({
  frame,
  section,
  type,
  twoSided,
  petName,
  about,
  heading = 'heading',
  subHeading = 'subHeading',
  uploadTitle,
  onNext,
  ...view
}: Props) {
  const key = (name: string) => `${section}.${name}`
  return (
    <DocumentUploadView
      {...view}
      holder={about}
      progress={frame.progress}
      header={<JourneyProgressHeader {...frame} />}
      uploadType={twoSided ? 'DOUBLE_SIDED' : 'SINGLE'}
      textConfig={{
        heading: key(heading),
        subHeading: key(subHeading),
        uploadTitle: uploadTitle && key(uploadTitle),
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
