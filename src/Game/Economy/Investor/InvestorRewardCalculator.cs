using static Game.InvestorBuildingAutomationType;

namespace Game;

/// <summary>The measure of all sums that grow with the level: a minute of its income.</summary>
public sealed class InvestorRewardCalculator(ILevelIncome income, ILevelFacts level, MLevelStats levelStats, InvestorSettings settings)
{
    const int LastEarlyStationLevel = 38;
    const double AllAutomatedFakeMultiplier = 1.5;

    public static SafeDouble MinReward => 300.AsSafeDouble();

    public SafeDouble RawReward => GetRawReward(includeManagers: true);
    public SafeDouble QuestInvestorReward => GetRawReward(settings.IncludeManagersInQuestRewards);
    public SafeDouble RewardClamped => SafeDouble.Max(MinReward, RawReward);

    /// <summary>What he would pay if no station needed a tap, and a little more to make it worth the trouble.</summary>
    public SafeDouble MaxAutomatedProfit => settings.PlainSeconds is not null ? SafeDouble.Zero
        : income.GetIncomePerSecond(All) * (Weights.Automated * settings.RewardSeconds * AllAutomatedFakeMultiplier).AsSafeDouble();

    public bool IsAllAutomated => settings.PlainSeconds is null && income.GetIncomePerSecond(NotAutomated) == SafeDouble.Zero;

    /// <summary>The player has seen what it means that a station collects by itself.</summary>
    public bool HasAutomated => income.GetIncomePerSecond(Automated) > SafeDouble.Zero;

    (double Automated, double NotAutomated) Weights => IsEarly ? settings.EarlyWeights : settings.LateWeights;

    /// <summary>Only the first station stands, and it isn't far yet.</summary>
    bool IsEarly => StationLevel(0) <= LastEarlyStationLevel && (level.Stations.Count < 2 || StationLevel(1) == 0);

    int StationLevel(int place) => levelStats.Stats.GetStat(level.Stations[place]).UpgradedLevelNumber.Value;

    SafeDouble GetRawReward(bool includeManagers) => settings.PlainSeconds is { } seconds
        ? income.GetIncomePerSecond(All, includeManagers) * (seconds / income.IncomeMultiplier).AsSafeDouble()
        : (income.GetIncomePerSecond(Automated, includeManagers) * Weights.Automated.AsSafeDouble()
            + income.GetIncomePerSecond(NotAutomated, includeManagers) * Weights.NotAutomated.AsSafeDouble())
        * settings.RewardSeconds.AsSafeDouble();
}
