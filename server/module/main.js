// Emberline's online play on the game server. The files of this folder, joined in any order, are one module.
//
// The server calls InitModule once. It finds the registered functions by reading the text of InitModule, so each
// must be a named top-level function and be registered by a plain call. Plain ES5 only.

function InitModule(ctx, logger, nk, initializer) {
  initializer.registerRpc("set_user_language", rpcSetUserLanguage);
  initializer.registerRpc("send_password_reset", rpcSendPasswordReset);
  initializer.registerRpc("finish_password_reset", rpcFinishPasswordReset);
  initializer.registerRpc("register_for_pushnotifications", rpcRegisterForPush);
  initializer.registerRpc("get_notification_platforms_pref", rpcGetNotificationPlatforms);
  initializer.registerRpc("change_notification_platforms_pref", rpcChangeNotificationPlatforms);
  initializer.registerRpc("get_notifications", rpcGetNotifications);
  initializer.registerRpc("mark_notifications_as_seen", rpcMarkNotificationsAsSeen);
  initializer.registerRpc("get_user_by_name_or_email", rpcGetUserByNameOrEmail);
  initializer.registerRpc("check_if_user_is_blocking_session_user", rpcIsBlockedBy);
  initializer.registerRpc("get_lobby_matches", rpcGetLobbyMatches);
  initializer.registerRpc("create_match", rpcCreateMatch);
  initializer.registerRpc("abandon_match", rpcAbandonMatch);
  initializer.registerRpc("reject_invitation", rpcRejectInvitation);
  initializer.registerRpc("update_user_offline_statistics", rpcUpdateOfflineStatistics);
  initializer.registerRpc("get_season_definitions", rpcGetSeasonDefinitions);
  initializer.registerRpc("get_rank_cursor_above_score", rpcGetRankCursorAboveScore);
  initializer.registerRpc("submit_test_score", rpcSubmitTestScore);
  initializer.registerRpc("create_test_leaderboard", rpcCreateTestLeaderboard);
  initializer.registerRpc("get_matches_of_other_user", rpcGetMatchesOfOtherUser);
  initializer.registerRpc("get_room_of_user", rpcGetRoomOfUser);
  initializer.registerRpc("get_room_state", rpcGetRoomState);
  initializer.registerRpc("add_room_to_user_list", rpcAddRoomToUserList);
  initializer.registerAfterAuthenticateEmail(afterAuthenticateEmail);
  initializer.registerAfterLinkEmail(afterLinkEmail);
  initializer.registerAfterUpdateAccount(afterUpdateAccount);
  initializer.registerRtBefore("MatchJoin", beforeMatchJoin);
  initializer.registerRtBefore("ChannelJoin", beforeChannelJoin);
  initializer.registerRtBefore("ChannelMessageSend", beforeChannelMessageSend);
  initializer.registerRtBefore("ChannelMessageUpdate", notOffered);
  initializer.registerRtBefore("MatchCreate", notOffered);
  initializer.registerRtBefore("PartyCreate", notOffered);
  initializer.registerBeforeWriteStorageObjects(notOffered);
  initializer.registerBeforeListMatches(notOffered);
  initializer.registerBeforeCreateGroup(notOffered);
  initializer.registerBeforeAuthenticateDevice(notOffered);
  initializer.registerBeforeAuthenticateCustom(notOffered);
  initializer.registerBeforeLinkDevice(notOffered);
  initializer.registerBeforeLinkCustom(notOffered);
  initializer.registerMatchmakerMatched(matchmakerMatched);
  initializer.registerMatch("room", {
    matchInit: roomInit,
    matchJoinAttempt: roomJoinAttempt,
    matchJoin: roomJoin,
    matchLeave: roomLeave,
    matchLoop: roomLoop,
    matchSignal: roomSignal,
    matchTerminate: roomTerminate
  });

  openSeason(nk);
  wakeRoomsAfterRestart(logger, nk);
}

// The server can do more than the game asks for, and does it for everybody unless the module objects.
function notOffered() {
  fail("Not allowed.");
}

// The database's errors name its host and user. They go to the log; whoever called only hears that it didn't work.
(function (module) {
  Object.keys(module).filter(function (name) { return /^(rpc|before)[A-Z]/.test(name); }).forEach(function (name) {
    var answer = module[name];
    module[name] = function (ctx, logger, nk, request) {
      try {
        return answer(ctx, logger, nk, request);
      } catch (e) {
        if (e && e.code === 3) {
          throw e;
        }
        logger.error("%s: %s", name, String(e));
        throw { message: "Something went wrong.", code: 13 };
      }
    };
  });
})(this);
