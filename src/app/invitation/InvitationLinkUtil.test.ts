/*
 * Sends nicknames through getInviteLink and back through readInviteLink, and checks that an
 * incomplete or broken link gives nothing.
 */
import { InvitationLinkUtil } from './InvitationLinkUtil';

// "%26" must not come back as "&": it is marked as "%2526", encoded to "%252526", decoded to
// "%2526" and unmarked to "%26".
test.each(['지민 🐥', 'Tom & Jerry', '#1', '100%', '%26', 'a=b?c+d', '<3'])(
  'a link brings the nickname %s to the partner',
  async (nickname) => {
    const link = await InvitationLinkUtil.getInviteLink({
      code: 'MJ47KQ23',
      nickname,
      dDay: '20240229',
      social: { title: 'Pairlo', descriptionText: '', imageUrl: '' },
    });
    // The browser's address bar writes some letters in its own way.
    expect(InvitationLinkUtil.readInviteLink(new URL(link).href)).toEqual({
      coupleCode: 'MJ47KQ23',
      opponentNickname: nickname,
      dDay: '20240229',
    });
  },
);

// "%F0" begins a UTF-8 sequence that never goes on, so decodeURI throws.
test.each(['opponent=&dday=20240229', 'opponent=Mina', 'opponent=%F0&dday=20240229'])(
  'a link with %s is no invitation',
  (rest) => {
    const link = `http://localhost/invite?couplecode=MJ47KQ23&${rest}`;
    expect(InvitationLinkUtil.readInviteLink(link)).toBeUndefined();
  },
);
