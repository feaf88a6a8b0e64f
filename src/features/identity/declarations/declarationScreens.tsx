import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Sheet } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { NAVIGATOR_KYC, ROUTE_CHOOSE_DECLARATION, ROUTE_CRS, type ROUTE_CRS_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { TaxResidencyForm } from '@/features/applicant/tax/TaxResidencyForm'
import type { TaxResidency } from '@/features/applicant/tax/tax'
import { CrsDeclarationPage } from './CrsDeclarationPage'
import { getDeclarations, saveCrsDeclaration } from './state'
import './texts'

const TIN_NOT_AVAILABLE_REASONS = ['REAS_A', 'REAS_B', 'REAS_C']

export function ChooseDeclarationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [asksForKyc, setAsksForKyc] = useState(false)
  const goToKyc = () => {
    setAsksForKyc(false)
    navigation.navigate(NAVIGATOR_KYC)
  }
  return (
    <Page title={t('declaration.pageTitle')}>
      <Loaded state={useRead(getDeclarations)}>
        {({ crs, kycUpdateRequired }) => (
          <ListRow
            icon={<DocumentIcon />}
            title={t('declaration.crsLabel')}
            text={crs?.taxResidency && t('declaration.made')}
            onPress={() => (kycUpdateRequired ? setAsksForKyc(true) : navigation.navigate(ROUTE_CRS, { saved: crs }))}
          />
        )}
      </Loaded>
      <Sheet
        visible={asksForKyc}
        onDismiss={() => setAsksForKyc(false)}
        title={t('declaration.crs.updateKycModalTitle')}
        text={t('declaration.crs.updateKycModalContent')}
        action={{ label: t('declaration.crs.updateKycPrimary'), onPress: goToKyc }}
      />
    </Page>
  )
}

export function CrsScreen({ navigation, route }: ScreenProps<typeof ROUTE_CRS>) {
  const { t } = useTranslation()
  const { send, waiting } = useOrder(saveCrsDeclaration, {
    onSuccess: () =>
      showMessage(navigation, {
        variant: 'success',
        heading: t('declaration.crs.saved'),
        btnText: t('kit.done'),
        navTo: ROUTE_CHOOSE_DECLARATION,
      }),
    lost: { navTo: ROUTE_CHOOSE_DECLARATION, btnText: t('declaration.pageTitle') },
  })
  return (
    <CrsDeclarationPage
      saved={route.params.saved}
      label={t('declaration.crs.labels.saveChanges')}
      loading={waiting}
      onSubmit={send}
      secondary={{ label: t('common.cancel'), onPress: navigation.goBack }}
    />
  )
}

export function CrsFormScreen({ navigation, route }: ScreenProps<typeof ROUTE_CRS_FORM>) {
  const { crsList, addToList } = route.params
  const { t } = useTranslation()
  const tinReasons = TIN_NOT_AVAILABLE_REASONS.map((value) => ({
    value,
    title: t(`declaration.crs.noTinReasons.${value}`),
    text: t(`declaration.crs.noTinReasons.${value}_text`),
  }))
  const add = ({ code, taxNumber, noTaxReason, details }: TaxResidency) => {
    addToList({
      country: code,
      tin: taxNumber,
      ...(noTaxReason && { reason: noTaxReason }),
      ...(details && { details }),
    })
    navigation.goBack()
  }
  return (
    <Page title={t('declaration.crs.crsFormTitle')} heading={t('declaration.crs.labels.declareTax')}>
      <TaxResidencyForm
        without={['AE']}
        taken={crsList.map(({ country }) => country)}
        reasons={tinReasons}
        explained="REAS_B"
        onSave={add}
      />
    </Page>
  )
}
