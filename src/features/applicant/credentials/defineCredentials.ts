import type { ClientType } from '@/core/network/clientType'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import type { FamilyTypes } from '@/core/state/requestState'
import { encryptPassword } from '@/features/access/registration/encryptPassword'

/** Other fields are added to the body. */
export type Credentials = { username: string; password: string; [field: string]: unknown }
type Body = { status?: string; data?: { signup?: string; status?: string } }
type Options = { url: string; client: ClientType; types?: FamilyTypes; succeeded: (body: Body) => boolean }

/** Defines the order that creates a new customer's user name and password. Without the bank's keys nothing is sent. */
export const defineCredentials = (name: string, { url, ...options }: Options) =>
  defineOrder<Credentials, unknown>(
    name,
    async ({ username, password, ...more }) => {
      const { encPassword, challengeToken } = await encryptPassword(password)
      return post(url, { ...more, userId: username, encAesKey: challengeToken, password: encPassword })
    },
    options,
  )
