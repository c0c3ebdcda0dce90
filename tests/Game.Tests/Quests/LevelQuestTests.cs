using System.Numerics;

namespace Game.Tests;

public sealed class LevelQuestTests
{
    [Fact]
    public void The_panels_lead_a_newcomer_to_his_first_chapter_reward()
    {
        using var player = new Newcomer();
        var (view, station) = (View(player), player.Business(0));
        var (left, right) = (view.Panels[0], view.Panels[1]);

        player.Tap(left);
        Assert.StartsWith("Tap the coins", player.Tip);
        player.Tap(right);
        player.Tap("BUILD");
        player.Game.Play(2);
        player.Tap(right);
        player.Tap("UPGRADE");
        player.Tap("UPGRADE");
        Assert.Equal((3, LevelQuestPanelState.Completed), (station.Building.CurrentLvl, right.State));

        var (money, reward) = (player.Level.Money.CurrentValue, right.Quest!.Reward.GetAmount());
        player.Close<UIBuildingUpgradeWindow>();
        player.Tap(right);
        player.Game.Play(2);
        Assert.Equal((money + reward, "Gas Station: hire a worker"), (player.Level.Money.CurrentValue, right.Quest.Description));

        player.Tap(right);
        player.Tap("$8");
        Assert.Equal(LevelQuestPanelState.Uncompleted, right.State);
        player.Close<LevelUpgradeScreen>();
        player.Tap(right);
        player.Get<QuestEvents>().OnHandCollected();
        Assert.Equal(MilestoneState.Locked, view.RewardContainer.AllButtons[0].State);

        money = player.Level.Money.CurrentValue;
        player.Tap(left);
        player.Game.Play(4);
        Assert.Equal([MilestoneState.Completed, MilestoneState.Locked, MilestoneState.Locked], view.RewardContainer.AllButtons.Select(button => button.State));
        Assert.True(player.Level.Money.CurrentValue >= money + view.RewardContainer.AllButtons[0].Reward!.GetAmount());
        Assert.All(view.Panels, panel => Assert.True(panel.IsAtRest));
    }

    [Fact]
    public void A_quest_for_a_worker_leads_to_him_also_before_there_is_work_for_him()
    {
        using var player = new Newcomer(Newcomer.SaveOn(3));
        player.Game.Play(5);
        for (var visit = 0; visit < 2; visit++)
        {
            player.Tap(View(player).Panels[1]);
            // The next tap comes while the page still fades.
            FindWorkerFor("GasStation").CloseByFade();
        }

        // With so much for sale, the list would end before the second worker, for whom there is no room yet.
        player.Game.Play(1);
        foreach (var business in player.Level.Stations.Keys)
            player.Level.SetStationLevel(business, 5);
        player.Get<MLevelUpgrades>().Complete(WorkerFor("Laundry"));
        player.Get<GuidedQuestController>().TryProcess(player.Get<MLevelQuest>().Quests.First(quest => quest.Definition is { Type: QuestUniqueType.add_station_employee, Subject: "Laundry" }));
        FindWorkerFor("Laundry");

        LevelUpgrade WorkerFor(string business) => player.Get<MLevelUpgrades>().UncompletedUpgrades
            .First(sold => sold.Info.Type == LevelUpgradeType.buy_station_employee && $"{sold.Info.Station.Type}" == business);

        LevelUpgradeScreen FindWorkerFor(string business)
        {
            var page = player.WaitFor<LevelUpgradeScreen>();
            Assert.True(page.ButtonOf(WorkerFor(business)) is { } button && page.Node.All<ScrollView>().First().IsVisible(button.Rect));
            return page;
        }
    }

    [Theory]
    [InlineData(75, 74, 1)]
    [InlineData(75, 50, 1)]
    [InlineData(75, 75, 2)]
    public void A_quest_for_any_upgrade_leads_to_a_renovation_or_the_next_business_once_all_are_at_their_limit(int first, int second, int place)
    {
        using var player = new Newcomer(Newcomer.SaveOn(3));
        var buildings = Enumerable.Range(0, 3).Select(number => player.Business(number).Building).ToList();
        player.Level.SetBuildingMaxLevel(75);
        player.Level.SetStationLevel(buildings[0].Station, first);
        player.Level.SetStationLevel(buildings[1].Station, second);
        var quest = Quest.Create(new("key", QuestUniqueType.upgrade_any_build, 5, new(RewardId.CurrencyGem, RewardType.Currency, 1)), player.Get<QuestData>());
        Assert.Equal(buildings[place], ((IZoomTarget)quest).GetZoomTarget(buildings));
    }

    [Fact]
    public void A_double_tap_on_a_finished_quest_opens_nothing_behind_it()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var (panel, camera, business) = (View(player).Panels[0], player.Get<MCamera>().CameraMover, player.Business(0));
        player.Level.SetStationLevel(business.Station, 2);
        panel.Quest!.ForceComplete();
        player.Game.Play(1);

