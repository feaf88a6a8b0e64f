/*
 * Centres the given picture at a fixed 250 by 250. The caller's layout properties are spread last,
 * so they can replace the centring.
 */
import type { ComponentType } from 'react'
import { Flex, type FlexProps } from '@/core/components/containers/Flex'
import type { IllustrationProps } from '@/core/components/messages/illustrations'

type Props = Omit<FlexProps, 'children'> & { Illustration: ComponentType<IllustrationProps> }

/** A centred picture. */
export const IllustrationView = ({ Illustration, ...flex }: Props) => (
  <Flex alignItems="center" {...flex}>
    <Illustration width={250} height={250} />
  </Flex>
)
