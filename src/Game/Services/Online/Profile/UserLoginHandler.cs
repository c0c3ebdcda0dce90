using LiveOps;

namespace Game;

/// <summary>Puts saved games from the backend in place, and starts the game anew with them.</summary>
sealed class UserLoginHandler(PrefComposer profiles, SentGame sent, TestStore store, RootReloadService reload, MSceneLoader scenes) : IUserLoginHandler
{
    const string Paid = PrefKeys.ProcessingQueuedProducts;

    public bool ValidateProfile(byte[] profile) => profiles.CheckCloudKeys(profile);

    public void ReplaceUserId(Guid userId) => PrefsManager.UserId = userId;

    public void ReloadProfile(byte[] profile)
    {
        if (profiles.TryRead(profile) is not { } values)
            return;
        var (mine, others) = (PrefsManager.GetRecord<HandedOver>(Paid), PrefsManager.ReadRecord<HandedOver>(Paid, $"{values.GetValueOrDefault(Paid)}"));
        // Before the game is replaced: should it end in between, the old save knows these purchases and doesn't take them twice.
        store.DeliverAgain([.. mine.Except(others)]);
        profiles.TryTakeCloudKeys(profile);
        sent.Note(profiles.GetAllSavedData(), sent.Now);
        scenes.IsLocked = true;
        reload.Reload();
    }

    /// <summary>What was played on this machine is never replaced unasked.</summary>
    public void ApplyInitialProfile(byte[]? profile)
    {
        if (profile is not null && MLevelStats.IsNewPlayer)
            ReloadProfile(profile);
    }
}
