const {AndroidConfig, CodeGenerator, withMainActivity} = require('expo/config-plugins')

const DROP_OLD_INTENT = `
    val isFromRecents = ((intent?.flags ?: 0) and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)`

const KEEP_NEW_INTENT = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`

/**
 * The libraries find the link or the push that has opened the app in the activity's intent. When Android
 * has ended the app, it makes the activity anew with the intent of its very first start, and only then
 * hands in what was tapped. So what is old is dropped, and what is new is kept for them.
 */
module.exports = config =>
  withMainActivity(config, mod => {
    const insert = (src, tag, newSrc, anchor, offset) =>
      CodeGenerator.mergeContents({src, tag, newSrc, anchor, offset, comment: '//'}).contents

    let source = mod.modResults.contents
    source = AndroidConfig.CodeMod.addImports(source, ['android.content.Intent'], false)
    source = insert(source, 'drop-old-intent', DROP_OLD_INTENT, /super\.onCreate\(/, 0)
    source = insert(source, 'keep-new-intent', KEEP_NEW_INTENT, /^class MainActivity/, 1)
    mod.modResults.contents = source
    return mod
  })
