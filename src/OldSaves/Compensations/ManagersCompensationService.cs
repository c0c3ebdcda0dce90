namespace OldSaves;

/// <summary>
/// Managers once collected the income from a fixed level on, and today each station asks for its own. Veterans' cards rise to what their
/// levels were worth, and each brings bourbon.
/// </summary>
sealed partial class ManagersCompensationService(MManagersInventory inventory, IManagerLevelCurve curve, GameStats stats) : ICompensator
{
    const int MinLevelForCompensation = 18, Top = MManagers.MaxLevel - 1;

    static readonly DateTime LastDateCompensation = new(2025, 12, 12);

    /// <summary>By rarity. Legendary cards collected at any level.</summary>
    static readonly int[] OldAutomationLevels = [10, 8, 6];

    bool IsDue => !PrefsManager.GetBool(PrefKeys.IsCollectedManagersCompensation) && stats.OverallLevelNumber >= MinLevelForCompensation
        && !(PrefsManager.GetTime(PrefKeys.FirstSessionDateTime)?.Date > LastDateCompensation);

    public Compensation? GetCompensation()
    {
        if (!IsDue)
            return null;
        var level = stats.OverallLevelNumber;
        var targets = (
            from card in inventory.Cards
            let asked = GetCurrentAutomationLevel(card.Config, level)
            where card.Config.Rarity <= ManagerRarity.Epic && asked > 0
            select (card, GetTargetLevel(card, asked))).ToDictionary();
        if (targets.Count == 0)
            return null;
        var bourbon = targets.Keys.Sum(card => GetCompensationBourbon(level, card.Config.Rarity));
        return new("Automatisation", "Managers_Compensation_Body",
            [new(RewardId.CurrencyBourbon, RewardType.Currency, bourbon, RewardSource.CompensationService)], () =>
        {
            foreach (var (card, target) in targets)
                inventory.RaiseForFree(card, target);
            PrefsManager.SetBool(PrefKeys.IsCollectedManagersCompensation, true);
        });
    }

    /// <summary>The highest card level that any business of the manager's trade asks for; 0 when there has been none.</summary>
    static int GetCurrentAutomationLevel(ManagerCardConfig manager, int level) => (
        from row in AutomationLevels
        where row.Level <= level
        from asked in row.Stations
        where manager.HasStationType(ManagersConfig.GetCorrespondingType(asked.Station))
        group asked.CardLevel by asked.Station into station
        select station.Last()).DefaultIfEmpty().Max();

    /// <summary>Cards below the old level keep their share of the way to it. Those above it get as far above the new one as the difference in price pays for.</summary>
    int GetTargetLevel(ManagerCard card, int asked)
    {
        var old = OldAutomationLevels[(int)card.Config.Rarity];
        var target = card.Level <= old
            ? (int)MathF.Ceiling((float)card.Level / old * asked)
            : asked + Enumerable.Range(asked, Math.Max(0, Top - asked + 1)).Count(level => Cost(level) - Cost(asked - 1) <= Math.Abs(Cost(asked) - Cost(old)));
        return Math.Max(card.Level, Math.Min(target, Top));

        int Cost(int level) => curve.GetCurrencyToManagerUpgrade(level, card.Config.Rarity);
    }

    static int GetCompensationBourbon(int level, ManagerRarity rarity) => Bourbon.LastOrDefault(row => row.From <= level, Bourbon[0]).ByRarity[(int)rarity];
}
