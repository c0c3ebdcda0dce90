using R3;
using static Game.StationType;

namespace Game.Tests;

public class ManagerTests
{
    const string Common = "manager_common_refuel", Rare = "manager_rare_refuel", Epic = "manager_epic_refuel", Legend = "manager_legendary_1";

    [Fact]
    public void Every_card_can_be_a_reward_and_every_business_has_a_manager_of_each_rarity()
    {
        using var game = new ManagersGame(0);
        Assert.Equal(71, ManagersConfig.AllCards.Select(card => RewardIdHelper.Managers[card.ID]).Distinct().Count());
        Assert.All(ManagersConfig.AllCards, card => Assert.DoesNotContain("", new[] { card.Name, card.DescriptionLocalized }));
        Assert.All(ManagersConfig.AllCards.SelectMany(card => card.StationTypes), trade => Assert.NotEmpty(ManagersVisualConfig.GetStationTypeText(trade).Localized()));
        foreach (var station in Enum.GetValues<StationType>().Where(station => station is not (Default or Dynamic)))
        {
            var fit = ManagersConfig.AllCards.Where(card => card.HasStationType(ManagersConfig.GetCorrespondingType(station))).ToList();
            Assert.Equal(station <= StarView ? 3 : 1, fit.DistinctBy(card => card.Rarity).Count());
            Assert.All(fit, card => Assert.Equal(station <= StarView, card.ManagerContext == ManagerContext.Everywhere));
        }
    }

    [Fact]
    public void Whoever_has_met_Lily_knows_her_in_every_later_state()
    {
        using var game = new ManagersGame(11);
        var lily = ManagersConfig.AllCards.Single(card => card.ID == ManagersConfig.LilyCardID);
        Assert.False(MManagersInventory.IsCardUnlockedByLevel(11, lily));
        PrefsManager.SetBool(PrefKeys.GirlTutorialEnded, true);
        for (var state = 1; state <= 3; state++)
        {
            game.Get<GameStats>().SetNextStateNumber(state % 3);
            Assert.True(MManagersInventory.IsCardUnlockedByLevel(11, lily));
        }
    }

    [Fact]
    public void A_station_is_automated_by_its_main_manager_or_a_legend_who_is_good_enough()
    {
        // The station asks for a rare card of level 3, and for an epic one of level 5 once it is renovated.
        (string Case, bool Renovated, (string Id, int Level)[] Assigned, string? Automating)[] cases =
        [
            ("nobody", false, [], null),
            ("just good enough", false, [(Rare, 2)], Rare),
            ("a level short", false, [(Rare, 1)], null),
            ("too common", false, [(Common, 19)], null),
            ("rarer than asked", false, [(Epic, 2)], Epic),
            ("good enough until the renovation", true, [(Rare, 9)], null),
            ("good enough after it", true, [(Epic, 4)], Epic),
            ("in the second place", false, [(Common, 0), (Epic, 9)], null),
            ("a new legend in the second place", true, [(Common, 0), (Legend, 0)], Legend),
        ];
        using var game = new ManagersGame(3);
        var automation = new ManagerAutomation(game.Managers, game.Get<MLevelStats>(), new Asking(
            """{"StationType":0,"LevelRequirement":3,"RarityRequirement":1,"LevelRequirementRenovated":5,"RarityRequirementRenovated":2}"""));

        Assert.All(cases, it =>
        {
            game.Stats.GetStat(GasStation).ClearAssignedManagers();
            game.Stats.GetStat(GasStation).Renovated.Value = it.Renovated;
            foreach (var (id, level) in it.Assigned)
                game.Hire(id, level, GasStation);
            Assert.Equal(it.Automating, automation.GetAssignedCardGuaranteeingAutomatisation(GasStation)?.Config.ID);
        });
    }

