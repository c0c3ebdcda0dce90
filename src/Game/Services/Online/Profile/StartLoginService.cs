using Engine;
using LiveOps;

namespace Game;

/// <summary>Ties the player to his machine without a word, so that the backend can give back a game whose save is lost.</summary>
sealed class StartLoginService(PrefComposer profiles, Linker run)
{
    static readonly Logger Log = Logger.For<StartLoginService>();

    /// <summary>True when an earlier game is being put in place. Only one in which nothing is built yet gives way.</summary>
    public async Task<bool> TryRestoreAsync(LiveOpsProvider client)
    {
        if (PrefsManager.BlockWriting || client.Login.GetSocialId(LoginType.Device) is not null)
            return false;
        var login = await client.Login.LoginAsync(LoginType.Device, profiles.MakeProfile());
        run.Token.ThrowIfCancellationRequested();
        if (!MLevelStats.IsNewPlayer || login.RestorableUsers?.FirstOrDefault(user => user.ExternalId != PrefsManager.UserId) is not { } earlier)
            return false;
        Log.Info("The backend has an earlier game of this machine");
        return await client.Login.RestoreAsync(earlier.ExternalId);
    }
}
