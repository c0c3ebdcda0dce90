namespace Game.Tests;

/// <summary>Managers as the player meets them: by tapping.</summary>
public class CrewScreensTests
{
    const StationType Gas = StationType.GasStation;

    [Fact]
    public void Two_quick_taps_send_a_manager_to_work_and_not_home_again()
    {
        using var player = OnLevel(1);
        player.Business(0).Unlock();
        player.Get<RewardService>().ApplyReward(LootBoxType.tutorial_level_0_stage_chest.AsReward(RewardSource.Free)).Detach();
        player.OpenChests();
        player.Tap(HandCollectionUI.Of(player.Business(0)).Center);
        var button = player.Open<ManagersAssignScreen>()!.Cards.Single().AssignButton;
        player.TapTwice(button);
        Assert.Single(player.Level.GetStat(player.Business(0).Station).AssignedManagers);
        player.Game.Play(1);
        player.Tap(button);
        Assert.Empty(player.Level.GetStat(player.Business(0).Station).AssignedManagers);
    }

    [Theory, InlineData(1600, 900), InlineData(1000, 800)]
    public void Beside_the_album_nothing_can_be_upgraded_before_there_is_a_manager(int width, int height)
    {
        using var player = OnLevel(1);
        player.Game.Runtime.Screen.Resize(width, height);
        player.Ui.ShowWindowByFade<ManagersScreen>();
        player.Game.Play(1);
        Assert.DoesNotContain(player.Open<ManagersScreen>()!.Node.All<KitButton>(includeInactive: false), button => button.Node.Name == "manager_upgrade");
    }

    [Fact]
    public void A_manager_is_found_assigned_and_levelled_until_he_collects_the_income()
    {
        using var player = OnLevel(1);
        var station = player.Get<ICurrentLevel>().Level.BuildingOf(Gas);
        player.Level.SetMoney(new(1e9));
        station.Unlock();
        station.BuyNextStep();
        // Otherwise the business's chest would open now.
        station.Building.Stat.ChestCollected.Value = true;
        station.Renovate();
        var (bourbon, gems) = (Balance(player, RewardId.CurrencyBourbon), Balance(player, RewardId.CurrencyGem));
        var asked = player.Get<ManagerAutomation>().GetRequirement(Gas);
        Assert.InRange(asked.Level, 2, 9);

        player.Get<RewardService>().ApplyReward(LootBoxType.tutorial_level_0_stage_chest.AsReward(RewardSource.Free)).Detach();
        player.OpenChests();
        var alex = player.Get<MManagersInventory>().GetActiveCardByID(ManagersConfig.AlexCardID);

        var plainIncome = station.Business.Income;
        player.Tap(HandCollectionUI.Of(station).Center);
        player.Tap(player.Open<ManagersAssignScreen>()!.Cards.Single().AssignButton);
        Assert.Contains(player.Open<ManagersAssignScreen>()!.Node.All<Label>(), label => label.Text == "OFF");
        player.Close<ManagersAssignScreen>();
        Assert.True(station.Business.Income > plainIncome);

        // Alex isn't good enough for this station yet, so the coins still wait over the cars.
        player.Tap(player.Get<SUnpackingV1>().GetBoxUI(Gas)!.Center.Node);
        var money = player.Level.Money.CurrentValue;
        player.Game.Play(60);
        Assert.Equal((true, money), (station.Business.Safe.Pins.Count > 0, player.Level.Money.CurrentValue));

        player.Tap("CREW");
        player.Tap(player.Open<ManagersScreen>()!.AlexCard);
        var bourbonLeft = bourbon.CurrentAmount - player.Get<ManagerUpgrades>().CostOf(alex).Currency.Needed;
        Upgrade();
        Assert.Equal((1, bourbonLeft), (alex.Level, bourbon.CurrentAmount));

        gems.Nullify();
        player.Tap("UPGRADE");
        player.Tap("GET THE REST");
        player.Game.Play(1);
        // The tap has led to the shop, because gems are missing.
        player.Ui.GoBack();
        player.Game.Play(1);
        Assert.Equal((0, bourbonLeft), (alex.Duplicates, bourbon.CurrentAmount));
        player.Close<MissingResourcesWindow>();

        Patience.Until(() => alex.Level >= asked.Level, () =>
        {
            gems.Add(player.Get<ManagerUpgrades>().CostOf(alex).Gems);
            player.Tap("UPGRADE");
            player.Tap("GET THE REST");
            Upgrade();
            Assert.Equal((0, 0), (gems.CurrentAmount, alex.Duplicates));
        }, asked.Level);
        player.Tap("VISIT");
        Assert.Contains(player.WaitFor<ManagersAssignScreen>().Node.All<Label>(), label => label.Text == "ON");
        Assert.True(player.Level.Money.CurrentValue > money);

        void Upgrade()
        {
            player.Tap("UPGRADE");
            player.Tap(player.WaitFor<ManagerLevelUpAnimationScreen>().Node);
        }
    }

