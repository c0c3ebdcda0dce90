using R3;
using static Features.AchievementKeys;
using static Features.BadgeKind;

namespace Features;

/// <summary>All badges that can be earned. A new one is a line here and two texts.</summary>
public static class Badges
{
    static readonly Tones
        Ruby = new(0xFF7A6A, 0xD0283A), Sapphire = new(0x6FC0FF, 0x2468D8), Emerald = new(0x7CE08A, 0x1F9A56), Amethyst = new(0xC89AFF, 0x7438D0),
        Onyx = new(0x6A7AA8, 0x2E3A66), Coral = new(0xFFB070, 0xE8641E), Turquoise = new(0x7FF0E0, 0x1E9C94), Topaz = new(0xFFE27A, 0xE09A1C);

    /// <summary>The lowest place of a race that counts as its podium.</summary>
    const int Podium = 3;

    public static IReadOnlyList<Badge> All { get; } =
    [
        new(1, "build_station", Icon.Pump, Coral, 3, 7, 12, 20, 30, 45, 60, 75, 90, 108)
            { Count = by => by.Each(BuildStationAmount, by.Events.BuildingUnlocking, () => by.BuiltBefore) },
        new(2, "complete_level", Icon.Road, Onyx, 1, 2, 4, 6, 8, 10, 12, 14, 16, 18)
            { Kind = Expedition, Count = by => new(() => by.Stats.LevelNumber) },
        new(3, "earn_star", Icon.Star, Sapphire, 10, 40, 90, 150, 220, 300, 400, 500, 600, 700)
            { Count = by => by.Each(EarnedStarAmount, by.Events.StarEarned) },
        new(4, "hire_worker", Icon.Worker, Emerald, 5, 25, 60, 100, 150, 200, 260, 320, 380, 430)
            { Count = by => by.Each(HiredWorkersAmount, by.Events.WorkerHired) },
        new(5, "hire_managers", Icon.Manager, Amethyst, 3, 6, 10, 15, 20, 25, 30)
            { Count = by => new(() => by.ManagerAmount, by.Events.NewManagerSummoned) },
        new(6, "buy_lvl_upgr", Icon.Wrench, Turquoise, 10, 50, 100, 200, 300, 400, 500, 600, 700, 800)
            { Count = by => by.Each(BoughtLevelUpgradeAmount, by.Events.LevelUpgradesBought) },
        new(7, "watch_cutscene", Icon.Video, Ruby, 1, 3, 5, 7, 9, 13, 18, 24, 30)
            { Kind = Expedition, Count = by => by.Each(WatchedSceneAmount, by.Events.CutSceneWatched) },
        new(8, "login_daily", Icon.Calendar, Sapphire, 2, 3, 5, 7, 14, 30, 60, 100, 180, 365)
            { Count = by => new(() => PrefsManager.GetInt(DailyRewardKeys.DailyRewardDays) + 1, by.Events.LoginDayChanged.AsUnitObservable()) },
        new(9, "complete_state", Icon.Flag, Topaz, 1, 2, 3)
            { Kind = Expedition, Count = by => new(() => by.Stats.LevelNumber / Campaign.LevelsInState) },
        new(10, "break_piggy", Icon.Hammer, Amethyst, 1, 2, 3, 5, 8)
            { Count = by => by.Each(BrokenPiggyAmount, by.Events.PiggyBroken) },
        new(11, "collect_vlt_c", Icon.Cards, Coral, 3, 8, 14, 20, 26, 32)
            { Count = by => new(() => by.CardLevels.Count(), by.Events.VaultCardAmountIncreased), NeedsVault = true },
        new(12, "upgrade_vlt_c", Icon.Shield, Emerald, 3, 15, 40, 80, 150, 250, 400)
            { Count = by => by.Each(UpgradedVaultCardAmount, by.Events.VaultCardUpgraded, () => by.CardLevels.Sum()), NeedsVault = true },
        new(13, "collect_evidence", Icon.Search, Onyx, 3, 7, 12, 18, 24, 30)
            { Kind = Expedition, Count = by => new(() => by.EvidenceAmount, by.Events.EvidenceCollected.AsUnitObservable()) },
        new(14, "get_promo", Icon.Ticket, Ruby, 1)
            { Kind = Expedition, Count = by => new(() => by.PromoCodeAmount, by.Events.PromoReceived.AsUnitObservable()) },
        new(15, "collect_all_vlt_c", Icon.Trophy, Topaz, 1)
            { Count = by => new(() => by.HasAllCards ? 1 : 0, by.Events.VaultCardAmountIncreased), NeedsVault = true },
        new(16, "build_f_station", Icon.Key, Emerald, 1)
            { Count = by => new(() => Math.Min(1, PrefsManager.GetInt(BuildStationAmount)), by.Events.BuildingUnlocking.AsUnitObservable()) },
        new(17, "race_podium", Icon.Trophy, Sapphire, 1, 3, 5, 10, 20, 35, 50)
            { Kind = Event, Count = by => by.Each(PodiumAmount, by.Events.LeaderboardPlaceAchieved.Where(result => result.Place <= Podium)) },
        new(18, "event_pass", Icon.Map, Amethyst, 1, 2, 4, 7, 10)
            { Kind = Event, Count = by => by.Each(CompletedPassAmount, by.Events.LevelEventBattlePassCompleted) },
        new(19, "festival_step", Icon.Gift, Coral, 5, 15, 40, 80, 150, 250)
            { Kind = Event, Count = by => by.Each(FestivalStepAmount, by.Events.HybridEventRewardClaimed) },
        new(20, "find_v_ch", Icon.Chest, Topaz, 1, 3, 5, 10, 15, 25, 40)
            { Kind = Event, Count = by => by.Each(FoundVictorChestAmount, by.Events.VictorChestFound) },
        // Counts decks by the number of the one that the player plays next.
        new(21, "comp_card_madn", Icon.Crown, Ruby, 2, 3, 4, 5, 6, 8, 10)
            { Kind = Event, Count = by => by.Latest(CompletedCardMadnessAmount, by.Events.CardMadnessCompleted.Select(deck => deck + 1)) },
        new(22, "Dig_g_cell", Icon.Pickaxe, Topaz, 50, 150, 300, 600, 1000, 1500, 2500)
            { Kind = Event, Count = by => by.Each(GoldRushDugAmount, by.Events.GoldRushCellDug) },
        new(23, "claim_b_pass", Icon.Telescope, Turquoise, 5, 15, 30, 60, 100, 200)
            { Kind = Event, Count = by => by.Each(ClaimedUfoRewardAmount, by.Events.BattlePassRewardClaimed.Where(type => type == ConcreteCalendarEventType.SpaceInvadersEvent)) },
    ];

    /// <summary>Null when this version of the game has no such badge.</summary>
    public static Badge? Of(int id) => All.FirstOrDefault(badge => badge.Owns(id));

    /// <summary>One badge of each kind, to be shown off: the last of those given, or null.</summary>
    public static IReadOnlyList<Badge?> InFront(IReadOnlyList<int> ids) =>
        [.. Enum.GetValues<BadgeKind>().Select(kind => ids.Select(Of).LastOrDefault(badge => badge?.Kind == kind))];
}
