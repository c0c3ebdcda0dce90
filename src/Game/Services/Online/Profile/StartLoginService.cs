using LiveOps;

namespace Game;

/// <summary>Ties the player to his machine without a word, so that the backend can give back a game whose save is lost.</summary>
sealed class StartLoginService(
    PrefComposer profiles, SentGame sent, MSceneLoader scenes, LiveOpsService online, IEnumerable<IStartLogin> others, Linker run)
{
    static readonly Logger Log = Logger.For<StartLoginService>();

    /// <summary>True when an earlier game is being put in place. Without asking, it replaces only a game that would lose nothing.</summary>
    public async Task<bool> TryRestoreAsync(LiveOpsProvider client)
    {
        if (PrefsManager.BlockWriting)
            return false;
        foreach (var other in others)
            if (await other.TryRestoreAsync(client.Login, profiles.MakeProfile()))
                return true;
        run.Token.ThrowIfCancellationRequested();
        // Nobody plays elsewhere with a backend within the game: the player has put back an earlier copy of his save, and wants to go on with that.
        // One in which nothing is built is no copy: the game has ended while its save came back, and it comes now.
        if (client.Profile.HasLaterGame && !online.IsHosted && !MLevelStats.IsNewPlayer)
            client.Profile.KeepThisGame();
        // The answer of a hosted one may come late, when the player has long been playing here.
        if (client.Profile.IsOutdated && (!online.IsHosted || sent.IsUntouched && (scenes.Gameplay is null || sent.IsResting)))
        {
            Log.Info("The player has played on elsewhere");
            return await client.Login.TakeNewestAsync();
        }
        if (client.Login.GetSocialId(LoginType.Device) is not null)
            return false;
        var login = await client.Login.LoginAsync(LoginType.Device, profiles.MakeProfile());
        run.Token.ThrowIfCancellationRequested();
        if (!MLevelStats.IsNewPlayer || login.RestorableUsers?.FirstOrDefault(user => user.ExternalId != PrefsManager.UserId) is not { } earlier)
            return false;
        Log.Info("The backend has an earlier game of this machine");
        return await client.Login.RestoreAsync(earlier.ExternalId);
    }
}
