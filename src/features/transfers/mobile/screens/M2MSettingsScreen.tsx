import { useTranslation } from 'react-i18next'
import { Icon, ListPage, OutlinedCard, Text } from '@/core/components'
import { EditIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { ROUTE_M2M_REGISTRATION_FORM, ROUTE_M2M_SETTINGS_EDIT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { accountText } from '@/features/beneficiaries/shared/status'
import { formatMobile } from '@/core/utils/masks'
import { type Bank, type Registration, retriveRegistration } from '../state'
import { useBankList } from '../useBankList'

export default function M2MSettingsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const list = useRead(retriveRegistration, undefined, { hidesStale: true })
  const users = list.response?.users ?? []
  const banks = useBankList({ skip: !users.some(({ bankId }) => bankId) })
  const register = () => navigation.navigate(ROUTE_M2M_REGISTRATION_FORM, { autoPopulate: true, fromSettings: true })
  return (
    <ListPage
      cards
      title={t('global.settings')}
      state={list}
      items={users}
      empty={{
        title: t('moneyTransfer.m2m.settings.none'),
        action: { label: t('moneyTransfer.m2m.registration.bottomCta'), onPress: register },
      }}
      row={(registration) => (
        <M2MRegistrationCard
          {...registration}
          bankData={banks.response}
          goToEditScreen={() => navigation.navigate(ROUTE_M2M_SETTINGS_EDIT, { registration })}
        />
      )}
    />
  )
}

type CardProps = Registration & { bankData: Bank[] | null; goToEditScreen: () => void }

function M2MRegistrationCard({ mobileNumber, creditAccountNumber, bankId, bankData, goToEditScreen }: CardProps) {
  const { t } = useTranslation()
  const bankName = bankId ? bankData?.find(({ bankCode }) => bankCode === bankId)?.bankName : t('global.velmoraBank')
  return (
    <OutlinedCard
      head={
        <>
          <Text grey variant="paragraph5">
            {t('moneyTransfer.m2m.settings.mobileNumberLabel')}
          </Text>
          <Text variant="subtitle2Bold">{formatMobile(mobileNumber)}</Text>
        </>
      }
      control={
        <Icon chip touchable aria-label={t('common.edit')} onPress={goToEditScreen}>
          <EditIcon />
        </Icon>
      }
    >
      <ReviewList
        rows={[
          { label: t('moneyTransfer.m2m.settings.bankName'), value: bankName },
          {
            label: t(bankId ? 'moneyTransfer.m2m.settings.iban' : 'moneyTransfer.m2m.settings.creditAccountLabel'),
            value: accountText(creditAccountNumber),
          },
        ]}
      />
    </OutlinedCard>
  )
}
