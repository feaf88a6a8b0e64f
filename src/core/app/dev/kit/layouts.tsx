/*
 * Offers a button for each sample page and opens the chosen one in a full screen, because the
 * layouts shown are meant to fill a whole window. The pages sit in one record whose keys are both
 * the button texts and the lookup keys, so adding an entry is all a new page needs. Their bodies
 * are built from shared pieces: a set of blocks, a long text and a footer. The only state is the
 * name of the open page.
 */
import { type ReactNode, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import { Button } from '@/core/components/buttons/Button'
import { StickyFooterButtons } from '@/core/components/buttons/StickyFooterButtons'
import { IconTile } from '@/core/components/cards/IconTile'
import { Container, GreySection, Layout, ScrollablePage, ShadowCard } from '@/core/components/older'
import { FromToConnector } from '@/core/components/containers/FromToConnector'
import RouteErrorScreen from '@/core/components/errors/RouteErrorScreen'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { AppHeaderWithLanguage } from '@/core/components/headers/AppHeaderWithLanguage'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

/**
 * Repeated 24 times to give the pages something long to scroll. The space at the end of each text
 * keeps the repeats apart. It is a function so that say runs when a page is drawn, not when the
 * module loads.
 */
const story = () =>
  say(
    'Your money is protected. We ask for a code whenever somebody new is paid. ',
    'أموالك محمية. نطلب رمزاً كلما دفعت لشخص جديد. ',
  ).repeat(24)

/**
 * The common body of several pages, with a band, a grey section and a card whose differing widths
 * and edges show how a layout pads its content. The empty handlers are there so that the card and
 * the tile count as pressable.
 */
const Blocks = () => (
  <>
    <Text variant="heading4">{say('Review your transfer', 'راجع تحويلك')}</Text>
    <Spacer size="md" />
    <FromToConnector
      from={<Text>{say('Current account', 'الحساب الجاري')}</Text>}
      to={<Text>{say('Sara Al Marri', 'سارة المري')}</Text>}
    />
    <Spacer size="md" />
    <Container.FullWidth verticalPadding={16} horizontalPadding={24}>
      <Text>{say('A band from edge to edge', 'شريط من حافة إلى حافة')}</Text>
    </Container.FullWidth>
    <Spacer size="md" />
    <GreySection>
      <Text>{say('A grey section', 'قسم رمادي')}</Text>
    </GreySection>
    <Spacer size="md" />
    <ShadowCard style={{ padding: 16 }} onSelect={() => {}}>
      <Text>{say('A card that can be pressed', 'بطاقة يمكن الضغط عليها')}</Text>
    </ShadowCard>
    <Spacer size="md" />
    <IconTile
      title={say('Your cards could not be loaded', 'تعذر تحميل بطاقاتك')}
      desc={say('Tap to refresh', 'اضغط للتحديث')}
      onPress={() => {}}
    />
  </>
)

/**
 * Called as a plain function, so the layouts receive the buttons' element itself as their footer,
 * and a fresh one for each page.
 */
const footer = () => (
  <StickyFooterButtons
    buttonLabel={say('Confirm', 'تأكيد')}
    showSecondaryTopButton
    secondaryTopButtonLabel={say('Change', 'تغيير')}
    onClick={() => {}}
  />
)

/**
 * Creating these elements is cheap, since a page mounts only once its element is placed in the
 * tree. "Picture" and "Header picture" use the same image option, the latter limited to a header
 * 200 high. "Sticky" and "Floating" share a layout too, but the floating one passes a function as
 * btnText, so its label can follow the scroll direction. "Failure" is handed a route object built
 * by hand, as no navigation leads to it here.
 */
const drawPages = (): Record<string, ReactNode> => ({
  Scrollable: (
    <Layout.Scrollable header={<AppHeader headerText={say('Send money', 'تحويل الأموال')} />} footer={footer()}>
      <Blocks />
    </Layout.Scrollable>
  ),
  Picture: (
    <Layout.Base
      header={<AppHeader headerText={say('Welcome', 'أهلاً بك')} hideRight />}
      imageBgProps={{ showImageBackground: true }}
      footer={footer()}
    >
      <Text variant="heading4">{say("A page over the segment's picture", 'صفحة فوق صورة الشريحة')}</Text>
    </Layout.Base>
  ),
  'Header picture': (
    <Layout.Scrollable
      header={<AppHeader headerText={say('Your benefits', 'مزاياك')} />}
      imageBgProps={{ showImageBackground: true, headerOnly: true, headerHeight: 200 }}
    >
      <Blocks />
    </Layout.Scrollable>
  ),
  Start: (
    <Layout.PreLaunch header={<AppHeaderWithLanguage />}>
      <View style={{ flex: 1, justifyContent: 'flex-end' }}>
        <Text variant="heading3" color="#fff">
          {say('Banking that grows with you', 'خدمات مصرفية تنمو معك')}
        </Text>
        <Spacer size="lg" />
        <Button primary>{say('Sign in', 'تسجيل الدخول')}</Button>
      </View>
    </Layout.PreLaunch>
  ),
  Sticky: (
    <Layout.StickyButtonLayout headerText={say('Terms', 'الشروط')} btnText={say('I agree', 'أوافق')}>
      <Text heighted>{story()}</Text>
    </Layout.StickyButtonLayout>
  ),
  Floating: (
    <Layout.StickyButtonLayout
      headerText={say('Terms', 'الشروط')}
      isButtonFloating
      btnText={({ scrollingUp }) => (scrollingUp ? say('Go to the end', 'إلى النهاية') : '↓')}
    >
      <Text heighted>{story()}</Text>
    </Layout.StickyButtonLayout>
  ),
  'Header scrolls away': (
    <ScrollablePage header={<AppHeader headerText={say('Terms', 'الشروط')} />}>
      <Text heighted>{story()}</Text>
    </ScrollablePage>
  ),
  'Button at the bottom': (
    <View style={{ flex: 1, backgroundColor: '#fff' }}>
      <Layout.BaseLayoutWOFlex header={<AppHeader headerText={say('Send money', 'تحويل الأموال')} />}>
        <Blocks />
        <Container.AbsoluteBottomContainer style={{ paddingBottom: 16 }}>
          <Button>{say('Confirm', 'تأكيد')}</Button>
        </Container.AbsoluteBottomContainer>
      </Layout.BaseLayoutWOFlex>
    </View>
  ),
  Tabs: (
    <TabbedPage
      title={say('Requests', 'الطلبات')}
      tabs={[
        { label: say('Active', 'نشطة'), badge: 2, content: <Blocks /> },
        { label: say('Past', 'سابقة'), content: <Text heighted>{story()}</Text> },
      ]}
    />
  ),
  Failure: <RouteErrorScreen route={{ params: { button: { text: say('Back', 'رجوع') } } }} />,
  'Signed in': (
    <Layout.Auth>
      <Text>{say("A product's page", 'صفحة منتج')}</Text>
    </Layout.Auth>
  ),
})

export default function LayoutsSection() {
  // An empty string means that no page is open: it makes visible false, and looking it up in the
  // record gives undefined, which renders nothing. For that reason no page may have an empty name.
  const [shown, setShown] = useState('')
  // The page is wrapped in a View of exactly this size, giving layouts that stretch with flex a
  // definite height to fill. The hook renders again when the window changes, for instance on
  // rotation.
  const { width, height } = useWindowDimensions()
  // Built again on each render, so the texts from say are read afresh; built once at module level,
  // they would stay as they were at load.
  const pages = drawPages()
  // Closing clears the name, which hides the full screen and removes the page in the same render,
  // so a page opened again starts with fresh state.
  return (
    <View style={{ gap: 8 }}>
      {Object.keys(pages).map((name) => (
        <Button key={name} transparent onPress={() => setShown(name)}>
          {`Page: ${name}`}
        </Button>
      ))}
      <FullScreen visible={Boolean(shown)} onRequestClose={() => setShown('')}>
        <View style={{ width, height }}>{pages[shown]}</View>
      </FullScreen>
    </View>
  )
}