    [Fact]
    public void What_a_level_lacks_gets_cheaper_with_all_that_the_player_finds_meanwhile()
    {
        using var player = OnLevel(1);
        var (card, price) = AskForTheRest(player);
        Balance(player, RewardId.CurrencyBourbon).Add(Cost().Currency.Deficit);
        Assert.Equal($"{Cost().Duplicates.Gems:N0}", price.Gems!.Text);
        player.Get<MManagersInventory>().AddCard(card.Config, Cost().Duplicates.Deficit, RewardSource.Free);
        player.Game.Play(1);
        Assert.Null(player.Open<MissingResourcesWindow>());

        ManagerUpgradeCost Cost() => player.Get<ManagerUpgrades>().CostOf(card);
    }

    [Fact]
    public void Whoever_taps_a_price_three_times_before_he_can_have_read_it_is_told_to_wait()
    {
        using var player = OnLevel(1);
        var (_, price) = AskForTheRest(player);
        for (var times = 0; times < 2; times++)
        {
            Assert.Empty(player.Ui.Overlay.All<SpammedTip>(includeInactive: false));
            player.Game.Play(.3);
            player.TapTwice(price);
        }
        Assert.Equal("price_unread".Localized(), player.Tip.Replace('\n', ' '));
    }

    [Theory]
    [InlineData(0, "common:0", "common_2:0", "common_2")]
    [InlineData(7, "common:0", "common_2:0", "common common_2")]
    [InlineData(7, "common:0 common_2:0", "rare:0", "rare common_2")]
    [InlineData(7, "rare_2:0 common:0", "rare:0", "rare_2 rare")]
    [InlineData(7, "rare:0 common:0", "epic:19", "epic common")]
    [InlineData(7, "epic:18 epic_2:19", "common:0", "epic common")]
    [InlineData(7, "epic:2 rare:0", "common:5", "common rare", true)]
    [InlineData(7, "common:5 epic:2", "rare:0", "common rare", true)]
    public void The_weakest_makes_room_but_never_the_one_who_collects(int level, string working, string newcomer, string expected, bool hasTill = false)
    {
        using var player = OnLevel(level);
        player.Level.GetStat(Gas).Renovated.Value = true;
        player.Level.GetStat(Gas).AutoCollect.Value = hasTill;
        var crews = player.Get<StationCrews>();
        foreach (var manager in $"{working} {newcomer}".Split(' ').Select(manager => manager.Split(':')))
            crews.Assign(Give(player, $"manager_{manager[0].Split('_')[0]}_refuel{(manager[0].EndsWith('2') ? "_2" : "")}", int.Parse(manager[1])), Gas);
        Assert.Equal(expected, string.Join(' ', crews.Of(Gas).Managers.Select(card => card.Config.ID.Replace("manager_", "").Replace("_refuel", ""))));
    }

