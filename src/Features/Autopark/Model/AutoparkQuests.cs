namespace Features;

/// <summary>Turns quests about vault cards into quests about cars for players who collect those.</summary>
sealed class AutoparkQuests(AutoparkBalance balance, CollectionChoice choice) : ICarQuests
{
    /// <summary>Rounds away what a multiplier such as .3 is off by, so that no car too many is asked for.</summary>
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
