using LiveOps;

namespace Features;

/// <summary>Writes to players of an earlier version what is new in this one, if there is something to tell.</summary>
sealed class UpdateNotes(ILocalLetters mailbox, PlayerVersionRecorder versions, Runtime game)
{
    static readonly Reward Thanks = new(RewardId.CurrencyGem, RewardType.Currency, 10);

    public void TryWrite() => PrefsManager.Together(() =>
    {
        var version = game.Host.AppVersion;
        if (PrefsManager.GetString(MailKeys.WelcomeMessageVersion) == version)
            return;
        PrefsManager.SetString(MailKeys.WelcomeMessageVersion, version);
        if (versions.PlayedEarlierVersion && Find(version) is { } note)
            mailbox.TryAdd(note with { Rewards = [Thanks] });
    });

    /// <summary>Null for a version about which nothing was written.</summary>
    public static LocalLetter? Find(string version) => $"update_note_{version}" is var text && text.Localized().Length > 0
        ? new("local_update-" + version, "new_update", text, []) { Kind = "new_update", Icon = MailboxItemIcon.Update }
        : null;
}
