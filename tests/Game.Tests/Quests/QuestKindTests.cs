using R3;
using static Game.QuestUniqueType;
using static Game.RewardId;
using static Game.StationType;

namespace Game.Tests;

/// <summary>All cases run on one level, one after the other. What one of them has built is still there for the next.</summary>
public sealed class QuestKindTests : IDisposable
{
    readonly Newcomer _player = new();

    [Fact]
    public void Every_kind_counts_what_is_its_own_and_says_so()
    {
        var (facts, level, stats, managers) = (_player.Get<QuestEvents>(), _player.Level, _player.Get<GameStats>(), _player.Get<MManagersInventory>());
        var alex = ManagersConfig.GetCardConfig(ManagersConfig.AlexCardID)!;

        (QuestUniqueType Kind, double Goal, string Subject, Action Happens, double Gained)[] cases =
        [
            (unlock_spec_building, 7, "Toilet", () => level.SetStationLevel(GasStation, 3), 0),
            (unlock_spec_building, 7, "GasStation", Nothing, 1),
            (upgrade_spec_build, 10, "GasStation", () => level.SetStationLevel(GasStation, 7), 7),
            (upgrade_build_sum, 50, "", () => level.SetStationLevel(CarWash, 4), 11),
            (upgrade_any_build, 5, "", All(() => level.SetStationLevel(Toilet, 1), () => level.SetStationLevel(Toilet, 2)), 1),
            (add_any_station_employee, 5, "", All(() => level.AddEmployee(GasStation, 0), () => level.AddEmployee(Toilet, 0)), 2),
            (add_station_employee, 3, "GasStation", All(() => level.AddEmployee(GasStation, 1), () => level.AddEmployee(Toilet, 1)), 2),
            (add_visitor, 10, "", All(() => level.AddVisitors(3), () => level.AddVisitors(-1), () => level.AddVisitors(2)), 5),
            // The level has only 14 more cars for sale, so 6 of the 20 count as done.
            (add_visitor, 20, "", Nothing, 6),
            // The sixth car fills the lines of the three businesses.
            (add_visitor, 10, "", () => level.AddVisitors(1), 10),
            (build_roads, 2, "", () => level.UnlockSection(0), 1),
            (get_lvl_stars, 2, "", () => level.SetLevelStarsAmount(3), 3),
            (complete_lvl, 7, "", () => level.SetLevelCompleted(true), 1),
            (earn_money, 1.5e6, "", All(() => level.AddMoney(new(500.5)), () => level.AddMoney(new(-300)), () => level.AddMoney(new(200))), 700.5),
            (serve_visitors, 2, "", Thrice(() => facts.OnVisitorServed()), 2),
            (hand_collection, 0, "", Thrice(facts.OnHandCollected), 1),
            (hand_collection, 5, "", () => level.Stations.Values.ToList().ForEach(station => station.AutoCollect.Value = true), 5),
            (push_employee, 5, "", Thrice(facts.OnCharacterPushed), 3),
            (build_sub_stations, 5, "", facts.OnSubStationBuilt, 1),
            (unlock_buildings, 5, "", All(() => facts.OnBuildingUnlocking(Motel), facts.OnBuildingRenovated), 2),
            (buy_lvl_upgrades, 5, "", All(facts.OnLevelUpgradesBought, facts.OnLevelUpgradesBoughtInLevelEvent), 1),
            (buy_lvl_upgrades, 5, "True", All(facts.OnLevelUpgradesBought, facts.OnLevelUpgradesBoughtInLevelEvent), 2),
            (complete_quest_from_start_to_finish, 1, "", facts.OnLevelCompletedFromStartToFinish, 1),
            (get_lvl_quest_rew, 5, "", All(() => facts.OnLevelQuestRewardClaiming("a"), () => facts.OnLevelQuestRewardGot("a")), 1),
            (claim_offline, 2, "", () => facts.OnOfflineIncomeClaimed(new(5400)), 1.5),
            (claim_offline, 2, "", Thrice(() => facts.OnOfflineIncomeClaimed(new(5400))), 2),
            (play_game, 60, "", Thrice(() => facts.OnGameTimePassed(25)), 60),
            (log, 3, "", Nothing, 1),
            (discover_the_details, 1, "", facts.OnDiscoverTheDetails, 1),

            (watch_ad, 5, "", All(() => facts.OnAdWatched(AdWatchType.InterstitialViewed), () => facts.OnAdWatched(AdWatchType.RewardedSkipped)), 2),
            (spend_gems, 500, "", EarnAndSpend(CurrencyGem), 70),
            (make_any_purchase, 2, "", facts.OnPurchaseMade, 1),
            (get_free_chest_in_shop, 2, "", facts.OnShopFreeChestClaimed, 1),
            (use_gem_mult, 2, "", facts.OnGemMultiplicatorUsed, 1),
            (activate_income_offer, 2, "", facts.OnIncomeOfferActivated, 1),
            (use_all_profit, 5, "any", TwoBoosters, 2),
            (use_all_profit, 5, "x2_20", TwoBoosters, 1),

            (open_box, 2, "", () => facts.OnLootBoxOpening(new ManagerLootBoxData(LootBoxType.common, "", default!)), 1),
            (lvl_ev_automate, 1, "GasStation", Nothing, 0),
            (summon_managers, 10, "", Thrice(() => managers.AddCard(alex, 8, RewardSource.None)), 16),
            (upgrade_managers, 3, "", () => managers.LevelUpManagerForFree(managers.Cards[0]), 1),
            (upgrade_lvl_ev_manager, 5, $"{alex.FirstStationType}", () => managers.LevelUpManagerForFree(managers.Cards[0]), 3),
            (lvl_ev_automate, 1, "GasStation",
                All(() => _player.Get<MManagers>().Assign(managers.Cards[0], GasStation), () => managers.AddCard(alex, 1, RewardSource.None)), 1),
            (upgrade_managers, 3, "", All(_player.Get<ManagersDebug>().UnlockAllDebug,
                () => _player.Get<ManagersDebug>().SetLevelDebug(MManagers.MaxLevel), facts.OnManagerUpgraded), 3),

            (forge_vault, 2, "", facts.OnCardForged, 1),
            (get_vault_activation, 5, "", All(facts.OnBuffActivated, facts.OnAutoparkCarServed), 2),
            (summon_vault_c, 10, "", All(() => facts.OnCardAdding(7), () => facts.OnAutoparkCarAdding(5)), 10),
            (upgrade_vault, 5, "", All(facts.OnVaultCardUpgraded, facts.OnAutoparkCarUpgraded), 2),

            (get_to_card_madness_round, 5, "", All(() => facts.OnCardMadnessRoundAchieved(3), () => facts.OnCardMadnessRoundAchieved(2)), 3),
            (get_to_card_madness_round, 5, "", () => facts.OnCardMadnessRoundAchieved(7), 5),
            (open_victor_chests, 2, "", facts.OnVictorChestFound, 1),
            (get_battle_pass_event_levels, 5, "SpaceInvadersEvent",
                All(() => facts.OnBattlePassEventLevelGot(ConcreteCalendarEventType.SpaceInvadersEvent, 1),
                    () => facts.OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, 1)), 1),
            (upgrade_station_in_level_event, 5, "Tanks",
                All(() => facts.OnStationUpgradedInLevelEvent(LevelEventType.Tanks), () => facts.OnStationUpgradedInLevelEvent(LevelEventType.StarCity)), 1),
            (spend_hybrid_event_currency, 50, "Burning_fest",
                All(() => facts.OnHybridEventCurrencySpent(HybridEventType.Burning_fest, 9),
                    () => facts.OnHybridEventCurrencySpent(HybridEventType.Barbecue_season, 4)), 9),
            (complete_challenge_event_quests, 2, "", facts.OnChallengeQuestClaimed, 1),

            (earn_dogtags, 500, "", All(EarnAndSpend(CurrencyManagerCurrencyTanks), EarnAndSpend(CurrencyManagerCurrencyMafia)), 150),
            (spend_dogtags, 500, "", EarnAndSpend(CurrencyManagerCurrencyTanks), 70),
            (earn_spacetequila, 500, "", EarnAndSpend(CurrencyManagerCurrencyStarCity), 150),
            (spend_spacetequila, 500, "", EarnAndSpend(CurrencyManagerCurrencyStarCity), 70),
            (earn_swampmoonshine, 500, "", EarnAndSpend(CurrencyManagerCurrencySwamp), 150),
            (spend_swampmoonshine, 500, "", EarnAndSpend(CurrencyManagerCurrencySwamp), 70),
            (earn_whiskiller, 500, "", EarnAndSpend(CurrencyManagerCurrencyMafia), 150),
            (spend_whiskiller, 500, "", EarnAndSpend(CurrencyManagerCurrencyMafia), 70),
            (earn_gemsandwich, 500, "", EarnAndSpend(CurrencyManagerCurrencyGemExtraction), 150),
            (spend_gemsandwich, 500, "", EarnAndSpend(CurrencyManagerCurrencyGemExtraction), 70),
        ];