        var (screen, site) = (player.Game.Runtime.Screen.Size, business.Business.Site.Center);
        camera.SetTo(site);
        var behind = camera.View.GroundAt(Hand.PlaceOf(panel.Button.Rect) / screen, screen.X / screen.Y);
        camera.SetTo(site * 2 - new Vector3(behind.X, 0, behind.Y));
        player.Game.Play(.1);
        player.TapTwice(panel.Button.Node);
        player.Game.Play(1);
        Assert.Null(player.Open<UIBuildingWindow>());
    }

    [Fact]
    public void A_panel_says_what_its_quest_is_worth_on_each_visit_and_pays_what_it_says_when_the_quest_is_done()
    {
        var level = new ChangingLevel { Factor = 4000 };
        using var player = new Newcomer(null, level);
        level.Factor = 1;
        player.Reload();
        var panel = View(player).Panels.First(panel => panel.Quest!.Reward.Type.IsMoney);
        AssertSays(panel.Quest!.Reward.GetAmount());

        level.Factor = 30;
        panel.Quest.ForceComplete();
        var promised = panel.Quest.Reward.GetAmount();
        level.Factor = 1700;
        player.Reload();
        panel = View(player).FindPanel(panel.Quest.PrefsKey)!;
        AssertSays(promised);

        var money = player.Level.Money.CurrentValue;
        player.Tap(panel);
        player.Game.Play(3);
        Assert.Equal((money + promised).GetValue(), player.Level.Money.CurrentValue.GetValue(), .1);

        void AssertSays(SafeDouble worth) => Assert.Contains(panel.Node.All<Label>(), label => label.Text == $"${worth.ToPrettyString()}");
    }

    [Fact]
    public void A_panel_names_as_many_gems_as_it_pays_when_a_booster_has_ended_meanwhile()
    {
        using var player = new Newcomer();
        var (booster, quest) = (player.Get<GemBooster>(), player.Get<MLevelQuest>().Quests[4]);
        booster.AddAmount(1, "test");
        booster.TryActivate();
        Claim(player, 4);
        player.Pass(booster.Remaining);
        player.Game.Play(1.1);
        Assert.Contains($"{quest.Reward.GetIntAmount()}", View(player).FindPanel(quest.PrefsKey)!.Node.All<Label>().Select(label => label.Text));
    }

    [Theory]
    [InlineData("watched", 8)]
    [InlineData("reloaded", 0)]
    [InlineData("reloaded", 1.2)]
    [InlineData("screen closed", 0)]
    [InlineData("screen closed", 1.2)]
    public void However_a_chapter_ends_its_gems_come_once_and_the_next_fills_both_panels(string how, double after)
    {
        using var player = new Newcomer();
        Claim(player, 10);
        player.Game.Play(after);
        if (how == "reloaded")
            player.Reload();
        else if (how == "screen closed")
            Reopen(player);
        player.Game.Play(4);

        var quests = player.Get<MLevelQuest>();
        var gems = quests.Quests.Take(10).Select(quest => quest.Reward).Concat(quests.Chapters.Config.Chapters[0].Rewards)
            .Where(reward => reward.ID == RewardId.CurrencyGem);
        Assert.Equal(gems.Sum(reward => reward.GetIntAmount()), player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal([(quests.Quests[10], true), (quests.Quests[11], true)], View(player).Panels.Select(panel => (panel.Quest!, panel.IsAtRest)));
    }

    [Fact]
    public void A_panel_without_a_successor_stays_away_and_the_other_keeps_its_place()
    {
        using var player = new Newcomer();
        Claim(player, 9);
        var before = Panels();
        Reopen(player);
        Assert.Equal(before, Panels());
        Assert.Equal(before.Select(key => key is not null), View(player).Panels.Select(panel => panel.Button.Node.ActiveSelf));
        player.Reload();
        Assert.Equal([null, player.Get<MLevelQuest>().Quests[9].PrefsKey], Panels());

        List<string?> Panels() => [.. View(player).Panels.Select(panel => panel.Quest?.PrefsKey)];
    }

    [Fact]
    public void A_lesson_gets_one_panel_holds_it_and_hears_of_the_claim()
    {
        using var player = new Newcomer(null, new Lesson());
        var (presenter, panel) = (player.Get<LevelQuestPresenter>(), View(player).GetActivePanel()!);
        var quest = presenter.ShownQuests.Single();
        var (claim, money) = (presenter.QuestRewardAppliedAsync(default), player.Level.Money.CurrentValue);
        quest.ForceComplete();
        presenter.AddAfterQuestDelay(quest.PrefsKey, 3);
        player.Get<LevelQuestPayer>().SetBigBossMode();
        presenter.LockClicking();
        player.Tap(panel);
        Assert.False(claim.IsCompleted);

        presenter.UnlockClicking();
        player.Tap(panel);
        player.Game.Play(3);
        Assert.Equal((true, false, 1), (claim.IsCompleted, panel.IsAtRest, presenter.ShownQuests.Count));
        Assert.Equal(money + quest.Reward.GetAmount(Lesson.Bonus * 2), player.Level.Money.CurrentValue);
    }

    [Theory]
    [InlineData(12, 6, 15, 1, 4)]
    [InlineData(4, 1, 8, 0, 2)]
    [InlineData(60, 15, 8, 0, 2)]
    [InlineData(60, 13, 6, 0, 1)]
    [InlineData(7, 7, 30, 3, 9)]
    [InlineData(0, 0, 0, 0, 0)]
    [InlineData(null, 10, 10, 1, 3)]
    public void When_the_quests_of_a_level_change_the_player_keeps_his_share(int? before, int got, int kept, int chapter, int rewardsPassed)
    {
        using var player = new Newcomer();
        PrefsManager.SetRecord(PrefKeys.CoreLevelQuestAllQuestKey,
            new AllQuestsSavedDataOptimized { _cmp = [.. Enumerable.Range(0, got).Select(number => $"old {number}")] });
        PrefsManager.SetString(PrefKeys.CoreLevelQuestProgressSnapshot,
            before is null ? "" : $$"""{"TotalQuestAmount":{{before}},"CompletedQuestAmount":{{got}}}""");
        for (var start = 0; start < 2; start++)
        {
            player.Reload();
            var (quests, saves) = (player.Get<MLevelQuest>(), player.Get<LevelQuestSaves>());
            Assert.Equal(quests.Quests.Take(kept), quests.Quests.Where(quest => quest.WasRewardGot));
            Assert.Equal((chapter, rewardsPassed),
                (quests.Chapters.CurrentChapterIndex, Enumerable.Range(0, 9).Count(reward => saves.IsClaimed(reward / 3, reward % 3))));
            Assert.Equal(0, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        }
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void An_arrow_points_at_the_last_finished_quest_of_a_level(int left, bool isShown)
    {
        using var player = new Newcomer();
        PrefsManager.SetRecord(PrefKeys.CoreLevelQuestAllQuestKey,
            new AllQuestsSavedDataOptimized { _cmp = [.. player.Get<MLevelQuest>().Quests.SkipLast(left).Select(quest => quest.PrefsKey)] });
        player.Reload();
        Assert.False(IsPointedAt());
        player.Get<MLevelQuest>().Quests[^1].ForceComplete();
        player.Reload();
        Assert.Equal(isShown, IsPointedAt());

        bool IsPointedAt() => View(player).Panels.SelectMany(panel => panel.Node.All<Image>(includeInactive: false)).Select(image => image.Sprite).Contains(Art.Icon.Pointer);
    }

    [Fact]
    public void Whoever_is_sent_on_early_takes_along_what_he_has_earned_and_begins_anew()
    {
        using var player = new Newcomer();
        var quests = player.Get<MLevelQuest>().Quests;
        quests[4].ForceComplete();
        player.Get<LevelUpPresenter>().LoadNewLevel(6, StateName.Nevada);
        Assert.Equal(quests[4].Reward.GetIntAmount(), player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        player.Game.Play(1);
        player.Game.EnterLevel();
        Assert.DoesNotContain(player.Get<MLevelQuest>().Quests, quest => quest.IsCompleted);
    }

    static LevelQuestViewContainer View(Newcomer player) => player.Ui.GetWindow<GameScreen>().LevelQuestViewContainer;

    static void Reopen(Newcomer player)
    {
        player.Ui.CloseWindow<GameScreen>();
        player.Ui.ShowWindow<GameScreen>();
    }

    static void Claim(Newcomer player, int amount)
    {
        foreach (var quest in player.Get<MLevelQuest>().Quests.Take(amount))
        {
            quest.ForceComplete();
            player.Get<LevelQuestPresenter>().Claim(quest);
        }
    }

    sealed class ChangingLevel : IGameModule, IRewardFactor
    {
        public float Factor { get; set; }

        public void Core(ScopeBuilder services) => services.Instance<IRewardFactor>(this);

        public float GetFactor(Reward reward) => reward.Type.IsMoney ? Factor : 1;
    }

    sealed class Lesson : IGameModule, IQuestTutorial, IQuestRewardBonus
    {
        public const float Bonus = 3;

        public void Core(ScopeBuilder services) => services.Instance<IQuestTutorial>(this, typeof(IQuestRewardBonus));

        public bool IsTutorialForQuests(int chapter) => true;

        public float Roll(Reward reward) => Bonus;
    }
}
