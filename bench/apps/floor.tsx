// The least that our libraries can do: products from the sandbox as plain cards in three columns.
// It imports nothing of the app, so that it stays the same yardstick while the app changes.
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {FlashList} from '@shopify/flash-list'
import {QueryClient, QueryClientProvider, useInfiniteQuery} from '@tanstack/react-query'
import {registerRootComponent} from 'expo'
import {Text, View} from 'react-native'

type Product = {variation_name: string; variation_price_text: string; product_image: string[]}

async function getProducts(page: number): Promise<Product[]> {
  const answer = await fetch(`/api/marketplace/products/terbaru?limit=24&page=${page}`)
  return (await answer.json()).data
}

const PICTURE = {width: '100%', aspectRatio: 1}

const renderCard = ({item}: {item: Product}) => (
  <View style={{height: 200, padding: 6}}>
    {/* The element that the app draws in a browser, so that neither side pays for a library. */}
    <img src={item.product_image[0]} alt="" loading="lazy" decoding="async" style={PICTURE} />
    <Text numberOfLines={2}>{item.variation_name}</Text>
    <Text>Rp{item.variation_price_text}</Text>
  </View>
)

function Products() {
  const {data, fetchNextPage} = useInfiniteQuery({
    queryKey: ['products'],
    queryFn: ({pageParam}) => getProducts(pageParam),
    initialPageParam: 1,
    getNextPageParam: (rows, pages) => (rows.length > 0 ? pages.length + 1 : undefined),
  })
  return (
    <FlashList
      data={data?.pages.flat()}
      numColumns={3}
      renderItem={renderCard}
      onEndReached={() => fetchNextPage({cancelRefetch: false})}
    />
  )
}

const Account = () => <Text>Tamu</Text>

const Tab = createBottomTabNavigator()
const Tabs = () => (
  <Tab.Navigator screenOptions={{headerShown: false, tabBarIcon: () => null}}>
    <Tab.Screen name="Produk" component={Products} />
    <Tab.Screen name="Akun" component={Account} />
  </Tab.Navigator>
)

const Stack = createNativeStackNavigator()
const queryClient = new QueryClient()
const FloorApp = () => (
  <QueryClientProvider client={queryClient}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Tabs" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>
  </QueryClientProvider>
)

registerRootComponent(FloorApp)
