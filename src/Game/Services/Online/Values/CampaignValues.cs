using LiveOps;

namespace Game;

/// <summary>What rules can ask about the player wherever he is.</summary>
sealed class CampaignValues(GameStats stats) : IClientValueSource
{
    public const string Context = "Core";

    static readonly Dictionary<ItemType, RewardId> Currencies = new()
    {
        [ItemType.Gem] = RewardId.CurrencyGem,
        [ItemType.Bourbon] = RewardId.CurrencyBourbon,
        [ItemType.ChargingCell] = RewardId.CurrencyChargingCell,
        [ItemType.Hammer] = RewardId.CurrencyHammer,
        [ItemType.Key] = RewardId.CurrencyKey,
        [ItemType.Shovel] = RewardId.CurrencyShovel,
        [ItemType.Fuel] = RewardId.Fuel,
        [ItemType.MadnessToken] = RewardId.CurrencyCardMadnessToken,
        [ItemType.GoldNuggetReward] = RewardId.CurrencyGoldNugget,
        [ItemType.DrillReward] = RewardId.CurrencyDrill,
        [ItemType.GlobalLeaderboardToken] = RewardId.CurrencyGeneralLeaderboardToken,
        [ItemType.CurrencyAutoparkParts] = RewardId.CurrencyAutoparkParts,
        [ItemType.TanksManagerCurrency] = RewardId.CurrencyManagerCurrencyTanks,
        [ItemType.StarCityManagerCurrency] = RewardId.CurrencyManagerCurrencyStarCity,
        [ItemType.SwampLouisianaManagerCurrency] = RewardId.CurrencyManagerCurrencySwamp,
        [ItemType.MafiaManagerCurrency] = RewardId.CurrencyManagerCurrencyMafia,
        [ItemType.GemExtractionManagerCurrency] = RewardId.CurrencyManagerCurrencyGemExtraction,
        [ItemType.SlotMachineToken] = RewardId.CurrencySlotMachineTokenTanks,
        [ItemType.StarCitySlotMachineToken] = RewardId.CurrencySlotMachineTokenStarCity,
        [ItemType.SwampLouisianaSlotMachineToken] = RewardId.CurrencySlotMachineTokenSwamp,
        [ItemType.MafiaSlotMachineToken] = RewardId.CurrencySlotMachineTokenMafia,
        [ItemType.GemExtractionSlotMachineToken] = RewardId.CurrencySlotMachineTokenGemExtraction,
    };

    public IEnumerable<string> GetPlayingEventExternalIds() => [Context];

    public int? GetGameLevel() => stats.LevelNumber;

    public int? GetCurrencyBalance(ItemType currency) => Currencies.TryGetValue(currency, out var id) ? stats.Get(id).CurrentAmount : null;
}
