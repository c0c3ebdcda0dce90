using LiveOps;

namespace Game;

/// <summary>Carries the player's game to another machine of his, over a backend that both can reach.</summary>
public sealed class OtherMachines(LiveOpsService online, PrefComposer profiles, SentGame sent, RootReloadService reload)
{
    bool _isPutOff;

    /// <summary>A code with which another machine can soon go on with this game. Null when the backend doesn't answer.</summary>
    public async Task<string?> PackAsync()
    {
        var (saved, moment) = (profiles.GetAllSavedData(), sent.Now);
        if (!online.IsActive || await online.Provider.Login.CreateLinkCodeAsync(profiles.MakeProfile()) is not { } code)
            return null;
        sent.Note(saved, moment);
        return code;
    }

    /// <summary>A code to keep for the day on which this machine is lost. Null when the backend doesn't answer.</summary>
    public async Task<string?> MakeSpareKeyAsync() => online.IsActive ? await online.Provider.Login.CreateLastingCodeAsync() : null;

    /// <summary>The player sees his new spare key. Only now the one before it ends, which may have been all that he had.</summary>
    public Task HandOverSpareKeyAsync(string key) => online.IsActive ? online.Provider.Login.ConfirmLastingCodeAsync(key) : Task.CompletedTask;

    /// <summary>Finds the game behind a code, which works only once. Null when there is none, or no answer.</summary>
    public async Task<RestorableUserDto?> FindAsync(string code) =>
        online.IsActive ? (await online.Provider.Login.EnterLinkCodeAsync(code)).RestorableUsers?.FirstOrDefault() : null;

    /// <summary>Goes on with that game, in place of this machine's. The game starts anew when it is there.</summary>
    public async Task<bool> MoveInAsync(RestorableUserDto game) => online.IsActive && await online.Provider.Login.RestoreAsync(game.ExternalId);

    /// <summary>
    /// This machine's game and another's have both gone on from the same save. Until the player has chosen one, this one isn't sent. A game that the
    /// backend has stopped has no choice: the other may be a newer one's, of which it would lose what it doesn't know. If the other doesn't open here,
    /// he reads that first.
    /// </summary>
    public bool MustChoose => online.IsActive && online.Provider.Profile.IsOutdated && !PrefsManager.BlockWriting && !FormerGame.IsBack && !_isPutOff;

    /// <summary>The other doesn't open here, so the player may keep both: else he could only play here by giving up the other, which may be further.</summary>
    public bool CanChooseLater => FormerGame.HasReturned;

    /// <summary>He keeps both, and isn't asked again before the next start.</summary>
    public void ChooseLater() => _isPutOff = true;

    /// <summary>Nobody has played here since this game was last kept: another machine's may take its place unasked.</summary>
    public bool IsResting => sent.IsResting;

    public GameSummary ThisGame => profiles.Summarize(profiles.MakeProfile())!;

    /// <summary>What was last played on another machine. Null when the backend doesn't answer.</summary>
    public async Task<GameSummary?> FindNewestAsync() =>
        online.IsActive && await online.Provider.Login.ReadNewestAsync() is (var profile, _) ? profiles.Summarize(profile) : null;

    /// <summary>Goes on with the other machine's game. This one starts anew when it is there.</summary>
    public async Task<bool> TakeNewestAsync() => online.IsActive && await online.Provider.Login.TakeNewestAsync();

    /// <summary>Goes on with this machine's game, which takes the other's place at once: that one may be played this very moment.</summary>
    public void KeepThisGame()
    {
        if (!online.IsActive)
            return;
        online.Provider.Profile.KeepThisGame();
        // The other is given up. The next one may open here.
        PrefsManager.Device.Delete(PrefKeys.IsFormerGameBack);
        online.Provider.Profile.SaveUserProfileNowAsync(profiles.MakeProfile()).Detach();
    }

    /// <summary>When the backend last got the game from one of the player's machines, in this one's time.</summary>
    public DateTime? LastKept => online.Provider?.Users.SavedGame is { } kept
        ? TimeZoneInfo.ConvertTimeFromUtc(kept.Saved, Runtime.Current.Clock.Provider.LocalTimeZone)
        : null;

    /// <summary>The account keeps the game, and this machine plays on with it as somebody new. False when the backend doesn't answer.</summary>
    public async Task<bool> LeaveAsync()
    {
        if (!online.IsActive || !await online.Provider.Login.LeaveAsync(profiles.MakeProfile()))
            return false;
        reload.Reload();
        return true;
    }
}
