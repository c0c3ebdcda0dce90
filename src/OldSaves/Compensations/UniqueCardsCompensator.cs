namespace OldSaves;

/// <summary>The vault's unique cards have lost their upper levels: the hammers that went into them come back.</summary>
sealed class UniqueCardsCompensator(IEnumerable<ICompensatedVault> vaults) : ICompensator
{
    const int HighestPaidLevel = 24;

    static readonly string[] UniqueCardKeys = ["pref_vault_buff_key_Unique_1_SpaceInvaders", "pref_vault_buff_key_Unique_2_FlashTrap"];

    readonly ICompensatedVault? _vault = vaults.Only();

    bool IsOpen => _vault is not null && !PrefsManager.GetBool(PrefKeys.WorkshopUniqueCardsCompensated);
    VaultCardStanding[] Levelled => [.. _vault!.Cards.Where(card => UniqueCardKeys.Contains(card.Key) && card.Level > 0)];

    /// <summary>Closes the matter for players without such levels: what they raise from now on is paid at today's prices.</summary>
    public void Process()
    {
        if (IsOpen && Levelled.Length == 0)
            Settle();
    }

    public Compensation? GetCompensation() => !IsOpen ? null : new("CompensationTitle", "CompensationDescriprtion",
        [new(RewardId.CurrencyHammer, RewardType.Currency, Levelled.Sum(card => GetRefund(card.Level!.Value)), RewardSource.CompensationService)], Settle);

    static int GetRefund(int level) => Enumerable.Range(1, Math.Min(level, HighestPaidLevel)).Sum(step => 145 + 5 * step);

    void Settle()
    {
        foreach (var card in Levelled.Where(card => card.Level > _vault!.UniqueCardMaxLevel))
            _vault!.SetLevel(card.Key, _vault.UniqueCardMaxLevel);
        PrefsManager.SetBool(PrefKeys.WorkshopUniqueCardsCompensated, true);
    }
}
