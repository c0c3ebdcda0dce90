namespace OldSaves;

/// <summary>Pays those who tried out the workshop's other prices, once they have left them: gems for each card and recipe, and their hammers.</summary>
sealed class WorkshopCompensator(IEnumerable<ICompensatedVault> vaults, GameBalanceService balance) : ICompensator
{
    const string WorkshopBalanceId = "unique+wb";
    const int GemsPerUnit = 22, HighestPaidLevel = 24;

    /// <summary>Later balance documents say themselves whom they compensate.</summary>
    const int LastSilentVersion = 5;

    enum State { None, InProcess, Compensated }

    readonly ICompensatedVault? _vault = vaults.Only();

    static State Saved
    {
        get => (State)PrefsManager.GetInt(PrefKeys.WorkshopCompensationStateKey);
        set => PrefsManager.SetInt(PrefKeys.WorkshopCompensationStateKey, (int)value);
    }

    public void Process()
    {
        if (Saved == State.None && _vault is not null && (balance.LastConfigData, balance.NewConfigData) is ({ Name: WorkshopBalanceId }, var now)
            && (now.Version <= LastSilentVersion || now.Meta.Contains($"comp_{WorkshopBalanceId}")))
            Saved = State.InProcess;
    }

    public Compensation? GetCompensation()
    {
        if (_vault is null || Saved != State.InProcess)
            return null;
        VaultCardStanding[] cards = [.. _vault.Cards.Where(card => card.Rarity != VaultBuffRarity.Unique)];
        Reward[] rewards = [Paid(RewardId.CurrencyGem, GemsPerUnit * cards.Sum(Invested)), Paid(RewardId.CurrencyHammer, cards.Sum(Hammers))];
        return new("Workshop", "Balance_Compensation_Body", rewards, () => Saved = State.Compensated) { SubTitle = "Balance_Compensation_Title" };

        static Reward Paid(RewardId currency, int amount) => new(currency, RewardType.Currency, amount, RewardSource.WorkshopCompensation);
    }

    /// <summary>Plain cards and recipes that went into a card, or wait to.</summary>
    int Invested(VaultCardStanding card) => (card.ForgedFrom.Count > 0 ? card.Recipes : 0)
        + (card.Level is { } level ? (Enumerable.Range(0, level).Sum(_vault!.GetCardsToUpgrade) + card.Collected) * UnitsOf(card) : 0);

    /// <summary>A plain card counts for one; a forged one for its recipe and all that it is made of.</summary>
    int UnitsOf(VaultCardStanding card) => 1 + card.ForgedFrom.Sum(key => UnitsOf(_vault!.Cards.First(part => part.Key == key)));

    static int Hammers(VaultCardStanding card) => Enumerable.Range(1, Math.Min(card.Level ?? 0, HighestPaidLevel)).Sum(step => card.Rarity switch
    {
        VaultBuffRarity.Common => step <= 2 ? 2 * step : 5 * (step - 1),
        VaultBuffRarity.Rare => 25 + 5 * step,
        VaultBuffRarity.Epic => 145 + 5 * step,
        VaultBuffRarity.Legendary => 170 + 10 * step,
        VaultBuffRarity.Mythic => 185 + 15 * step,
        _ => 230 + 20 * step,
    });
}
