using static Game.RewardContext;
using static Game.RewardId;

namespace Game;

/// <summary>What there is to know of each currency that is counted in whole numbers.</summary>
public static class CurrencyStatsData
{
    /// <param name="LogSpend">Analytics hears what each payment was for, not only that there was one.</param>
    /// <param name="NeedsManagers">Is given only to players who have managers.</param>
    public sealed record Data(
        string AnalyticsName, bool LogSpend = false, RewardContext Context = Everywhere, bool NeedsManagers = false);

    public static IReadOnlyDictionary<RewardId, Data> AllCurrencyStats { get; } = new Dictionary<RewardId, Data>
    {
        [CurrencyGem] = new("gems", LogSpend: true),
        [CurrencyAdTicket] = new("adTicket"),
        [CurrencyBourbon] = new("bourbon", LogSpend: true),
        [CurrencyChargingCell] = new("charging_cell"),
        [CurrencyDrill] = new("drills", Context: GoldRush),
        [Fuel] = new("boardgame_fuel", LogSpend: true),
        [CurrencyGeneralLeaderboardToken] = new("general_leaderboard_tokens"),
        [CurrencyGoldNugget] = new("goldNuggets", Context: GoldRush),
        [CurrencyHammer] = new("hammers", LogSpend: true),
        [CurrencyKey] = new("keys"),
        [CurrencyCardMadnessToken] = new("madness_tokens", LogSpend: true, Context: CardMadness),
        [CurrencyPrestigeToken] = new("prestige_token", LogSpend: true),
        [CurrencyShovel] = new("shovels", Context: VictorBackyard),
        [CurrencyBbq] = new("BarbecueResource", Context: HybridEventBarbecue),
        [CurrencyBurning] = new("Firewood", Context: HybridEventBurning),
        [CurrencyAutoparkParts] = new("parts", LogSpend: true),

        [CurrencyManagerCurrencyTanks] = Managers("tanks", LevelEventTanks),
        [CurrencyManagerCurrencyStarCity] = Managers("starCity", LevelEventStarCity),
        [CurrencyManagerCurrencySwamp] = Managers("swampLouisiana", LevelEventSwampLouisiana),
        [CurrencyManagerCurrencyMafia] = Managers("mafia", LevelEventMafia),
        [CurrencyManagerCurrencyGemExtraction] = Managers("gemExtraction", LevelEventGemExtraction),

        [CurrencySlotMachineTokenTanks] = new("slot_machine_token", Context: LevelEventTanks),
        [CurrencySlotMachineTokenStarCity] = new("star_city_slot_machine_token"),
        [CurrencySlotMachineTokenSwamp] = new("swamp_louisiana_slot_machine_token"),
        [CurrencySlotMachineTokenMafia] = new("mafia_slot_machine_token"),
        [CurrencySlotMachineTokenGemExtraction] = new("gem_extraction_slot_machine_token"),
    };

    static Data Managers(string name, RewardContext context) => new(name + "ManagerCurrency", Context: context, NeedsManagers: true);
}