    [Fact]
    public void Whoever_could_collect_behind_a_weaker_manager_says_so_and_does_it_from_the_first_window()
    {
        using var player = OnLevel(7);
        var (station, weaker) = (player.Business(0), Give(player, "manager_common_refuel"));
        station.Unlock();
        foreach (var card in new[] { weaker, Give(player, "manager_epic_refuel", 19) })
            player.Get<StationCrews>().Assign(card, station.Station);
        player.Ui.ShowModeledWindowByFade<ManagersAssignScreen, StationId>(station.Station);
        var window = player.WaitFor<ManagersAssignScreen>();
        Assert.Equal((true, false), (Says("First window only"), Says("ON")));
        player.Tap(window.Cards.Single(row => row.Card == weaker).AssignButton);
        Assert.Equal((false, true), (Says("First window only"), Says("ON")));

        bool Says(string text) => window.Node.All<Label>(includeInactive: false).Any(label => label.Text == text);
    }

    [Fact]
    public void The_first_visit_after_a_renovation_tells_of_it_and_then_of_auto_collect_again()
    {
        using var player = OnLevel(7);
        player.Business(0).Unlock();
        player.Business(0).Renovate();
        player.Ui.ShowModeledWindowByFade<ManagersAssignScreen, StationId>(player.Business(0).Station);
        var window = player.WaitFor<ManagersAssignScreen>();
        Assert.Equal((true, false), (Says("Renovated!"), Says("Auto-collect")));
        player.Game.Play(6);
        Assert.Equal((false, true), (Says("Renovated!"), Says("Auto-collect")));

        bool Says(string text) => window.Node.All<Label>(includeInactive: false).Any(label => label.Text == text);
    }

    [Fact]
    public void A_manager_moves_from_one_station_to_another_and_goes_home()
    {
        using var player = OnLevel(1);
        var (managers, june) = (player.Get<MManagers>(), Give(player, "manager_legendary_1"));
        var (station, other) = (player.Business(0), player.Business(1).Station);
        station.Unlock();
        managers.Assign(june, other);

        player.Tap(station.Business.Site.At(0, 6));
        player.Tap("ASSIGN");
        player.Tap("MOVE HERE");
        Assert.Equal((0, station.Station), (managers.GetAssigned(other).Count, managers.GetStationOf(june)));
        player.Tap("RECALL");
        Assert.Null(managers.GetStationOf(june));
        // What that has cost is no news at the next business.
        player.Close<ManagersAssignScreen>();
        player.Get<ManagersScreenPresenter>().DisplayAssignWindow(other);
        player.Game.Play(1);
        Assert.Empty(player.Open<ManagersAssignScreen>()!.Node.All<ManagerAssignFeedbackTooltip>(includeInactive: false));
    }

    [Fact]
    public void An_empty_window_calls_whoever_the_list_suggests_or_says_where_others_come_from()
    {
        using var player = OnLevel(1);
        var (station, alex) = (player.Business(0), Give(player, ManagersConfig.AlexCardID));
        station.Unlock();
        player.Tap(station.Business.Site.At(0, 6));
        player.Tap("ASSIGN");
        player.Tap("Manager wanted");
        Assert.Equal(station.Station, player.Get<MManagers>().GetStationOf(alex));

        player.Tap("RECALL");
        player.Get<MManagers>().Assign(alex, player.Business(1).Station);
        player.Tap("Manager wanted");
        Assert.Contains("chest", player.Tip);
    }

    [Fact]
    public void In_a_wide_window_a_manager_is_upgraded_beside_the_album_and_in_a_high_one_in_a_window_of_his_own()
    {
        using var player = OnLevel(2);
        var (winston, screen) = (Give(player, ManagersConfig.WinstonCardID), player.Game.Runtime.Screen);
        Give(player, "manager_legendary_1");
        player.Get<MManagersInventory>().AddCard(winston.Config, 100, RewardSource.Free);
        Balance(player, RewardId.CurrencyBourbon).Add(1_000_000);
        player.Get<ManagerOnboardingState>().UnlockManagersButton();
        screen.Resize(1600, 900);
        player.Tap("CREW");
        player.Tap(Card());
        Assert.Null(player.Open<ManagerUpgradeCardScreen>());
        player.Tap("UPGRADE");
        Assert.Equal(1, winston.Level);

        player.Ui.CloseWindow<ManagerLevelUpAnimationScreen>();
        screen.Resize(720, 1280);
        player.Game.Play(1);
        player.Tap(Card());
        Assert.NotNull(player.Open<ManagerUpgradeCardScreen>());

        ManagerUIFoundCard Card() => player.Open<ManagersScreen>()!.FoundCards.Single(card => card.ManagerCard == winston);
    }

