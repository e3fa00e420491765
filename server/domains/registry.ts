import type { Domain } from '../frame/domain.ts';
import * as keptAnswers from '../frame/keptAnswers.ts';
import * as attendance from './attendance.ts';
import * as bookmarks from './bookmarks.ts';
import * as calendar from './calendar.ts';
import * as comments from './comments.ts';
import * as connecting from './connecting.ts';
import * as couples from './couples.ts';
import * as diary from './diary.ts';
import * as firstTables from './firstTables.ts';
import * as furnishing from './furnishing.ts';
import * as gifts from './gifts.ts';
import * as histories from './histories.ts';
import * as internalAds from './internalAds.ts';
import * as items from './items.ts';
import * as kinlog from './kinlog.ts';
import * as kinlogDiaries from './kinlogDiaries.ts';
import * as kinlogPhotos from './kinlogPhotos.ts';
import * as kinlogPinning from './kinlogPinning.ts';
import * as kinlogPins from './kinlogPins.ts';
import * as memos from './memos.ts';
import * as objets from './objets.ts';
import * as outfitSheets from './outfitSheets.ts';
import * as pairloTime from './pairloTime.ts';
import * as parting from './parting.ts';
import * as petMeal from './petMeal.ts';
import * as petSkins from './petSkins.ts';
import * as pets from './pets.ts';
import * as questions from './questions.ts';
import * as rewards from './rewards.ts';
import * as seals from './seals.ts';
import * as shop from './shop.ts';
import * as social from './social.ts';
import * as store from './store.ts';
import * as themes from './themes.ts';
import * as timeCapsules from './timeCapsules.ts';
import * as translation from './translation.ts';
import * as users from './users.ts';
import * as wardrobes from './wardrobes.ts';

/** A domain whose tables refer to another one's comes after it. */
export const domains: Domain[] = [
  firstTables,
  users,
  social,
  couples,
  connecting,
  parting,
  histories,
  questions,
  bookmarks,
  comments,
  translation,
  pairloTime,
  pets,
  petMeal,
  wardrobes,
  outfitSheets,
  petSkins,
  furnishing,
  themes,
  objets,
  rewards,
  attendance,
  gifts,
  items,
  store,
  shop,
  internalAds,
  memos,
  timeCapsules,
  diary,
  seals,
  calendar,
  kinlog,
  kinlogDiaries,
  kinlogPhotos,
  kinlogPins,
  kinlogPinning,
  keptAnswers,
];
