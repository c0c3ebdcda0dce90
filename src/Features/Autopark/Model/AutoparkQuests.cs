namespace Features;

/// <summary>Quests of the vault speak of cars, and lead to them, once the player collects those.</summary>
sealed class AutoparkQuests(AutoparkBalance balance, CollectionChoice choice) : ICarQuests
{
    /// <summary>What a multiplier such as .3 is off by is no reason to ask for one more.</summary>
    const int Digits = 4;

    public double? GetAmount(CarQuestKind kind, double cards) =>
        choice.IsCars ? Math.Max(1, Math.Ceiling(Math.Round(GetMultiplier(kind) * cards, Digits))) : null;

    double GetMultiplier(CarQuestKind kind) => kind switch
    {
        CarQuestKind.Get => balance.AddCarsQuestMultiplier,
        CarQuestKind.Upgrade => balance.UpgradeCarsQuestMultiplier,
        _ => balance.ServeCarsQuestMultiplier,
    };
}
