import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section, Skeleton } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  CalendarIcon,
  ClockIcon,
  DocumentIcon,
  GlobeIcon,
  IdCardIcon,
  UserIcon,
} from '@/core/components/icons/drawings'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import {
  type ROUTE_DOCUMENT_DETAILS,
  ROUTE_DOCUMENT_FULL_SCREEN_REVIEW,
  ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS,
  ROUTE_DOCUMENT_UPLOAD,
} from '@/core/navigation/routeNames'
import type { TextKey } from '@/core/i18n/textKeys'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { DocumentInfoRow } from '../../shared/DocumentInfoRow'
import { DocumentPreview, PREVIEW_HEIGHT } from '../components/DocumentPreview'
import { documentInfoStructure, fieldText } from '../documentInfo'
import { dayText, getOCRDocumentKey, idNumberOf, withFallbackText } from '../kinds'
import { filesOf, getDocumentFile } from '../state'

/** By the last part of a label's key. */
const icons: Record<string, ReactElement<DrawingProps> | undefined> = {
  name: <UserIcon />,
  gender: <UserIcon />,
  countryCode: <GlobeIcon />,
  nationality: <GlobeIcon />,
  dob: <CalendarIcon />,
  issueDate: <CalendarIcon />,
  expiryDate: <CalendarIcon />,
}

export default function DocumentDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_DOCUMENT_DETAILS>) {
  const { document, history, jointHolderId } = route.params
  const { t } = useTranslation()
  const files = useRead(getDocumentFile, { files: filesOf(document), jointHolderId })
  const { idNumberLabel, otherInfo } = documentInfoStructure[document.docType]
  const row = (label: TextKey, value?: string) => ({
    label: t(label),
    value: withFallbackText(value, t),
  })
  return (
    <Page
      title={t(getOCRDocumentKey(document.docType).displayValue)}
      action={{
        label: t('docVault.documentDetails.uploadNew'),
        onPress: () => navigation.navigate(ROUTE_DOCUMENT_UPLOAD, { uploadType: document.docType, jointHolderId }),
      }}
    >
      <Loaded
        state={files}
        empty={t('docVault.documentDetails.noFiles')}
        skeleton={<Skeleton layout={[{ width: '100%', height: PREVIEW_HEIGHT + TOUCH_TARGET + spacing.sm }]} />}
      >
        {(doc) => (
          <DocumentPreview
            doc={doc}
            onClick={(file) => navigation.navigate(ROUTE_DOCUMENT_FULL_SCREEN_REVIEW, { file })}
          />
        )}
      </Loaded>
      <Section gap="none">
        <DocumentInfoRow {...row(idNumberLabel, idNumberOf(document))} icon={<IdCardIcon />} />
        {otherInfo.map(([label, field]) => (
          <DocumentInfoRow
            key={label}
            {...row(label, fieldText(document, field, t))}
            icon={icons[label.split('.').at(-1)!] ?? <DocumentIcon />}
            flagOf={field === 'nationality' ? document.nationalityCode : undefined}
          />
        ))}
      </Section>
      {history.length > 0 && (
        <Section title={t('docVault.documentDetails.uploadHistory')} gap="none">
          {history.map((upload, at) => (
            <ListRow
              key={at}
              icon={<ClockIcon />}
              title={withFallbackText(dayText(upload.uploadedOn), t)}
              text={upload.docName}
              onPress={() => navigation.navigate(ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS, { document: upload })}
            />
          ))}
        </Section>
      )}
    </Page>
  )
}
