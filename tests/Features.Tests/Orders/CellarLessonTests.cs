using Robot;

namespace Features.Tests;

/// <summary>A player who does as he is told in the cellar.</summary>
public sealed class CellarLessonTests : IDisposable
{
    const double Breath = 32;

    readonly MemoryStore _save = new();
    readonly ErrorLog _log = new();
    GameHost _game;
    Pupil _pupil;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_quest_for_the_crowbar_follows_one_after_which_June_finds_the_hatch_while_the_player_plays_on()
    {
        Begin(level: 0);
        var steps = Follow();
        var quests = Get<MLevelQuest>().Quests;
        var crowbar = quests.Single(quest => quest.Reward.ID == RewardId.OrderRewardCrowbar);
        quests.Single(quest => quest.PrefsKey == crowbar.Definition.LinkedQuest).GetReward();
        _game.Play(3);
        Assert.Equal((1, false), (steps.Count, Get<QueuedEventsController>().HasCurrentEvent));

        // She doesn't speak to somebody who isn't there.
        var settings = Get<MUI>().ShowWindowByFade<SettingsPopup>();
        _game.Play(20);
        Assert.Single(steps);
        settings.CloseByFade();
        _game.Play(17);
        Assert.Equal([TutorialKey.OrdersCutsceneStarted, TutorialKey.OrdersCrowbarQuestGiven], steps);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void The_crowbar_leads_to_the_first_order_and_that_to_its_pay()
    {
        Begin(level: 0);
        var steps = Follow();
        Get<RewardService>().ApplyRewardImmediate(new(RewardId.OrderRewardCrowbar, RewardType.Order, 1, RewardSource.Free));
        _game.Play(3);
        Assert.False(IsWayDownShown());
        Attend();
        Assert.True(IsWayDownShown());
        var orders = Get<OrdersProgress>();
        Assert.Equal(OrderState.InProgress, orders.Current!.State);
        Assert.DoesNotContain(Get<MUI>().OpenedWindows, window => window is not GameScreen);

        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
        Attend();
        Assert.False(orders.IsUnpaid);
        Assert.Equal([TutorialKey.OrdersCrowbarQuestCompleted, TutorialKey.OrdersWindowOpened, TutorialKey.OrdersOrderAccepted, TutorialKey.OrdersStageOneStarted,
            TutorialKey.OrdersRewardCollected], steps);
        Assert.Empty(_log.Errors);

        bool IsWayDownShown() => Get<OrdersButton>().Button.Node.Parent!.ActiveSelf;
    }

    /// <summary>If he leaves that very moment, he is called back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_stands_before_the_still_is_told_there_that_the_first_order_is_done(bool leaves)
    {
        Begin(level: 0);
        Get<RewardService>().ApplyRewardImmediate(new(RewardId.OrderRewardCrowbar, RewardType.Order, 1, RewardSource.Free));
        Attend();
        Get<MUI>().ShowWindowByFade<OrdersScreen>();
        _game.Play(2);
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
        if (leaves)
            _pupil.Tap(Get<MUI>().GetWindow<OrdersScreen>().Node.All<WindowFrame>().Single().CloseButton.Node);
        _game.Play(4);
        Assert.Equal(!leaves, Get<MUI>().Open<PlayerDialogueScreen>() is not null);
        Attend();
        Assert.False(Get<OrdersProgress>().IsUnpaid);
    }

    [Fact]
    public void Who_comes_back_when_his_first_order_is_done_is_told_before_he_is_busy()
    {
        Begin(level: 1);
        Get<OrdersProgress>().SelectOrder(0);
        Get<OrdersProgress>().StartOrderProcessing();
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
        _game.Restart();
        _game.EnterLevel();
        _game.Play(2);
        Assert.IsType<FirstPayTutorial>(Get<QueuedEventsController>().CurrentHolder);
    }

    [Fact]
    public void Who_watches_until_his_first_order_is_done_has_one_arrow_to_follow()
    {
        Begin(level: 0);
        var orders = Get<OrdersProgress>();
        Get<RewardService>().ApplyRewardImmediate(new(RewardId.OrderRewardCrowbar, RewardType.Order, 1, RewardSource.Free));
        _game.Play(Breath);
        Patience.Until(() => !orders.IsUnbegun, _pupil.Step, 600);
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
        _pupil.Tapping += _ => Assert.InRange(Arrows().Count(), 0, 1);
        _pupil.Attend();
        Assert.False(orders.IsUnpaid);
    }

    [Fact]
    public void Wherever_the_lessons_are_broken_off_the_first_order_is_filled()
    {
        var disk = new CrashingDisk();
        Learn(disk);
        Assert.InRange(disk.States.Count, 3, 60);
        foreach (var state in disk.States)
            Learn(new(state));

        void Learn(CrashingDisk disk)
        {
            Begin(disk);
            if (!Get<OrdersActivator>().AreOrdersOpen)
                Get<RewardService>().ApplyRewardImmediate(new(RewardId.OrderRewardCrowbar, RewardType.Order, 1, RewardSource.Free));
            Attend();
            ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
            Attend();
            Assert.False(Get<OrdersProgress>().IsUnpaid);
            _game.Dispose();
        }
    }

    [Fact]
    public void The_first_pieces_of_a_recipe_come_from_a_free_chest_in_the_shop()
    {
        Begin(level: 1);
        var steps = Follow();
        Get<MLevelStats>().Stats.SetStationLevel(StationType.Toilet, 15);
        Attend();
        Assert.Equal([TutorialKey.OrdersChestOpened, TutorialKey.OrdersRecipesTabOpened, TutorialKey.OrdersRecipeDetailsOpened], steps);
        Assert.Equal((2, false), (CountPieces(), Get<FuelChests>().FindWare(OrderRecipeRarity.Common)!.IsGift));
        Assert.Empty(_log.Errors);

        _game.Restart();
        _game.EnterLevel();
        _game.Play(Breath);
        Assert.False(_pupil.IsTaught);
    }

    [Fact]
    public void Who_leaves_at_the_chest_of_recipes_is_led_to_the_album_next_time()
    {
        Begin(level: 1);
        Get<MLevelStats>().Stats.SetStationLevel(StationType.Toilet, 15);
        _game.Play(Breath);
        Patience.Until(() => Get<MUI>().Open<LootBoxScreen>() is not null, _pupil.Step, 60);
        _game.Restart();
        _game.EnterLevel();
        var steps = Follow();
        Attend();
        Assert.Equal([TutorialKey.OrdersRecipesTabOpened, TutorialKey.OrdersRecipeDetailsOpened], steps);
        Assert.Equal(2, CountPieces());
    }

    [Fact]
    public void Who_is_at_the_album_when_his_first_order_is_done_hears_of_it_afterwards()
    {
        Begin(level: 1);
        var (orders, steps) = (Get<OrdersProgress>(), Follow());
        orders.SelectOrder(0);
        orders.StartOrderProcessing();
        Get<MLevelStats>().Stats.SetStationLevel(StationType.Toilet, 15);
        _game.Play(Breath);
        Patience.Until(() => Get<MUI>().GetWindow<OrdersScreen>().ShowsRecipes, _pupil.Step, 60);
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromHours(3));
        _pupil.Attend();
        Assert.True(orders.IsUnpaid);
        Attend();
        Assert.False(orders.IsUnpaid);
        Assert.Equal([TutorialKey.OrdersChestOpened, TutorialKey.OrdersRecipesTabOpened, TutorialKey.OrdersRecipeDetailsOpened, TutorialKey.OrdersRewardCollected], steps);
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_full_shelf_is_pointed_out_until_the_player_knows_where_there_is_a_larger_one(bool isBrewing)
    {
        Begin(level: 1);
        var ui = Get<MUI>();
        if (isBrewing)
            Get<OrdersProgress>().SelectOrder(0);
        Get<OrdersStorage>().Add(OrderItemType.reagent_octane, 40, RewardSource.Free);
        ui.ShowWindowByFade<OrdersScreen>();
        _game.Play(1.5);
        Assert.True(_pupil.FollowArrow());
        _game.Play(1);
        ui.GetWindow<ShelfUpgradePopup>().CloseByFade();
        _game.Play(1);
        Assert.Equal((true, 0), (Get<OrdersStorage>().IsFull, Arrows().Count()));
    }

    /// <summary>Waits until the lesson begins: it leaves the player some time first.</summary>
    void Attend()
    {
        _game.Play(Breath);
        _pupil.Attend();
    }

    IEnumerable<UIArrow> Arrows() => Get<MUI>().Overlay.All<UIArrow>(includeInactive: false);

    /// <summary>The steps that are told to the event log from now on.</summary>
    List<TutorialKey> Follow()
    {
        var steps = new List<TutorialKey>();
        foreach (var lesson in Get<BaseTutorialService>().Tutorials)
            lesson.StepCompleted += steps.Add;
        return steps;
    }

    int CountPieces() => Get<OrdersCollection>().GetFragments(Get<FuelOrdersBalanceProvider>().GetRecipe("Common_2")!).Sum();

    void Begin(int level)
    {
        _save.SetInt(PrefKeys.LevelNumber, level);
        _save.SetInt(PrefKeys.OverallLevelNumber, level);
        // The offer that answers to the third business has been there.
        _save.SetString("Lvl2ManagerOfferTimerKey", """{ "Begun": 1 }""");
        Begin(_save);
    }

    void Begin(IKeyValueStore save)
    {
        _game = new(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OrdersLessonsModule)], isWatched: false, withTutorials: true);
        _game.EnterLevel();
        (_pupil = new(_game)).Attend();
    }

    T Get<T>() where T : notnull => _game.Level!.Get<T>();
}
