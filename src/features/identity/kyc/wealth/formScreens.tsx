import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { FileUploadPicker, FileUploadType, Page, SelectField, TextField, useForm } from '@/core/components'
import type { LocalFile } from '@/core/files/fileTypes'
import type { ROUTE_SOW_DECLARE_NET_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { AssetForm, DeclaredValueForm, NetWealthForm, PropertyForm } from '@/features/applicant/wealth/forms'
import { getItemName, type NetWealth } from '@/features/applicant/wealth/wealth'
import { tellNotSent } from '../tellNotSent'
import { freeDocumentName } from './sowRules'
import { setUploadedDocsList, uploadAdditionalDoc } from './state'
import { useSow } from './useSow'
import { onPages } from './pickers'
import '../texts'

export function SowDeclareValueScreen({ route }: ScreenProps<typeof ROUTE_SOW_DECLARE_NET_INFO>) {
  const { kind } = route.params
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t(kindText(kind, 'declarationTitle'))} heading={t(kindText(kind, 'declarationHeading'))}>
      <DeclaredValueForm
        initial={sow[kind]?.assetValue}
        maxLength={15}
        onSave={(assetValue) => save({ [kind]: { ...sow[kind], assetValue } })}
      />
    </Page>
  )
}

export function SowPropertyScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t(kindText('REAL_ESTATE', 'addMore'))}>
      <PropertyForm
        pickers={onPages}
        onSave={(property) => save({ properties: [...(sow.properties ?? []), property] })}
      />
    </Page>
  )
}

export function SowAssetDetailsScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  return (
    <Page title={t('codes.kyc.sow.assetDetailsInfo.title')}>
      <AssetForm initial={sow.OTHERS} onSave={(OTHERS) => save({ OTHERS })} />
    </Page>
  )
}

export function SowNetWealthFormScreen() {
  const { t } = useTranslation()
  const { sow, save } = useSow()
  const { netWealth = [] } = sow
  const add = (entry: NetWealth) =>
    save({ netWealth: [...netWealth, { ...entry, name: getItemName(netWealth, t('codes.kyc.sow.netWealth.source')) }] })
  return (
    <Page title={t('codes.kyc.sow.netWealth.addSourceOfWealth')}>
      <NetWealthForm pickers={onPages} onSave={add} />
    </Page>
  )
}

/** The name under which the bank files each kind, by the name of its label. */
const documentNames: Record<string, string> = {
  bankStatements: 'Bank statements',
  resume: 'Resume',
  titleDeed: 'Title Deed',
  tradeLicense: 'Trade License',
  others: 'Others',
}

export function SowDocumentUploadScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { uploadedDocuments } = useSow()
  const form = useForm({ type: '', description: '', file: undefined as LocalFile | undefined })
  const { type, description, file } = form.values
  const { send, waiting } = useOrder(uploadAdditionalDoc, {
    onSuccess: (_, sent) => {
      dispatch(setUploadedDocsList([{ type, documentName: sent.documentName, file: sent.file }, ...uploadedDocuments]))
      navigation.goBack()
    },
    onLost: tellNotSent,
  })
  const wanted = (type === 'others' && description.trim()) || (documentNames[type] ?? '')
  const upload = () => file && send({ file, documentName: freeDocumentName(wanted, uploadedDocuments) })
  return (
    <Page
      title={t('codes.kyc.sow.netWealth.uploadDocument')}
      action={{ label: t('lable.save'), onPress: upload, disabled: !type || !file, loading: waiting }}
    >
      <SelectField
        label={t('codes.kyc.sow.netWealth.typeOfDocument')}
        options={Object.keys(documentNames).map((value) => ({ value, label: t(`codes.kyc.sow.netWealth.${value}`) }))}
        {...form.choice('type')}
      />
      {type === 'others' && (
        <TextField
          label={t('codes.kyc.sow.netWealth.documentDescription')}
          maxLength={20}
          {...form.text('description')}
        />
      )}
      <FileUploadPicker
        type={FileUploadType.PDF}
        title={t('codes.kyc.sow.netWealth.uploadText')}
        previewTitle={type && t(`codes.kyc.sow.netWealth.${type}`)}
        onSelect={(picked) => form.set('file', picked)}
        onRemove={() => form.set('file', undefined)}
      />
    </Page>
  )
}