    /// <summary>A legend has more abilities than others, so his card is longer, and its last button stands before the chests.</summary>
    [Fact]
    public void Beside_the_album_a_legend_is_sent_to_work_and_then_visited_there()
    {
        using var player = OnLevel(1);
        var legend = Give(player, "manager_legendary_1");
        player.Business(0).Unlock();
        player.Get<ManagerOnboardingState>().UnlockManagersButton();
        player.Game.Runtime.Screen.Resize(1600, 900);
        player.Tap("CREW");
        player.Tap("ASSIGN");
        player.Tap(player.WaitFor<ManagersAssignScreen>().Cards.Single().AssignButton);
        Assert.NotNull(player.Get<MManagers>().GetStationOf(legend));
        player.Close<ManagersAssignScreen>();
        player.Tap("CREW");
        player.Tap("VISIT");
        player.WaitFor<ManagersAssignScreen>();
    }

    [Fact]
    public void The_tab_is_locked_until_the_first_level_has_taught_it_and_says_when_a_card_can_grow()
    {
        using var player = new Newcomer();
        player.Tap("CREW");
        Assert.Null(player.Open<ManagersScreen>());

        player.Get<ManagerOnboardingState>().UnlockManagersButton();
        Balance(player, RewardId.CurrencyBourbon).Add(1_000_000);
        var (tab, signs) = (player.Get<ManagersButton>().Tab, new List<bool>());
        foreach (var card in new[] { Give(player, ManagersConfig.JoeCardID, MManagers.MaxLevel - 1), Give(player, ManagersConfig.WinstonCardID) })
        {
            player.Get<MManagersInventory>().AddCard(card.Config, 100_000, RewardSource.Free);
            signs.Add(tab.CanUpgrade);
        }
        Assert.Equal([false, true], signs);
        Give(player, ManagersConfig.AlexCardID);
        player.Tap("CREW");
        Assert.Equal(["Winston", "Alex", "Joe"], player.Open<ManagersScreen>()!.FoundCards.Select(card => card.Config.Name));
    }

