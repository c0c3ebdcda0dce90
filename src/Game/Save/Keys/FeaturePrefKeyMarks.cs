namespace Game;

/// <summary>Marks the keys of a live feature, which are deleted together when it starts anew.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class FeaturePrefKeyAttribute : Attribute
{
    /// <summary>The feature's currencies, which are deleted together with the keys.</summary>
    public IReadOnlyList<RewardId> RewardIds => [.. from currency in CurrencyStatsData.AllCurrencyStats where currency.Value.Mark == GetType() select currency.Key];
}

public sealed class LevelEventPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class CardMadnessPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class GoldRushPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class VictorBackyardPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class GeneralLeaderboardPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class BoardGamePrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class BarbequePrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class BurningFestPrefKeyAttribute : FeaturePrefKeyAttribute;

public sealed class SpaceInvadersPrefKeyAttribute : FeaturePrefKeyAttribute;