    [Fact]
    public void Money_that_waits_is_collected_as_soon_as_the_manager_reaches_the_level()
    {
        using var game = new ManagersGame(1);
        var card = game.Hire(Common, game.Get<ManagerAutomation>().GetRequirement(GasStation).Level - 1, GasStation);
        game.Stats.SetStationLevel(GasStation, 1);
        game.Get<MLevelUpgrades>().Complete(game.Get<MLevelUpgrades>().AllUpgrades[0]);
        for (var second = 0; second < 90 && !game.Get<SStationIncome>().CanCollectSafe(GasStation); second++)
        {
            game.Host.Play(1);
            foreach (var box in game.Host.Runtime.Scenes.Active.All<BuildingBoxUI>().ToArray())
                box.ForceClick();
        }
        game.Host.Play(3);
        var (money, waiting) = (game.Stats.CurrentAmount, game.Stats.UncollectedMoney.GetValue());
        Assert.Equal(game.Get<IIncomeValueCalculator>().GetProfit(0, 1).GetValue() * game.Get<IManagerLevelCurve>().GetManagerProfitMultiplier(card), waiting, 2);

        game.Inventory.LevelUpManagerForFree(card);
        game.Host.Play(1);
        Assert.Equal(money + waiting, game.Stats.CurrentAmount, 2);
    }

    [Fact]
    public void Managers_of_a_station_add_up_and_boosts_multiply_until_their_manager_leaves()
    {
        using var game = new ManagersGame(4);
        (float, float, float) Multipliers() =>
            (game.Inventory.GetTotalMultiplier(GasStation), game.Inventory.GetTotalMultiplier(ChargingStation), game.Inventory.GetTotalMultiplier(Motel));
        game.Hire(Rare, at: GasStation);
        var epic = game.Hire(Epic, at: GasStation);
        Assert.Equal((3 + 5, 1, 1), Multipliers());

        game.Managers.Assign(epic, ChargingStation);
        var legend = game.Hire(Legend, at: Motel);
        var curve = game.Get<IManagerLevelCurve>();
        Assert.Equal((3 * 2, 5 * 2, curve.GetManagerProfitMultiplier(legend)), Multipliers());

        game.Inventory.SetManagerLevelDebug(legend, 3);
        game.Restart();
        Assert.Equal((3 * 5, 5 * 5, curve.GetManagerProfitMultiplier(legend)), Multipliers());

        game.Inventory.SetManagerLevelDebug(game.Inventory.GetActiveCardByID(Legend), 9);
        game.Managers.Recall(game.Inventory.GetActiveCardByID(Legend));
        Assert.Equal((3, 5, 1), Multipliers());
    }

    [Fact]
    public void Cards_and_levels_outlast_a_restart_and_a_card_that_no_longer_exists_takes_no_other_with_it()
    {
        using var game = new ManagersGame(1);
        var card = game.Inventory.AddCard(ManagersConfig.GetCardConfig(Common)!, 7, RewardSource.LootBox);
        var left = 6 - game.Get<IManagerLevelCurve>().GetCardsToManagerUpgrade(card);
        game.Inventory.LevelUpManager(card);
        game.Hire(Epic, at: GasStation);

        game.Restart(save => save.SetString(PrefKeys.ManagersSave, save.GetString(PrefKeys.ManagersSave).Replace(Epic, "retired")));

        Assert.Equal([(Common, 1, left)], game.Inventory.Cards.Select(card => (card.Config.ID, card.Level, card.Duplicates)));
        Assert.Empty(game.Managers.GetAssigned(GasStation));
    }

