import { useTranslation } from 'react-i18next'
import {
  Accordion,
  Card,
  ColourTag,
  Icon,
  InfoMessageRow,
  ListRow,
  Loaded,
  Section,
  SkeletonList,
  StatusBannerCard,
  Text,
} from '@/core/components'
import { DocumentIcon, FaceIdIcon, GlobeIcon, IdCardIcon, UploadIcon, UserIcon } from '@/core/components/icons/drawings'
import { NAVIGATOR_EFRCheck, ROUTE_DOCUMENT_DETAILS, ROUTE_DOCUMENT_UPLOAD } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { daysUntil, getFormattedDate } from '@/core/utils/dates'
import { getOCRDocumentKey, idNumberOf, knownDocuments, listTitleOf, missingKinds } from '../kinds'
import { type JointHolder, searchJointHolderDocs, type OfHolder, type VaultDocument, type VaultListing } from '../state'

const icons = { EIDA: <IdCardIcon />, VISA: <DocumentIcon />, PASSPORT: <GlobeIcon /> }

function DocumentCard({ document, onSelect }: { document: VaultDocument; onSelect?: () => void }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const date = getFormattedDate(document.expiryDate)
  const lines = [idNumberOf(document), date && t('profile.tabs.documents.expires', { date })]
  return (
    <Card.Base border flat>
      <ListRow
        icon={icons[document.docType]}
        title={t(listTitleOf(document.docType))}
        text={lines.filter(Boolean).join('\n')}
        value={
          hasExpired(document) && <ColourTag text={t('profile.tabs.documents.expired')} tagColor={theme.get('error')} />
        }
        onPress={onSelect}
      />
    </Card.Base>
  )
}

const hasExpired = ({ expiryDate }: VaultDocument) => daysUntil(expiryDate) < 0

type Props = OfHolder & {
  docsData: VaultListing
  /** The bank requires a face check before documents can be opened or uploaded. */
  enableEfr?: boolean
}

/** The documents of one holder, below those that are missing or have to be renewed. */
export function DocumentList({ docsData, enableEfr, jointHolderId }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const navigation = useNavigation()
  if (docsData.deceased) return <InfoMessageRow infoMessage={t('profile.tabs.documents.deceasedInfo')} />

  const confirmIdentity = () =>
    navigation.navigate(NAVIGATOR_EFRCheck, {
      hideTop: true,
      baseKey: 'profile.tabs.documents.efr.landing',
      animation: 'id-update-animation',
    })
  const open = (document: VaultDocument) => {
    const history = docsData.history?.filter(({ docType }) => docType === document.docType) ?? []
    navigation.navigate(ROUTE_DOCUMENT_DETAILS, { document, history, jointHolderId })
  }
  return (
    <Section>
      {enableEfr ? (
        <StatusBannerCard
          config={{
            text: t('profile.tabs.documents.efr.title'),
            subText: t('profile.tabs.documents.efr.subTitle'),
            icon: <FaceIdIcon />,
            iconColor: theme.get('surface'),
            iconBg: theme.get('semantic.warning'),
          }}
          onSelect={confirmIdentity}
        />
      ) : (
        missingKinds(docsData).map((kind) => (
          <StatusBannerCard
            key={kind}
            config={{
              text: t('profile.tabs.documents.missingDocTitle', { document: t(getOCRDocumentKey(kind).displayValue) }),
              subText: t('profile.tabs.documents.missingDocText'),
              icon: <UploadIcon />,
              iconColor: theme.get('onPrimary'),
              iconBg: theme.get('primary'),
              borderConfig: { borderColor: theme.get('primary'), borderWidth: 1 },
            }}
            onSelect={() => navigation.navigate(ROUTE_DOCUMENT_UPLOAD, { uploadType: kind, jointHolderId })}
          />
        ))
      )}
      {knownDocuments(docsData).map((document) => (
        <DocumentCard
          key={document.docType}
          document={document}
          onSelect={enableEfr ? undefined : () => open(document)}
        />
      ))}
      {enableEfr && <InfoMessageRow infoMessage={t('profile.tabs.documents.efr.note')} />}
    </Section>
  )
}

const HolderDocuments = ({ id }: { id: string }) => (
  <Loaded state={useRead(searchJointHolderDocs, { id })} skeleton={<SkeletonList count={1} padded={false} />}>
    {(docsData) => <DocumentList docsData={docsData} jointHolderId={id} />}
  </Loaded>
)

/** A holder's documents are fetched when their section is expanded. */
export const JointHolderDocumentList = ({ jointHolders }: { jointHolders: JointHolder[] }) =>
  jointHolders.map(({ id, customerName }) => (
    <Accordion
      key={id}
      left={
        <Icon chip>
          <UserIcon />
        </Icon>
      }
      middle={<Text variant="subtitle2">{customerName}</Text>}
    >
      <HolderDocuments id={id} />
    </Accordion>
  ))
