import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import { ListRow, Text } from '@/core/components'
import { PiggyBankIcon, WalletIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { ThemeProvider } from '@/core/theme/theme'
import { useAppTheme } from '@/themes/useAppTheme'
import { AccountTypes, ProductTypes } from '../../../shared/casaConstants'
import { setSelectedProductCode } from '../../customerRecord'
import { isEmployed } from '../../employment/employmentRules'
import { employmentInfoSelector } from '../../employment/state'
import { AccountPicture, IslamicPicture } from '../../pictures'
import {
  type AccountChoice,
  getAdjustEventProductSelection,
  getProductCodeLabel,
  getThemeToApply,
  getThemeToApplyAsPerProduct,
  retailIn,
} from '../productSelectionHelpers'

/** The accounts of one product type, in its colours. A current account needs an income from work. */
export function AccountTypeList({ productType, gold }: Omit<AccountChoice, 'accountType'>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { select } = useAppTheme()
  const { businessType } = useAppSelector(employmentInfoSelector)
  const { logAnalyticEvents } = useCasaJourneyAnalytics('ProductSelection', 'ChooseAccount')
  const isIslamic = productType === ProductTypes.ISLAMIC

  const open = (accountType: string, gaEventName: string) => {
    const choice = { accountType, productType, gold }
    const { productCode, productLabel } = getProductCodeLabel(gold, productType, accountType)
    dispatch(setSelectedProductCode(productCode))
    logAnalyticEvents(
      { adjustVelmoraEventName: getAdjustEventProductSelection(choice), gaEventName },
      { productType, productLabel, accountType },
    )
    select(retailIn(getThemeToApplyAsPerProduct(gold, productType)))
    navigation.navigate(ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION, choice)
  }

  return (
    <ThemeProvider theme={getThemeToApply(gold, productType)}>
      <View style={styles.picture}>
        {isIslamic ? <IslamicPicture width={180} /> : <AccountPicture width={180} />}
        <Text grey align="center">
          {t(
            isIslamic
              ? 'codes.casa.onboarding.productSelection.islamicAbout'
              : 'codes.casa.onboarding.productSelection.conventionalAbout',
          )}
        </Text>
      </View>
      {isEmployed(businessType) && (
        <ListRow
          icon={<WalletIcon />}
          title={t('codes.casa.onboarding.productSelection.currentAccount')}
          text={t('codes.casa.onboarding.productSelection.knowYourBenefits')}
          onPress={() => open(AccountTypes.CURRENT_ACCOUNT, 'CASA_ProductSelect_Account_Current')}
        />
      )}
      <ListRow
        icon={<PiggyBankIcon />}
        title={t('codes.casa.onboarding.productSelection.savingsAccount')}
        text={t('codes.casa.onboarding.productSelection.knowYourBenefits')}
        onPress={() => open(AccountTypes.SAVINGS_ACCOUNT, 'CASA_ProductSelect_Account_Savings')}
      />
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md } })
