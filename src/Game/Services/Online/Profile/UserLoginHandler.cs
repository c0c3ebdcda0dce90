using LiveOps;

namespace Game;

/// <summary>Puts saved games from the backend in place, and starts the game anew with them.</summary>
sealed class UserLoginHandler(PrefComposer profiles, SentGame sent, TestStore store, RootReloadService reload, MSceneLoader scenes) : IUserLoginHandler
{
    const string Paid = PrefKeys.ProcessingQueuedProducts;

    public bool ValidateProfile(byte[] profile) => profiles.CheckCloudKeys(profile);

    public void ReplaceUserId(Guid userId) => PrefsManager.UserId = userId;

    public void KeepGame() => FormerGame.Keep();

    public void ReloadProfile(byte[] profile)
    {
        if (profiles.TryRead(profile) is not { } values)
            return;
        KeepPurchases(store, values);
        profiles.TryTakeCloudKeys(profile);
        sent.Note(profiles.GetAllSavedData(), sent.Now);
        scenes.IsLocked = true;
        reload.Reload();
    }

    /// <summary>
    /// Lets the store deliver again what only this machine's game has. To be called before the game is replaced: should it end in between, the old save
    /// knows these purchases and doesn't take them twice.
    /// </summary>
    internal static void KeepPurchases(TestStore store, IReadOnlyDictionary<string, object?> profile)
    {
        var (mine, others) = (PrefsManager.GetRecord<HandedOver>(Paid), PrefsManager.ReadRecord<HandedOver>(Paid, $"{profile.GetValueOrDefault(Paid)}"));
        store.DeliverAgain([.. mine.Except(others)]);
    }

    /// <summary>What was played on this machine is never replaced unasked.</summary>
    public void ApplyInitialProfile(byte[]? profile)
    {
        if (profile is not null && MLevelStats.IsNewPlayer)
            ReloadProfile(profile);
    }
}