    [Theory]
    [InlineData(false, 1.2f, 2)]
    [InlineData(false, 3, 5)]
    [InlineData(true, 1.2f, 2)]
    [InlineData(true, 3, 6)]
    public void In_an_event_managers_work_once_they_are_found_and_those_of_the_highway_go_home(bool multiply, float own, float total)
    {
        using var game = new ManagersGame(1);
        game.Stats.AddStat(TankShootingRange);
        var remote = RemoteValues.With((RemoteConfigNames.LevelEventManagersMultiply, multiply));
        var inventory = new MLevelEventManagersInventory(
            new(ManagerContext.LevelEventTank, PrefKeys.TanksEventManagerSaveKey, ManagerResourceType.TanksUpgradeResource,
                ManagerStationType.TanksShortShot, ManagerStationType.TanksAllProfit, ManagerStationType.TanksAllSpeed),
            remote, game.Get<ManagersInventoryArgs>() with { Curve = new EventCurve(own) });
        inventory.Load();
        Assert.Equal(["m_tanks_p", "m_tanks_s", "m_tanks_1"], inventory.GetUnlockedOrFoundCards(1, isEventBox: true).Select(card => card.ID));

        foreach (var id in new[] { "m_tanks_1", "m_tanks_p", "m_tanks_s", Epic })
            inventory.AddCard(ManagersConfig.GetCardConfig(id)!, 1, RewardSource.LootBox);

        Assert.Equal((total, 2, 3), (inventory.GetTotalMultiplier(TankShootingRange), inventory.GetManagerSpeedMultiplier(), inventory.Cards.Count));
        var automation = new LevelEventManagerAutomation(inventory, new Asking("""{"StationType":25,"LevelRequirement":2,"RarityRequirement":3}"""));
        Assert.False(automation.IsAutomatisatedByManager(TankShootingRange));
        inventory.LevelUpManagerForFree(inventory.Cards[0]);
        Assert.True(automation.IsAutomatisatedByManager(TankShootingRange));

        game.Restart();
        Assert.Equal([Epic], game.Inventory.Cards.Select(card => card.Config.ID));
    }

    [Fact]
    public void A_card_lets_go_of_its_manager_also_when_it_was_never_seen()
    {
        using var game = new ManagersGame(1);
        var manager = game.Hire(Common);
        var card = new Kit().ManagerCard<ManagerUIFoundCard>();
        card.Node.ActiveSelf = false;
        game.Get<MUI>().Overlay.Add(card);
        card.Initialize(manager);
        var labels = card.Node.All<Label>().ToArray();
        string[] before = [.. labels.Select(label => label.Text)];

        card.Node.Destroy();
        game.Host.Play(.1);
        game.Inventory.RaiseForFree(manager, 5);
        Assert.Equal(before, labels.Select(label => label.Text));
    }

    [Fact]
    public void The_short_cut_to_a_crew_automates_every_station_for_good()
    {
        using var game = new ManagersGame(5);
        game.Get<ManagersDebug>().UnlockAllDebug();
        game.Get<ManagersDebug>().SetAllManagersToStationsDebug();

        Assert.All(game.Stats.Stations, station =>
        {
            station.Value.Renovated.Value = true;
            Assert.True(game.Get<ManagerAutomation>().IsAutomatisatedByManager(station.Key));
        });
    }

    sealed class Asking(string pair) : LevelBalanceService
    {
        public override ManagerLevelBalanceConfig ManagerBalance { get; } =
            Records.FromText<ManagerLevelBalanceConfig>($$$"""{"_levelAutomatisationConfig":{"Pairs":[{{{pair}}}]}}""");

        public override ILevelBalanceConfig BalanceConfig => throw new NotSupportedException();
        public override SafeDouble GetCoefficient() => SafeDouble.One;
    }

    sealed class EventCurve(float ofStations) : IManagerLevelCurve
    {
        public float GetManagerProfitMultiplier(int level, ManagerCardConfig config) => config.ID == "m_tanks_1" ? ofStations : 2;
        public int GetCurrencyToManagerUpgrade(int targetLevel, ManagerRarity rarity) => 1;
        public int GetCardsToManagerUpgrade(int targetLevel, ManagerRarity rarity) => 1;
        public float GetMissingCardCoefficient(ManagerRarity rarity) => 1;
        public float GetStationBoostMultiplier(int level) => 1;
    }
}
