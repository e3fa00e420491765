import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { NO_HEADER } from '../../app/navigation/noHeader';
import { ScreenName } from '../../app/navigation/routeNames';
import { QnaAnswerPage } from './answer/QnaAnswerPage';
import { QnaCommentPage } from './comments/QnaCommentPage';
import { QnaListSwipePage } from './pager/QnaListSwipePage';

const Stack = createNativeStackNavigator();

/** Where the couple reads its questions one by one, answers and comments. */
export function QnaStackNavigator() {
  return (
    <GestureHandlerRootView>
      <Stack.Navigator initialRouteName={ScreenName.QNA_SWIPE_LIST_PAGE} screenOptions={NO_HEADER}>
        <Stack.Screen name={ScreenName.QNA_SWIPE_LIST_PAGE} component={QnaListSwipePage} />
        <Stack.Screen
          name={ScreenName.QNA_ANSWER_PAGE}
          component={QnaAnswerPage}
          // It asks before it closes, which a swipe would skip.
          options={{ gestureEnabled: false }}
        />
        <Stack.Screen
          name={ScreenName.QNA_COMMENT_PAGE}
          component={QnaCommentPage}
          options={{ animation: 'slide_from_right' }}
        />
      </Stack.Navigator>
    </GestureHandlerRootView>
  );
}
