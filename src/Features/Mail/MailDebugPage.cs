using LiveOps;

namespace Features;

/// <summary>Sends letters of each kind.</summary>
sealed class MailDebugPage(LocalLetters letters, ScriptedMailsService scripted, FeatureGates gates, GameStats stats, Runtime game) : IDebugPage
{
    public string Name => "Mail";

    [DebugAction("Open the mailbox", "However far the player is")]
    public void Open() => gates.Of("mailbox").Open();

    [DebugAction("A letter with a gift")]
    public void SendGift() => Send([new(RewardId.CurrencyGem, RewardType.Currency, 10)]);

    [DebugAction("A letter with six gifts")]
    public void SendGifts() => Send(
    [
        new(RewardId.CurrencyGem, RewardType.Currency, 10), new(RewardId.CurrencyBourbon, RewardType.Currency, 30), new(RewardId.CurrencyHammer, RewardType.Currency, 3),
        new(RewardId.CurrencyAdTicket, RewardType.Currency, 1), new(RewardId.ChestCommon, RewardType.Chest, 1), new(RewardId.GemBooster, RewardType.GemBooster, 1),
    ]);

    [DebugAction("A letter without gifts")]
    public void SendNews() => Send([]);

    [DebugAction("All scripted letters", "Also those that have come before")]
    public string SendScripted()
    {
        foreach (var mail in scripted.AllMails)
            scripted.Deliver(mail);
        return $"{scripted.AllMails.Count}";
    }

    [DebugAction("A compensation", "Gives four expedition keys, which the next start turns into gems")]
    public void GiveKeys() => stats.Get(RewardId.CurrencyKey).Add(4);

    void Send(IReadOnlyList<Reward> gifts) =>
        letters.TryAdd(new($"debug_{game.Clock.UtcNow.Ticks}", "mail_lily_header", "mail_lily_text", gifts) { Kind = "debug", Icon = MailboxItemIcon.Letter });
}
