/*
 * Tells the customer why the identity document was not accepted and leads back to a fresh upload.
 * Two values from the state steer the page: the kind of document picks between two sets of texts,
 * and the error code of the last upload picks the title. The extra list appears for one pairing
 * alone, the EIDA kind with the `EXTRACT_DOCUMENT_DATA_FAILED` code.
 */
import { useTranslation } from 'react-i18next'
import { ResultPage, Section, Text } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UploadImageType } from '@/core/utils/documents'
import { useApplicationStep, useDocumentKind, useLocalEquities } from '../hooks'
import { PERFORM_OCR_ERROR_CODES } from '../localEquitiesConstants'
import { getBannerMsgs } from '../localEquitiesFormHelpers'
import { restartUpload } from '../restartUpload'

export default function LocalEquitiesUploadFailureScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.postOcErrorCodes')
  const kind = useDocumentKind()
  const exit = useApplicationStep()
  // With no stored error the code is an empty string, so `getBannerMsgs` is never handed undefined
  // from here.
  const code = useLocalEquities().documentUpload.error?.errorCode ?? ''
  const isEid = kind === UploadImageType.EIDA
  // The key `title` stays as it is for EIDA and becomes `titlePassport` for any other kind.
  const forKind = (key: 'title' | 'errorDescription' | 'submitBtn') => text(isEid ? key : `${key}Passport`)
  return (
    <ResultPage
      variant="error"
      header={<PageHeader title={forKind('title')} progress={0.2} {...exit} />}
      title={t(getBannerMsgs(code, kind))}
      text={forKind('errorDescription')}
      action={{ label: forKind('submitBtn'), onPress: () => restartUpload(navigation) }}
    >
      {isEid && code === PERFORM_OCR_ERROR_CODES.EXTRACT_DOCUMENT_DATA_FAILED && (
        <Section title={text('errorListTitle')}>
          <Text grey heighted>
            {text('errorList')}
          </Text>
        </Section>
      )}
    </ResultPage>
  )
}
