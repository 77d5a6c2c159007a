// The floor app is a minimal app to compare ours with. It uses the same libraries, and shows
// products from the sandbox as plain cards in three columns. It imports nothing of our app, so that
// it stays the same while our app changes.
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import {FlashList} from '@shopify/flash-list'
import {QueryClient, QueryClientProvider, useInfiniteQuery, useQuery} from '@tanstack/react-query'
import {registerRootComponent} from 'expo'
import {Text, View} from 'react-native'

type Product = {
  variation_slug: string
  variation_name: string
  variation_price_text: string
  product_image: string[]
}
type Routes = {Tabs: undefined; Product: {slug: string}}

const navigation = createNavigationContainerRef<Routes>()

async function getProducts(page: number): Promise<Product[]> {
  const answer = await fetch(`/api/marketplace/products/terbaru?limit=24&page=${page}`)
  return (await answer.json()).data
}

async function getProduct(slug: string): Promise<Product> {
  const answer = await fetch(`/api/marketplace/products?id=&slug=${slug}`)
  return (await answer.json()).data[0]
}

const PICTURE = {width: '100%', aspectRatio: 1}

const renderCard = ({item}: {item: Product}) => (
  <View style={{height: 200, padding: 6}}>
    {/* In a browser, the app shows its pictures by this element too, so neither of the two apps
        has the cost of a picture library. */}
    <img
      src={item.product_image[0]}
      alt=""
      loading="lazy"
      decoding="async"
      style={PICTURE}
      onClick={() => navigation.navigate('Product', {slug: item.variation_slug})}
    />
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

function ProductPage({route: {params}}: NativeStackScreenProps<Routes, 'Product'>) {
  const {data} = useQuery({
    queryKey: ['product', params.slug],
    queryFn: () => getProduct(params.slug),
  })
  if (!data) return null
  return (
    <View>
      <Text onPress={navigation.goBack}>Kembali</Text>
      <img src={data.product_image[0]} alt="" decoding="async" style={PICTURE} />
      <Text>{data.variation_name}</Text>
      <Text testID="productPriceTI">Rp{data.variation_price_text}</Text>
    </View>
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

const Stack = createNativeStackNavigator<Routes>()
const queryClient = new QueryClient()
const FloorApp = () => (
  <QueryClientProvider client={queryClient}>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Product" component={ProductPage} />
      </Stack.Navigator>
    </NavigationContainer>
  </QueryClientProvider>
)

registerRootComponent(FloorApp)
