import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { type ROUTE_TRANSFERS_CHOOSE_ACCOUNT, ROUTE_TRANSFERS_SELECT_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { TransferType } from '@/features/beneficiaries/vocabulary'
import { OwnAccountsView } from '../../flow/components/OwnAccountsView'
import { SourceAndBeneficiaryView } from '../../flow/components/SourceAndBeneficiaryView'
import { TransferSources } from '../../flow/components/TransferSources'
import { getHeaderText } from '../../flow/transferStepHelpers'
import type { AccountChoice } from '../../flow/types'
import { fetchMoneyTransferSourceAccounts } from '../state'
import '../../flow/texts'

export default function TransfersChooseAccountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_TRANSFERS_CHOOSE_ACCOUNT>) {
  const { t } = useTranslation()
  const { beneficiaryDetails: bene, type = bene ? TransferType.QUICK_REMIT : TransferType.WITHIN_CIF } =
    route.params ?? {}
  const listing = useRead(fetchMoneyTransferSourceAccounts, { type })
  const next = (choice: AccountChoice) =>
    navigation.navigate(ROUTE_TRANSFERS_SELECT_AMOUNT, { transferInfo: { ...choice, type } })
  return (
    <Page title={getHeaderText(t, type)} progress={0.25}>
      <TransferSources state={listing}>
        {(sources) =>
          type === TransferType.WITHIN_CIF ? (
            <OwnAccountsView sources={sources} onContinue={next} />
          ) : (
            <SourceAndBeneficiaryView
              {...{ type, bene, sources }}
              countryCode={bene?.bankCountryISO}
              onContinue={next}
            />
          )
        }
      </TransferSources>
    </Page>
  )
}
