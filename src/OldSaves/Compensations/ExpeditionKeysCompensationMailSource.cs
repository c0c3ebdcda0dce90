namespace OldSaves;

/// <summary>Expeditions are closed: keys that are left come back as gems, in a letter. Until the mailbox takes it, the player keeps them.</summary>
sealed class ExpeditionKeysCompensationMailSource(GameStats stats, IEnumerable<ILocalLetters> mailboxes)
{
    const int GemsPerKey = 15;

    readonly ILocalLetters? _mailbox = mailboxes.Only();

    public void TryCompensate() => PrefsManager.Together(() =>
    {
        var (keys, source) = (stats.Get(RewardId.CurrencyKey), RewardSource.ExpeditionsClosedCompensation);
        var gems = new Reward(RewardId.CurrencyGem, RewardType.Currency, keys.CurrentAmount * GemsPerKey, source);
        if (keys.HasBalance && _mailbox?.TryAdd(new(source.Value, "expeditions_closed_title", "expeditions_closed_text", [gems])) == true)
            keys.Nullify();
    });
}
