import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { GqlQuery, gql, useCmsQuery, withGraphQLClient } from './graphQLFacade'

const query = gql`query ($id: String) { item(path: $id) { title } }`

test('a screen gets the content that it asks for, and the next screen what is remembered', async () => {
  const answer = JSON.stringify({ data: { item: { title: 'Travel in comfort', __typename: 'Item' } } })
  const fetch = jest.fn(async () => new Response(answer))
  globalThis.fetch = fetch as never
  const Page = withGraphQLClient(({ heading }: { heading: string }) => {
    const { data } = useCmsQuery<{ title: string }>(query, { variables: { id: 'card' } }, GqlQuery.GetById)
    return <Text>{`${heading}: ${data?.title ?? '…'}`}</Text>
  })
  render(<Page heading="Card" />)
  expect(await screen.findByText('Card: Travel in comfort')).toBeTruthy()
  render(<Page heading="Offer" />)
  expect(screen.getByText('Offer: Travel in comfort')).toBeTruthy()
  expect(fetch).toHaveBeenCalledTimes(1)
})