    [Fact]
    public void Those_who_can_be_found_from_a_level_on_are_presented_once_one_after_the_other()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PrefKeys.NewCardsShownLevel, 1);
        using var player = new Newcomer(save);
        ComeBack(player);
        var shown = new List<ManagerCardConfig>();
        var screen = player.WaitFor<ManagerFoundCardsScreen>();
        while (screen.IsOpened.CurrentValue && shown.Count < 20)
        {
            shown.Add(screen.Node.All<ManagerUICard>(includeInactive: false).Single(card => card.Rect.AnchoredPosition.X == 0).Config);
            player.Tap(screen.Node);
        }
        Assert.Equal(ManagersConfig.CoreCards.Where(card => card.UnlockLevel == 2), shown);

        ComeBack(player);
        player.Game.Play(2);
        Assert.Null(player.Open<ManagerFoundCardsScreen>());
    }

    [Fact]
    public void New_legends_are_announced_once_to_who_began_before_them()
    {
        var save = Newcomer.SaveOn(1);
        save.SetString(PrefKeys.PlayerVersionHistory, """{"_versionHistory":["0.0.1"]}""");
        using var player = new Newcomer(save);
        ComeBack(player);
        player.Tap(player.WaitFor<NewVersionManagersAnnounceScreen>().Node);
        Assert.Null(player.Open<NewVersionManagersAnnounceScreen>());
        ComeBack(player);
        player.Game.Play(2);
        Assert.Null(player.Open<NewVersionManagersAnnounceScreen>());
    }

    [Fact]
    public void A_reward_of_several_managers_shows_each_with_what_it_gave()
    {
        using var player = OnLevel(1);
        Give(player, ManagersConfig.JoeCardID);
        var giving = player.Get<RewardService>().ApplyReward(new(RewardId.ManagerRandomCommon, RewardType.ManagerRandom, 30));
        var screen = player.WaitFor<ManagerGivenCardsScreen>();
        foreach (var given in screen.Model.AdditionalInfo)
        {
            var texts = screen.Node.All<ManagerUILootCard>(includeInactive: false).Single(card => card.Rect.AnchoredPosition.X == 0)
                .Node.All<Label>(includeInactive: false).Select(label => label.Text).ToArray();
            Assert.Equal((true, true, given.Card.Config.ID != ManagersConfig.JoeCardID),
                (texts.Contains(given.Card.Config.Name), texts.Any(text => text.EndsWith($">{given.Amount}")), texts.Contains("NEW!")));
            Assert.False(giving.IsCompleted);
            player.Tap(screen.Node);
        }
        Assert.True(giving.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(1, .2f, 1)]
    [InlineData(5, .5f, 2)]
    [InlineData(7, .5f, 4)]
    [InlineData(0, 3, 0)]
    public void What_is_missing_is_never_free(int missing, float coefficient, int gems) =>
        Assert.Equal(gems, new ManagerNeed(ManagerResourceType.Bourbon, 10, 10 + missing, coefficient).Gems);

    [Theory]
    [InlineData(19, 19, 0)]
    [InlineData(20, 0, 100)]
    public void Bourbon_is_sold_to_who_has_the_gems(int had, int left, int bought)
    {
        using var player = OnLevel(1);
        var (gems, bourbon) = (Balance(player, RewardId.CurrencyGem), Balance(player, RewardId.CurrencyBourbon));
        gems.Nullify();
        gems.Add(had);
        var offer = new Kit().CurrencyOfferButton(CurrencyOffer.Bourbon(CurrencyOfferAmountType.Min, 100, 20));
        player.Ui.Overlay.Add(offer);
        player.Game.Play(1);
        player.Tap(offer.Button);
        player.Game.Play(2);
        Assert.Equal((left, bought), (gems.CurrentAmount, bourbon.CurrentAmount));
    }

    [Fact]
    public void Every_manager_has_a_face_of_his_own_a_name_and_a_line()
    {
        Assert.Equal(ManagersConfig.AllCards.Count, ManagersConfig.AllCards.Select(card => card.Look.Name).Distinct().Count());
        Assert.All(ManagersConfig.AllCards, card => Assert.Equal((card.Look.Name, true), (card.Name, card.DescriptionLocalized.Length > 0)));
    }

    /// <summary>A new manager can't be levelled yet. His window offers what is missing.</summary>
    static (ManagerCard Card, KitButton Price) AskForTheRest(Newcomer player)
    {
        var (card, visit) = (Give(player, ManagersConfig.AlexCardID), player.Get<ManagerUpgradeVisit>());
        visit.Begin(card);
        visit.Upgrade(showAnimationScreen: false);
        return (card, player.Open<MissingResourcesWindow>()!.Node.All<KitButton>().Single(button => button.Gems is not null));
    }

    static Newcomer OnLevel(int number)
    {
        var player = new Newcomer(Newcomer.SaveOn(number));
        // The name of the place is shown first.
        player.Game.Play(6);
        return player;
    }

    static BalanceProvider Balance(Newcomer player, RewardId currency) => player.Get<GameStats>().Get(currency);

    static ManagerCard Give(Newcomer player, string id, int level = 0)
    {
        var inventory = player.Get<MManagersInventory>();
        var card = inventory.AddCard(ManagersConfig.GetCardConfig(id)!, 1, RewardSource.Free);
        inventory.SetManagerLevelDebug(card, level);
        return card;
    }

    /// <summary>Starts the game again. News isn't shown in a visit that begins with a new place.</summary>
    static void ComeBack(Newcomer player)
    {
        player.Game.Play(5);
        player.Pass(TimeSpan.FromMinutes(6));
        player.Game.Restart();
        player.Game.EnterLevel();
    }
}
