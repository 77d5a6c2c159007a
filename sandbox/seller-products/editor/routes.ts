/*
 * Serves the form in which a seller adds or edits a product with all its variations. The GET
 * routes supply the choices for the form and the present data of a product, and the two POST
 * routes save it. Both saves read the whole form first, then let `prepareVariation` check every
 * posted variation, and only then run the functions it returned, so no variation is stored while
 * another may still be refused. Variations belong together by sharing one parent object, which
 * holds their common name and description.
 */
import {rowOf, type Product} from '../../catalogue/model.ts'
import {categories} from '../../catalogue/seed/categories.ts'
import {variants} from '../../catalogue/seed/taxonomy.ts'
import {addressOf, createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {openForm} from '../../frame/lists.ts'
import {readQuery} from '../../frame/read.ts'
import {codesInStock} from '../../orders/codeStock.ts'
import {
  goodsOf,
  newParent,
  ownStore,
  ownVariation,
  parentOf,
  removeVariation,
  variationsOf,
} from '../shelf.ts'
import {EVERY_SERVER, groupsForSellers, serversForSellers} from './places.ts'
import {readChoice, readProduct} from './productForm.ts'
import {isKilatUpdatable, pictureId, prepareVariation} from './variations.ts'

export const editorRoutes = createArea()

const choiceOf = ({id, name}: {id: string; name: string}) => ({id, name})

// The buyers' filters request the next two paths too, but always with a `slug`. Those requests are
// passed on to the catalogue's own routes.
editorRoutes.get('/marketplace/servers/listmobile', async (c, next) => {
  // The test is for the key, so even an empty `slug=` hands the request on.
  if ('slug' in c.req.query()) return next()
  return ok(c, serversForSellers(readQuery(c, ['brandid']).brandid).map(choiceOf))
})

editorRoutes.get('/marketplace/groups/listmobile', async (c, next) => {
  if ('slug' in c.req.query()) return next()
  const {categoryid, brandid} = readQuery(c, ['categoryid', 'brandid'])
  return ok(c, groupsForSellers(categoryid, brandid).map(choiceOf))
})

editorRoutes.get('/store/product/variation', c => {
  ownStore(c)
  const {groupid} = readQuery(c, ['groupid'])
  return ok(c, [...variants.values()].filter(one => one.groupId === groupid).map(choiceOf))
})

editorRoutes.get('/store/product/detail', c => {
  // The id is that of one variation, but the answer covers its whole product. Category, brand,
  // server and group are taken from the requested variation.
  const product = ownVariation(c, readQuery(c, ['id']).id)
  const parent = parentOf(product)
  // The `id` in the answer is therefore the parent's, which the update expects as `productid`. For
  // a seeded variation "12" without a parent, `parentOf` makes "512".
  return ok(c, {
    ...parent,
    category_id: product.categoryId,
    category_name: rowOf(categories, product.categoryId).name,
    brand_id: product.brandId,
    server_id: product.serverId ?? EVERY_SERVER.id,
    group_id: product.groupId,
    data_variant: variationsOf(c.var.state, parent).map(one => variationRecord(c, one)),
  })
})

editorRoutes.post('/marketplace/product/add', c => {
  const store = ownStore(c)
  const form = openForm(c)
  const {texts, place, variations} = readProduct(form)
  form.finish()

  const target = {store, parent: newParent(texts), place}
  // `map` ends before `forEach` begins, so all checks precede the first change. The parent is
  // created once and shared, since `variationsOf` compares parents by identity.
  variations.map(posted => prepareVariation(c, target, posted)).forEach(carryOut => carryOut())
  return ok(c, null, 'Produk berhasil ditambahkan')
})

editorRoutes.post('/marketplace/product/update', c => {
  const {state} = c.var
  const store = ownStore(c)
  const form = openForm(c)
  const productId = form.text('productid')
  const {texts, place, variations} = readProduct(form)
  readChoice(form, 'preorder', '0')
  readChoice(form, 'status', '1')
  for (const i of variations.keys()) {
    readChoice(form, `variationgrosirmin[${i}]`, 'null')
    readChoice(form, `variationgrosir[${i}]`, 'null')
  }
  const deletedImages = form.texts('deletedimage')
  form.finish()

  // `parentOf` also creates the parents that seeded products still lack, so their ids can be found
  // here.
  const parents = goodsOf(state, store).map(parentOf)
  const parent = parents.find(({id}) => id === productId) ?? refuse('Produk tidak ditemukan')

  // The app sends no ids of variations. So a variation on the server is found by its name, which
  // can't be changed. A variation that the app leaves out is deleted.
  const unclaimed = new Set(variationsOf(state, parent))
  // With A and B stored and A and C posted, A is changed, C is added, and B stays in `unclaimed`
  // and is removed.
  const deeds = variations.map(posted => {
    const stored = [...unclaimed].find(({name}) => name === posted.name)
    // A stored variation can be claimed once. A second posted one of the same name finds nothing
    // here and is prepared as new.
    if (stored) unclaimed.delete(stored)
    return prepareVariation(c, {store, parent, place, deletedImages}, posted, stored)
  })
  // Deleted variations go first, since another one may get their unsold codes.
  unclaimed.forEach(product => removeVariation(state, product))
  deeds.forEach(carryOut => carryOut())
  // The parent is changed in place, because its variations hold a reference to this very object.
  Object.assign(parent, texts)
  return ok(c, null, 'Produk berhasil diubah')
})

const labelText = (isOn: boolean) => (isOn ? 'Aktif' : 'Tidak Aktif')

/**
 * The picture ids come from the same `pictureId` that `prepareVariation` compares with the posted
 * `deletedimage` values, so the two must stay in step.
 */
const variationRecord = (c: Call, product: Product) => ({
  variation_id: product.id,
  variation_name: product.name,
  variation_price: String(product.price),
  variation_stock: String(product.stock),
  variation_instant_status: labelText(product.isInstant),
  variation_tenmin_status: labelText(product.isKilat),
  variation_code: product.isInstant ? codesInStock(c.var.state, product) : [],
  is_kilat_status_updatable: isKilatUpdatable(product),
  product_image: product.pictures.map(path => ({
    image_id: pictureId(product, path),
    image_url: addressOf(c, path),
  })),
})
