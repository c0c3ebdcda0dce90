using LiveOps;

namespace Game;

/// <summary>Stops the game when the backend asks for it: for an update, for repairs, or to put a saved game in place.</summary>
public sealed class ForceUpdateHandler(
    MSceneLoader scenes, RootReloadService reload, PrefComposer profiles, TestStore store, SupportMail support, MAnalytics analytics, Linker run) : IForceUpdateHandler
{
    /// <summary>Stops the game for an update, or for a saved game that only our support can help with. There is no way back into it.</summary>
    public Task ShowUpdateRequiredAsync(ApplicationUpdateType type, ForceUpdateService service) => Stop(type, async notice =>
    {
        notice.Say($"update_{type}", null);
        if (type is ApplicationUpdateType.TechWorks or ApplicationUpdateType.GameLock or ApplicationUpdateType.ForceProfile)
            return;
        // The address may come with the balance that the game is only now getting.
        await Wait.Until(() => service.UpdateUrl is not null, run.Token);
        notice.Say($"update_{type}", "update_open");
        while (true)
        {
            await notice.NextClick(run.Token);
            Runtime.Current.Host.OpenLink(service.UpdateUrl!);
        }
    });

    /// <summary>The saved game is taken over once; telling the backend is tried as often as the player likes.</summary>
    public Task ShowProfileUpdateAsync(byte[] profile, ForceUpdateService service) => Stop(ApplicationUpdateType.ForceProfile, async notice =>
    {
        var isTaken = false;
        notice.Say("profile_ready", "profile_restart");
        while (true)
        {
            await notice.NextClick(run.Token);
            notice.Say("profile_connecting", null);
            if (!isTaken && profiles.TryRead(profile) is { } values)
            {
                FormerGame.Keep();
                UserLoginHandler.KeepPurchases(store, values);
                isTaken = profiles.TryTakeCloudKeys(profile);
            }
            if (!isTaken)
            {
                notice.Say("update_ForceProfile", null);
                return;
            }
            if (await service.CompleteForcedProfileAsync())
            {
                Report(ApplicationUpdateType.ForceProfile, "Complete");
                reload.Reload();
                return;
            }
            notice.Say("profile_offline", "profile_restart");
        }
    });

    /// <summary>From here on nothing is saved and no level begins, until a restart. The notice stays until then too.</summary>
    async Task Stop(ApplicationUpdateType type, Func<NoticeScreen, Task> play)
    {
        PrefsManager.BlockWriting = true;
        scenes.IsLocked = true;
        Report(type, "Shown");
        var notice = new NoticeScreen(support.TryReport, $"{type}");
        try
        {
            await notice.FadeIn(run.Token);
            await play(notice);
            await Wait.Until(static () => false, run.Token);
        }
        finally
        {
            notice.Clear();
        }
    }

    void Report(ApplicationUpdateType type, string action) => analytics.OnLiveOpsInteraction($"{type}", action, "null");
}
