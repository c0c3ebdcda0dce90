using LiveOps;

namespace Game;

/// <summary>Puts saved games from the backend in place, and starts the game anew with them.</summary>
sealed class UserLoginHandler(PrefComposer profiles, SentGame sent, RootReloadService reload, MSceneLoader scenes) : IUserLoginHandler
{
    public bool ValidateProfile(byte[] profile) => profiles.CheckCloudKeys(profile);

    public void ReplaceUserId(Guid userId) => PrefsManager.UserId = userId;

    public void ReloadProfile(byte[] profile)
    {
        if (!profiles.TryTakeCloudKeys(profile))
            return;
        sent.Note(profiles.GetAllSavedData());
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
