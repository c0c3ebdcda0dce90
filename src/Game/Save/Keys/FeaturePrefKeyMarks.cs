using static Game.RewardId;

namespace Game;

/// <summary>Marks the keys of a live feature, which are deleted together when it starts anew.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class FeaturePrefKeyAttribute(params RewardId[] rewardIds) : Attribute
{
    /// <summary>Currencies that go with the keys.</summary>
    public IReadOnlyList<RewardId> RewardIds => rewardIds;
}

public sealed class LevelEventPrefKeyAttribute() : FeaturePrefKeyAttribute(
    CurrencyManagerCurrencyTanks, CurrencyManagerCurrencyStarCity, CurrencyManagerCurrencySwamp,
    CurrencyManagerCurrencyMafia, CurrencyManagerCurrencyGemExtraction,
    CurrencySlotMachineTokenTanks, CurrencySlotMachineTokenStarCity, CurrencySlotMachineTokenSwamp,
    CurrencySlotMachineTokenMafia, CurrencySlotMachineTokenGemExtraction);

public sealed class CardMadnessPrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyCardMadnessToken);

public sealed class GoldRushPrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyGoldNugget, CurrencyDrill);

public sealed class VictorBackyardPrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyShovel);

public sealed class GeneralLeaderboardPrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyGeneralLeaderboardToken);

public sealed class BoardGamePrefKeyAttribute() : FeaturePrefKeyAttribute(Fuel);

public sealed class BarbequePrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyBbq);

public sealed class BurningFestPrefKeyAttribute() : FeaturePrefKeyAttribute(CurrencyBurning);

public sealed class SpaceInvadersPrefKeyAttribute() : FeaturePrefKeyAttribute();
