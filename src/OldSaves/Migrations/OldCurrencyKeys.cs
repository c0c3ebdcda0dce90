using static Game.PrefKeys;
using static Game.RewardId;

namespace OldSaves;

/// <summary>Earlier versions kept each currency under two keys of its own: the balance, and what was still on its way.</summary>
static class OldCurrencyKeys
{
    static readonly (RewardId Currency, string MainKey, string CacheKey)[] All =
    [
        (CurrencyAdTicket, TicketsAmountKey, AdTicketCash),
        (CurrencyBourbon, BourbonAmountKey, BourbonCash),
        (CurrencyChargingCell, ChargingCellAmountKey, ChargingCellCash),
        (CurrencyDrill, DrillsAmountKey, GoldRushDrills),
        (CurrencyManagerCurrencyGemExtraction, GemExtractionManagerCurrencyKey, GemExtractionManagerCurrencyCash),
        (CurrencySlotMachineTokenGemExtraction, GemExtractionSlotMachineTokenAmountKey, GemExtractionSlotMachineTokenCash),
        (CurrencyGeneralLeaderboardToken, GeneralLeaderboardTokenAmountKey, GeneralLeaderboardTokenCash),
        (CurrencyGoldNugget, GoldNuggetsAmountKey, GoldNuggets),
        (CurrencyHammer, HammerAmountKey, HammersCash),
        (CurrencyKey, KeyAmountKey, KeyCash),
        (CurrencyCardMadnessToken, MadnessTokenAmountKey, MadnessTokenCash),
        (CurrencyManagerCurrencyMafia, MafiaManagerCurrencyKey, MafiaManagerCurrencyCash),
        (CurrencySlotMachineTokenMafia, MafiaSlotMachineTokenAmountKey, MafiaSlotMachineTokenCash),
        (CurrencyPrestigeToken, PrestigeTokensAmountKey, PrestigeTokensCache),
        (CurrencyShovel, ShovelsAmountKey, ShovelsCash),
        (CurrencyManagerCurrencyStarCity, StarCityManagerCurrencyKey, StarCityManagerCurrencyCash),
        (CurrencySlotMachineTokenStarCity, StarCitySlotMachineTokenAmountKey, StarCitySlotMachineTokenCash),
        (CurrencyManagerCurrencySwamp, SwampLouisianaManagerCurrencyKey, SwampLouisianaManagerCurrencyCash),
        (CurrencySlotMachineTokenSwamp, SwampLouisianaSlotMachineTokenAmountKey, SwampLouisianaSlotMachineTokenCash),
        (CurrencyManagerCurrencyTanks, TanksManagerCurrencyKey, TanksManagerCurrencyCash),
        (CurrencySlotMachineTokenTanks, SlotMachineTokenAmountKey, SlotMachineTokenCash),
    ];

    public static void Migrate(CurrencyStats stats)
    {
        foreach (var (currency, main, cache) in All.Where(old => PrefsManager.HasKey(old.MainKey) || PrefsManager.HasKey(old.CacheKey)))
        {
            stats.GetBalance(currency).SetAtLeast(PrefsManager.GetInt(main));
            stats.SetCache(currency, PrefsManager.GetInt(cache));
        }
    }
}
