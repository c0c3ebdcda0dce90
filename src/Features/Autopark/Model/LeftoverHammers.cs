namespace Features;

/// <summary>
/// Hammers that a player had before he chose the cars, perhaps from a pack that he paid for. He gets the parts that they would have been, had he chosen
/// earlier.
/// </summary>
sealed class LeftoverHammers(CollectionChoice choice, GameStats stats, RewardService rewards, IEnumerable<VaultBuffsService> vaults)
{
    static readonly RewardSource Source = new("leftover_hammers");

    /// <summary>Players who chose before there was this exchange get theirs, too. Who has cards was switched by a server, and may be switched back.</summary>
    public void OnAwake()
    {
        if (choice.IsCars && !vaults.SelectMany(vault => vault.Cards).Any(card => card is { IsOwned: true, IsUnique: false }))
            Exchange();
    }

    /// <summary>For players who collect cars.</summary>
    public void Exchange()
    {
        var hammers = stats.Get(RewardId.CurrencyHammer);
        var leftover = new Reward(RewardId.CurrencyHammer, RewardType.Currency, hammers.CurrentAmount, Source);
        if (hammers.HasBalance)
            hammers.TryPay(hammers.CurrentAmount, new(Source.Value), () => rewards.ApplyRewardImmediate(leftover.For(choice)));
    }
}
