import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Flex } from '@/core/components/containers/Flex'
import { Auth as AuthHeader } from '@/core/components/headers/Auth'
import { AuthBase } from './AuthBase'

type Props = { header?: ReactNode; footer?: ReactNode; children?: ReactNode }

/** The page of a product, with the header of signed-in pages. */
export const Auth = ({ header = <AuthHeader />, footer, children }: Props) => (
  <AuthBase>
    <Flex>
      <View style={{ flexGrow: 0.07 }}>{header}</View>
      {children}
      {footer && <View style={{ flexGrow: 1, paddingHorizontal: 0 }}>{footer}</View>}
    </Flex>
  </AuthBase>
)