        foreach (var (kind, goal, subject, happens, gained) in cases)
        {
            var quest = Quest.Create(new("key", kind, goal, new(CurrencyGem, RewardType.Currency, 1)) { Subject = subject }, _player.Get<QuestData>());
            quest.StartQuest();
            happens();
            quest.StopQuest();
            Assert.Equal((kind, subject, gained), (kind, subject, quest.GainedAmount));
            Assert.True(quest.Description.Length > 5 && !quest.Description.Contains('_'), $"{kind} says '{quest.Description}'");
        }

        Assert.Equal([complete_expedition], Enum.GetValues<QuestUniqueType>().Except(cases.Select(row => row.Kind)));

        void TwoBoosters()
        {
            facts.OnAllProfitActivated(OfferMultiplierType.x2_20);
            facts.OnAllProfitActivated(OfferMultiplierType.x3_20);
        }

        Action EarnAndSpend(RewardId currency) =>
            All(() => stats.Get(currency).Add(120), () => stats.Get(currency).Spend(50), () => stats.Get(currency).Add(30), () => stats.Get(currency).Spend(20));
    }

    [Fact]
    public void EachOfAThousandCustomersMovesTheNumber()
    {
        var quest = Quest.Create(new("key", serve_visitors, 1050, new(CurrencyGem, RewardType.Currency, 1)), _player.Get<QuestData>());
        Assert.Equal(("Serve 1050 customers", "1049/1050"), (quest.Description, quest.GetProgressText(1049)));
    }

    [Theory]
    [InlineData(earn_money, "", "Earn $500")]
    [InlineData(spend_swampmoonshine, "", "Gumbo: spend 500")]
    [InlineData(upgrade_station_in_level_event, "SwampLouisiana", "The bayou: upgrade businesses 500 times")]
    public void SaysWhatIsCountedAndWhere(QuestUniqueType type, string subject, string text) =>
        Assert.Equal(text, Quest.Create(new("key", type, 500, new(CurrencyGem, RewardType.Currency, 1)) { Subject = subject }, _player.Get<QuestData>()).Description);

    [Fact]
    public void WhoHasEarnedNothingYetReadsAPlainZero()
    {
        var quest = Quest.Create(new("key", earn_money, 2600, new(CurrencyGem, RewardType.Currency, 1)), _player.Get<QuestData>());
        Assert.Equal("0/2.6K", quest.ProgressText);
    }

    public void Dispose() => _player.Dispose();

    static void Nothing() { }

    static Action All(params Action[] steps) => () => Array.ForEach(steps, step => step());

    static Action Thrice(Action step) => All(step, step, step);
}
