using LiveOps;

namespace Features;

/// <summary>Writes to players of an earlier version what is new in this one, or at least that it works better.</summary>
sealed class UpdateNotes(ILocalLetters mailbox, PlayerVersionRecorder versions, Runtime game)
{
    static readonly Reward Thanks = new(RewardId.CurrencyGem, RewardType.Currency, 10);

    public void TryWrite() => PrefsManager.Together(() =>
    {
        var version = game.Host.AppVersion;
        if (PrefsManager.GetString(MailKeys.WelcomeMessageVersion) == version)
            return;
        PrefsManager.SetString(MailKeys.WelcomeMessageVersion, version);
        if (versions.PlayedEarlierVersion)
            mailbox.TryAdd(Find(version) with { Rewards = [Thanks] });
    });

    public static LocalLetter Find(string version)
    {
        var news = $"update_note_{version}";
        return new("local_update-" + version, "new_update", news.Localized().Length > 0 ? news : "update_note", [])
        {
            Kind = "new_update", Icon = MailboxItemIcon.Update,
        };
    }
}
