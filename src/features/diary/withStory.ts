import type { ComponentType } from 'react';
import { i18n } from '#/locales/i18n';

const fetchStory = async () => {
  await i18n.loadNamespaces('diary');
  // It would not ask again for what it once failed to fetch.
  if (!i18n.exists('diary:1.section.title')) await i18n.reloadResources(undefined, 'diary');
};

/** Brings a component together with the story that it tells. */
export const withStory =
  <Props>(load: () => Promise<ComponentType<Props>>) =>
  async () => {
    const [component] = await Promise.all([load(), fetchStory()]);
    return component;
  };
