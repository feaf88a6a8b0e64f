import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, rules, TextField, useForm } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN,
  type ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { RegEx } from '@/core/utils/validators'
import { lookInComplaints } from '../../help/backToHelp'
import { letterCharge } from '../services'
import { requestAuthenticateService } from '../state'

type Props = ScreenProps<typeof ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS>

export default function RequestServiceAddresseeScreen({ route }: Props) {
  const { description, caseTypeCode: caseType, subCaseTypeCode: caseSubType } = route.params.service
  const { t } = useTranslation()
  const form = useForm(
    { address: '' },
    {
      address: [
        rules.required(t('validation.cannotBeEmpty')),
        rules.matches(
          new RegExp(RegEx.CRM_ADDRESS_VALIDATION),
          t('global.contactForm.requestService.addresseeInvalid'),
        ),
      ],
    },
    { keeps: caseSubType },
  )
  const { send, waiting } = useOrder(requestAuthenticateService, {
    onSuccess: ({ data }) =>
      finishJourney(ROUTE_REQUEST_SERVICE_SUCCESS_SCREEN, { referenceNo: data?.crmCaseReference?.caseRefNo ?? '' }),
    errorSection: 'letterRequest',
    lost: lookInComplaints(),
  })
  const charginValue = t('global.contactForm.requestService.charge', { amount: letterCharge(caseSubType) })
  return (
    <Page
      title={description}
      heading={t('global.contactForm.requestService.toWhomeAddress')}
      action={{
        label: t('global.contactForm.requestService.submitRequest'),
        onPress: form.submit(({ address }) => send({ caseType, caseSubType, description: address.trim() })),
        loading: waiting,
      }}
    >
      <TextField
        label={t('global.contactForm.requestService.addresseeNameLabel')}
        tip={t('global.contactForm.requestService.addresseeTip')}
        returnKeyType="done"
        maxLength={100}
        {...form.text('address')}
      />
      <InfoMessageRow
        textVariant="paragraph4"
        infoMessage={t('global.contactForm.requestService.notesContent', { charginValue })}
      />
    </Page>
  )
}
