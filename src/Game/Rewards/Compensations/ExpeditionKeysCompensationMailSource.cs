namespace Game;

/// <summary>A letter that the game itself writes. Texts are keys.</summary>
/// <param name="ReasonId">The mailbox holds one letter for each reason at most.</param>
public sealed record LocalLetter(string ReasonId, string Header, string Body, IReadOnlyList<Reward> Rewards);

/// <summary>The mailbox, for those who write to the player.</summary>
public interface ILocalLetters
{
    /// <summary>True when the letter is taken and saved.</summary>
    bool TryAdd(LocalLetter letter);
}

/// <summary>Expeditions are closed: keys that are left come back as gems, in a letter. Until the mailbox takes it, the player keeps them.</summary>
sealed class ExpeditionKeysCompensationMailSource(GameStats stats, IEnumerable<ILocalLetters> mailboxes)
{
    const int GemsPerKey = 15;

    public void TryCompensate() => PrefsManager.Together(() =>
    {
        var (keys, source) = (stats.Get(RewardId.CurrencyKey), RewardSource.ExpeditionsClosedCompensation);
        var gems = new Reward(RewardId.CurrencyGem, RewardType.Currency, keys.CurrentAmount * GemsPerKey, source);
        if (keys.HasBalance && mailboxes.Any(mailbox => mailbox.TryAdd(new(source.Value, "expeditions_closed_title", "expeditions_closed_text", [gems]))))
            keys.Nullify();
    });
}
