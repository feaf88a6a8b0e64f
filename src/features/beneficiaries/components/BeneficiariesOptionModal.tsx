/*
 * Reads the service types, narrows them to the kinds on offer, and lists those in a sheet. Loaded
 * stands between the read and the rows and hands the rows their kinds. Pressing a row closes the
 * sheet and starts the journey of that kind, by way of the country list for international and
 * quick remit.
 */
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow, Loaded, Sheet } from '@/core/components'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_COUNTRY_LIST } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { kinds } from '../add/kinds'
import type { BeneficiaryKind } from '../shared/beneficiaryEnums'
import { IconForTransferType } from '../shared/IconForTransferType'
import { offeredKinds } from '../shared/listRules'
import { TransferType } from '../shared/vocabulary'
import { backToList } from '../shared/ways'
import { beneficiariesServiceType } from '../state'

/** Asks for the kind of beneficiary to add, and opens its journey. */
export function BeneficiariesOptionModal({ visible, onHide }: { visible: boolean; onHide: (visible: false) => void }) {
  const { t } = useTranslation()
  const { isActionRestricted } = useEntitlement()
  const serviceTypes = useRead(beneficiariesServiceType)
  // Stays undefined until the service types arrive. It takes the place of the raw response in the
  // state given to Loaded, which keeps the other fields of the read.
  const options =
    serviceTypes.response &&
    offeredKinds(serviceTypes.response, isActionRestricted(ActionKeys.MONEYTRANSFERS_QUICKREMIT_VIEW))

  const open = (kind: BeneficiaryKind) => {
    // The sheet is asked to close before the next screen opens, so that it isn't left over that
    // screen.
    onHide(false)
    // The other kinds need no country here, so their first screen opens without params.
    if (kind !== TransferType.INTERNATIONAL && kind !== TransferType.QUICK_REMIT) return navigate(kinds[kind].first)
    navigate(ROUTE_COUNTRY_LIST, {
      type: kind,
      isGoBack: false,
      countryContainerHeaderProps: { title: t(kinds[kind].title), progress: 0.1 },
      // The chosen country becomes a param of the kind's first screen.
      onSelect: (selectedCountry) => navigate(kinds[kind].first, { selectedCountry }),
      onExitConfirm: backToList,
    })
  }

  return (
    <Sheet
      visible={visible}
      onDismiss={() => onHide(false)}
      title={t('moneyTransferBeneficiaries.chooseABeneficiaryType')}
    >
      <Loaded state={{ ...serviceTypes, response: options }} onRetry={serviceTypes.retry}>
        {(offered) => (
          <View>
            {offered.map((kind) => (
              <ListRow
                key={kind}
                testID={kind}
                left={IconForTransferType[kind]}
                title={t(`moneyTransferBeneficiaries.serviceType.${kind}`)}
                text={t(`moneyTransferBeneficiaries.getServicesTranslation.${kind}`)}
                onPress={() => open(kind)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </Sheet>
  )
}
