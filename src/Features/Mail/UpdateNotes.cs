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
        var text = "update_note_" + version;
        if (versions.PlayedEarlierVersion && text.Localized().Length > 0)
            mailbox.TryAdd(new("local_update-" + version, "new_update", text, [Thanks]) { Kind = "new_update", Icon = MailboxItemIcon.Update });
    });
}
