using static Game.QuestUniqueType;

namespace Game;

/// <summary>The catalogue of quests: which class counts for a kind, and what stands on its tile.</summary>
sealed record QuestKind(Func<Quest> Create, Sprite Picture, Tones Tones)
{
    /// <summary>The enumeration from which its <see cref="QuestDefinition.Subject"/> is; none where it needs no subject.</summary>
    public Type? Subject { get; private init; }

    public static readonly Tones Peach = new(0xFFD9A0, 0xFFAE62), Mint = new(0xC4F5A8, 0x7ED66A), Blue = new(0xC4E9FF, 0x7CC4F8), Lilac = new(0xE6CFFF, 0xB48CF4);

    public static IReadOnlyDictionary<QuestUniqueType, QuestKind> All { get; } = new Dictionary<QuestUniqueType, QuestKind>
    {
        [add_station_employee] = Of<BuyStationEmployeeQuest>(Icon.Worker, Peach).About<StationType>(),
        [add_visitor] = Of<AddVisitorQuest>(Icon.Car, Blue),
        [add_any_station_employee] = Of<BuyAnyStationEmployeeQuest>(Icon.Worker, Peach),
        [claim_offline] = Of<ClaimOfflineIncomeQuest>(Icon.Hourglass, Lilac),
        [forge_vault] = Of<ForgeVaultCardsQuest>(Icon.Hammer, Lilac),
        [get_vault_activation] = Of<GetVaultBuffActivationQuest>(Icon.Bolt, Lilac),
        [hand_collection] = Of<HandCollectionQuest>(Icon.Coin, Mint),
        [log] = Of<LogIntoGameQuest>(Icon.Calendar, Blue),
        [summon_managers] = Of<SummonManagersQuest>(Icon.Cards, Lilac),
        [summon_vault_c] = Of<SummonVaultCardsQuest>(Icon.Cards, Lilac),
        [upgrade_managers] = Of<UpgradeManagersQuest>(Icon.Manager, Blue),
        [upgrade_vault] = Of<UpgradeVaultCardsQuest>(Icon.Hammer, Lilac),
        [use_all_profit] = Of<UseAllProfitBoosterQuest>(Icon.DoubleProfit, Mint).About<OfferMultiplierType>(),
        [use_gem_mult] = Of<UseGemMultiplicatorQuest>(Icon.Gem, Lilac),
        [build_roads] = Of<BuildRoadsQuest>(Icon.Road, Peach),
        [build_sub_stations] = Of<BuildSubStations>(Icon.Pump, Peach),
        [buy_lvl_upgrades] = Of<BuyLevelUpgradeQuest>(Icon.Wrench, Peach),
        [get_lvl_quest_rew] = Of<GetLevelQuestRewardQuest>(Icon.Quest, Blue),
        [get_lvl_stars] = Of<GetLevelStarsQuest>(Icon.Star, Blue),
        [open_box] = Of<OpenLootBoxQuest>(Icon.Chest, Lilac),
        [push_employee] = Of<PushEmployeeQuest>(Icon.Speed, Mint),
        [serve_visitors] = Of<ServeVisitorQuest>(Icon.Car, Blue),
        [spend_gems] = Of<SpendHardCurrencyQuest>(Icon.Gem, Lilac),
        [unlock_buildings] = Of<UnlockBuildingQuest>(Icon.Shop, Peach),
        [watch_ad] = Of<WatchAdQuest>(Icon.Video, Lilac),
        [complete_lvl] = Of<CompleteLevel>(Icon.Flag, Blue),
        [earn_money] = Of<EarnMoneyFloatQuest>(Icon.Money, Peach),
        [lvl_ev_automate] = Of<LevelEventAutomateBuildingQuest>(Icon.Manager, Blue).About<StationType>(),
        [unlock_spec_building] = Of<UnlockSpecificBuilding>(Icon.Shop, Peach).About<StationType>(),
        [upgrade_any_build] = Of<UpgradeAnyBuilding>(Icon.Up, Mint),
        [upgrade_build_sum] = Of<UpgradeBuildingSum>(Icon.Up, Mint),
        [upgrade_spec_build] = Of<UpgradeSpecificBuilding>(Icon.Up, Mint).About<StationType>(),
        [upgrade_lvl_ev_manager] = Of<UpgradeManagerQuest>(Icon.Manager, Blue).About<ManagerStationType>(),
        [activate_income_offer] = Of<ActivateIncomeOfferQuest>(Icon.Profit, Mint),
        [get_free_chest_in_shop] = Of<GetFreeChestInShopQuest>(Icon.Chest, Lilac),
        [discover_the_details] = Of<DiscoverTheDetailsQuest>(Icon.Search, Blue),
        [complete_quest_from_start_to_finish] = Of<CompleteLevelFromStartToFinishQuest>(Icon.Flag, Blue),
        [get_to_card_madness_round] = Of<GetToCardMadnessRoundQuest>(Icon.Cards, Lilac),
        [open_victor_chests] = Of<OpenVictorChestsQuest>(Icon.Pickaxe, Peach),
        [get_battle_pass_event_levels] = Of<GetBattlePassEventLevelsQuest>(Icon.Rocket, Blue).About<ConcreteCalendarEventType>(),
        [complete_challenge_event_quests] = Of<CompleteChallengeEventQuestsQuest>(Icon.Trophy, Lilac),
        [upgrade_station_in_level_event] = Of<UpgradeStationInLevelEventQuest>(Icon.Up, Mint).About<LevelEventType>(),
        [spend_hybrid_event_currency] = Of<SpendHybridEventCurrencyQuest>(Icon.Fire, Blue).About<HybridEventType>(),
        [play_game] = Of<PlayGameQuest>(Icon.Clock, Peach),
        [make_any_purchase] = Of<MakeAnyPurchaseQuest>(Icon.Shop, Peach),
    }.WithPlugIns();

    /// <summary>Why such a quest can't begin, as the end of a sentence about it; null when it can.</summary>
    public static string? GetProblem(QuestDefinition quest) =>
        !All.TryGetValue(quest.Type, out var kind) ? $"is of the unknown kind {quest.Type}"
        : kind.Subject is { } subject && !(Enum.TryParse(subject, quest.Subject, out var about) && Enum.IsDefined(subject, about!)) ? $"is about '{quest.Subject}', which is no {subject.Name}"
        : null;

    QuestKind About<T>() where T : struct, Enum => this with { Subject = typeof(T) };

    public static QuestKind Of<T>(Sprite picture, Tones tones) where T : Quest, new() => new(() => new T(), picture, tones);
}
