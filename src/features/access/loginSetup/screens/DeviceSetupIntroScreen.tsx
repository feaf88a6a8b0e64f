import { useTranslation } from 'react-i18next'
import { AppHeader, Button, Container, ICON_SIZE, Icon, Layout, Spacer, Title, Typography } from '@/core/components'
import { LockIcon } from '@/core/components/icons/drawings'
import { ROUTE_ENABLE_FACE, ROUTE_PASSCODE_SELECT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import '../texts'

/** Offers a passcode or the face for the next sign-in. */
export default function DeviceSetupIntroScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  return (
    <Layout.Base header={<AppHeader hideLeft hideRight />}>
      <Title.Underlined text={t('deviceSetup.intro.title')} />
      <Typography.SubHeading>{t('deviceSetup.intro.subTitle')}</Typography.SubHeading>
      <Container.Flex alignItems="center" justifyContent="center">
        <Icon chip chipSize={160} size={ICON_SIZE.XXXXL}>
          <LockIcon />
        </Icon>
      </Container.Flex>
      <Button testID="continue-passcode" onPress={() => navigation.navigate(ROUTE_PASSCODE_SELECT)}>
        {t('lable.continue')}
      </Button>
      <Spacer size="sm" />
      <Button link testID="skip-passcode" onPress={() => navigation.navigate(ROUTE_ENABLE_FACE)}>
        {t('lable.skip')}
      </Button>
    </Layout.Base>
  )
}
