import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { FileUploadPicker, FileUploadType, Page, SelectField, TextField, useForm } from '@/core/components'
import type { LocalFile } from '@/core/files/fileTypes'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { keysOf } from '@/core/utils/records'
import { freeDocumentName } from '../sowRules'
import { setUploadedDocsList, uploadAdditionalDoc } from '../state'
import { useSow } from '../useSow'

/** The bank's document names by label key. */
const documentNames = {
  bankStatements: 'Bank statements',
  resume: 'Resume',
  titleDeed: 'Title Deed',
  tradeLicense: 'Trade License',
  others: 'Others',
}
type Kind = keyof typeof documentNames

export default function SowDocumentUploadScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { profileId, uploadedDocuments } = useSow()
  const form = useForm(
    { type: '' as Kind | '', description: '', file: undefined as LocalFile | undefined },
    {},
    { keeps: false },
  )
  const { type, description, file } = form.values
  const { send, waiting } = useOrder(uploadAdditionalDoc, {
    onSuccess: (_, sent) => {
      if (type)
        dispatch(
          setUploadedDocsList([{ type, documentName: sent.documentName, file: sent.file }, ...uploadedDocuments]),
        )
      navigation.goBack()
    },
    onLost: showRepeatable,
  })
  const wanted = (type === 'others' && description.trim()) || (type && documentNames[type])
  const upload = () =>
    type && file && send({ profileId, file, documentName: freeDocumentName(wanted, uploadedDocuments) })
  return (
    <Page
      title={t('codes.kyc.sow.netWealth.uploadDocument')}
      action={{ label: t('lable.save'), onPress: upload, disabled: !type || !file, loading: waiting }}
    >
      <SelectField
        label={t('codes.kyc.sow.netWealth.typeOfDocument')}
        options={keysOf(documentNames).map((value) => ({ value, label: t(`codes.kyc.sow.netWealth.${value}`) }))}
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
