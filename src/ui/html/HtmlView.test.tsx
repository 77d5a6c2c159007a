/*
 * Renders HTML fragments and compares the words that reach the screen. The helpers flatten the
 * drawn tree into one string per paragraph, so a break inside a paragraph shows as a new line and
 * a new paragraph as a new entry. Later cases press a link and pass in a caller's own drawing
 * rule.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'

import {Text} from '../Text'
import {HtmlView, type RenderNode} from './HtmlView'

type Drawn = string | {children: Drawn[]}
const wordsOf = (node: Drawn): string =>
  typeof node === 'string' ? node : node.children.map(wordsOf).join('')

async function paragraphsOf(html: string, renderNode?: RenderNode) {
  await render(<HtmlView html={html} renderNode={renderNode} />)
  return screen.getByTestId('htmlViewTI').children.map(wordsOf)
}

test.each([
  ['a &amp; <b>b</b>&nbsp;&#x1F3AE;', ['a & b\u00a0🎮']],
  ['<p>a</p>\n<p>b</p>c', ['a', 'b', 'c']],
  ['<div>a<p>b</p> <p>c</p>\n<p>d</p>e</div>', ['a\nb\nc\nd\ne']],
  ['a<br>b<br />\r\nc\nd', ['a\nb\nc\nd']],
  ['<ol>\n <li>a<ul><li>b</ul></li>\n <li>c</ol>', ['1. a\n• b\n2. c']],
  ['<table><tbody><tr><td>a<td>b<tr><td>c</table>', ['a   b\nc']],
  ['a<script>b</script><style>c</style><iframe>d</iframe><img src=x onerror=e>f', ['af']],
  ['<constructor>a</constructor></b><font>b<i class=', ['ab']],
  ['', []],
])('%j reads %j', async (html, paragraphs) => {
  expect(await paragraphsOf(html)).toEqual(paragraphs)
})

test('thousands of nested tags still show their words', async () => {
  // Tags past the depth limit add their content to the list of the tag around them, so the
  // recursive drawing stays shallow.
  expect(await paragraphsOf(`${'<b>'.repeat(5000)}a`)).toEqual(['a'])
})

test('only a web address is a link', async () => {
  const others = ['javascript:alert(1)', ' JaVa\nscript:x//https://a', 'nuvexa://cart', '//a.test']
  const links = [...others, 'https://contoh.test/?a=1&amp;b=2']
  await render(<HtmlView html={links.map(href => `<a href="${href}">buka</a>`).join('')} />)

  // This query fails on more than one match, so it also proves that the other four are no links.
  await fireEvent.press(screen.getByRole('link'))
  await waitFor(() => expect(Linking.openURL).toHaveBeenCalledWith('https://contoh.test/?a=1&b=2'))
})

test("the caller's rule replaces the view's, line breaks included, and leaves it the rest", async () => {
  const renderNode: RenderNode = ({name}, children) => {
    if (name === 'p') return <Text>[{children}]</Text>
    // Null counts as drawn, with nothing to show; undefined hands the element back to the view.
    return name === 'br' ? null : undefined
  }
  const html = '<div><p>a<br>b</p><p>c</p><ul><li>d</ul><p>e</p></div>'
  expect(await paragraphsOf(html, renderNode)).toEqual(['[ab][c]\n• d\n[e]'])
})
