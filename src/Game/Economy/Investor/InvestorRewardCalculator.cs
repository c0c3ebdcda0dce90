using static Game.InvestorBuildingAutomationType;

namespace Game;

/// <summary>Works out what the investor pays: about a minute of the level's income. Other rewards that grow with the level are measured by it, too.</summary>
public sealed class InvestorRewardCalculator(ILevelIncome income, ILevelFacts level, MLevelStats levelStats, InvestorSettings settings)
{
    const int LastEarlyStationLevel = 38;

    static readonly SafeDouble LeastReward = 300.AsSafeDouble();

    public SafeDouble RawReward => GetRawReward(includeManagers: true);
    public SafeDouble QuestInvestorReward => GetRawReward(settings.IncludeManagersInQuestRewards);
    public SafeDouble RewardClamped => SafeDouble.Max(MinReward, RawReward);

    /// <summary>While nothing earns yet, as on a level that has just begun, money that is given or sold is worth what the first station will bring.</summary>
    public SafeDouble MinReward => SafeDouble.Max(LeastReward, income.FirstIncomePerSecond * settings.RewardSeconds.AsSafeDouble());

    /// <summary>What the investor would pay if all stations collected by themselves.</summary>
    public SafeDouble MaxAutomatedProfit => settings.PlainSeconds is not null ? SafeDouble.Zero
        : income.GetIncomePerSecond(All) * (Weights.Automated * settings.RewardSeconds).AsSafeDouble();

    /// <summary>By how much the sum in his advice exceeds that.</summary>
    public double Temptation => settings.PlainSeconds is null ? 1.5 : 1;

    public bool IsAllAutomated => settings.PlainSeconds is null && income.GetIncomePerSecond(NotAutomated) == SafeDouble.Zero;

    /// <summary>Whether the sum depends on which stations collect by themselves. Only then is there something to advise.</summary>
    public bool HasAdvice => settings.PlainSeconds is null;

    (double Automated, double NotAutomated) Weights => IsEarly ? settings.EarlyWeights : settings.LateWeights;

    /// <summary>Only the first station stands, and it hasn't grown much yet.</summary>
    bool IsEarly => StationLevel(0) <= LastEarlyStationLevel && (level.Stations.Count < 2 || StationLevel(1) == 0);

    int StationLevel(int place) => levelStats.Stats.GetStat(level.Stations[place]).UpgradedLevelNumber.Value;

    SafeDouble GetRawReward(bool includeManagers) => settings.PlainSeconds is { } seconds
        ? income.GetIncomePerSecond(All, includeManagers) * (seconds / income.IncomeMultiplier).AsSafeDouble()
        : (income.GetIncomePerSecond(Automated, includeManagers) * Weights.Automated.AsSafeDouble()
            + income.GetIncomePerSecond(NotAutomated, includeManagers) * Weights.NotAutomated.AsSafeDouble())
        * settings.RewardSeconds.AsSafeDouble();
}
