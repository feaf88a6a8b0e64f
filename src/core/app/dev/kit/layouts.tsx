import { type ReactNode, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { StickyFooterButtons } from '@/core/components/buttons/StickyFooterButtons'
import { IconTile } from '@/core/components/cards/IconTile'
import { ShadowCard } from '@/core/components/cards/ShadowCard'
import { FromToConnector } from '@/core/components/containers/FromToConnector'
import { FullWidth } from '@/core/components/containers/FullWidth'
import { GreySection } from '@/core/components/containers/GreySection'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { AppHeaderWithLanguage } from '@/core/components/headers/AppHeaderWithLanguage'
import * as Layout from '@/core/components/layouts/family'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

const story = 'Your money is protected. We ask for a code whenever somebody new is paid. '.repeat(24)

const Blocks = () => (
  <>
    <Text variant="heading4">Review your transfer</Text>
    <Spacer size="md" />
    <FromToConnector from={<Text>Current account</Text>} to={<Text>Sara Al Marri</Text>} />
    <Spacer size="md" />
    <FullWidth verticalPadding={16} horizontalPadding={24}>
      <Text>A band from edge to edge</Text>
    </FullWidth>
    <Spacer size="md" />
    <GreySection>
      <Text>A grey section</Text>
    </GreySection>
    <Spacer size="md" />
    <ShadowCard style={{ padding: 16 }} onSelect={() => {}}>
      <Text>A card that can be pressed</Text>
    </ShadowCard>
    <Spacer size="md" />
    <IconTile title="Your cards could not be loaded" desc="Tap to refresh" onPress={() => {}} />
  </>
)

const footer = (
  <StickyFooterButtons
    buttonLabel="Confirm"
    showSecondaryTopButton
    secondaryTopButtonLabel="Change"
    onClick={() => {}}
  />
)

const pages: Record<string, ReactNode> = {
  Scrollable: (
    <Layout.Scrollable header={<AppHeader headerText="Send money" />} footer={footer}>
      <Blocks />
    </Layout.Scrollable>
  ),
  Picture: (
    <Layout.Base
      header={<AppHeader headerText="Welcome" hideRight />}
      imageBgProps={{ showImageBackground: true }}
      footer={footer}
    >
      <Text variant="heading4">A page over the segment's picture</Text>
    </Layout.Base>
  ),
  'Header picture': (
    <Layout.Scrollable
      header={<AppHeader headerText="Your benefits" />}
      imageBgProps={{ showImageBackground: true, headerOnly: true, headerHeight: 200 }}
    >
      <Blocks />
    </Layout.Scrollable>
  ),
  Start: (
    <Layout.PreLaunch header={<AppHeaderWithLanguage />}>
      <View style={{ flex: 1, justifyContent: 'flex-end' }}>
        <Text variant="heading3" color="#fff">
          Banking that grows with you
        </Text>
        <Spacer size="lg" />
        <Button primary>Sign in</Button>
      </View>
    </Layout.PreLaunch>
  ),
  Sticky: (
    <Layout.StickyButtonLayout headerText="Terms" btnText="I agree">
      <Text heighted>{story}</Text>
    </Layout.StickyButtonLayout>
  ),
  Floating: (
    <Layout.StickyButtonLayout
      headerText="Terms"
      isButtonFloating
      btnText={({ scrollingUp }) => (scrollingUp ? 'Go to the end' : '↓')}
    >
      <Text heighted>{story}</Text>
    </Layout.StickyButtonLayout>
  ),
  'Signed in': (
    <Layout.Auth>
      <Text>A product's page</Text>
    </Layout.Auth>
  ),
}

export default function LayoutsSection() {
  const [shown, setShown] = useState('')
  const { width, height } = useWindowDimensions()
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
