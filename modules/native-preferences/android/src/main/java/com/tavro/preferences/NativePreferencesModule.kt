package com.tavro.preferences

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Reads the app's default preferences, in which an earlier generation of the app kept its values. */
class NativePreferencesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NativePreferences")

    AsyncFunction("get") { name: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      context
        .getSharedPreferences("${context.packageName}_preferences", Context.MODE_PRIVATE)
        .all[name] as? String
    }
  }
}
