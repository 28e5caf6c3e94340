import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, type ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { navigationRef } from '@/app/navigation';
import { ownHeaders } from '@/app/screenOptions';
import { init } from '@/app/shell/init';
import { readOrInitialiseLanguage } from '@/i18n/language';
import { AlertHost } from '@/platform/alert';
import { loadFonts } from '@/platform/fonts';
import { fontAssetMap } from '@/ui/fontAssetMap';
import { guarded } from '@/ui/ScreenBoundary';
import { Contents } from './Contents';
import { groups, modals } from './groups';

const Stack = createStackNavigator();

const screens = Object.fromEntries(Object.keys(groups).map((name) => [name, `kit/${name}`]));
const linking = {
  prefixes: [],
  config: { initialRouteName: 'Contents', screens: { Contents: 'kit', ...screens } },
};

/** Stands in for the app's root in the build that shows the kit alone. */
export function AppRoot() {
  useEffect(() => {
    void loadFonts(fontAssetMap);
    // As the app's first screens do: without a language no readings show.
    void readOrInitialiseLanguage();
  }, []);
  init();
  return (
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef} linking={linking} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={ownHeaders} screenLayout={guarded}>
          <Stack.Screen name="Contents" component={Contents} />
          {Object.entries(groups).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
          <Stack.Group screenOptions={{ presentation: 'transparentModal' }}>
            {Object.entries(modals).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component as ComponentType} />
            ))}
          </Stack.Group>
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </SafeAreaProvider>
  );
}
