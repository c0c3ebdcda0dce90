using R3;
using Robot;

namespace Game.Tests;

public sealed class DailyChallengeTests
{
    const string SentMilestones =
        """{"_version":2,"_daily":{"_variants":[{"List":[{"_tokens":30},{"_tokens":10},{"_tokens":20}]}]},"_weekly":{"_milestones":[{"_tokens":7}]}}""";

    [Fact]
    public void It_opens_with_the_first_business_and_pays_the_tokens_that_came_before()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.Play(5);
        var (challenge, button) = (player.Get<MDailyChallengeEvent>(), player.Get<DailyChallengeButton>().Button);
        player.Get<RewardService>().ApplyRewardImmediate(DailyChallengeConfig.Tokens(30));
        // A locked button stands at the end of its column, where it isn't seen at first.
        player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.DailyChallenge).Focus(GameScreenScrollElementType.DailyChallenge, default).Detach();
        player.Game.Play(1);
        player.Tap(button);
        Assert.EndsWith("level 25", player.Tip);
        Assert.Equal((0, 0), (challenge.Progress.CurrentAmount, challenge.Quests.Count));

        player.Level.SetStationLevel(StationType.GasStation, 25);
        Assert.Equal((30, "2"), (challenge.Progress.CurrentAmount, button.Badge.Text));
    }

    [Fact]
    public void In_the_last_hour_the_button_warns_of_what_will_be_gone()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (challenge, button) = (player.Get<MDailyChallengeEvent>(), player.Get<DailyChallengeButton>().Button);
        challenge.Quests[0].ForceComplete();
        player.Game.Play(1.1);
        Assert.Equal((false, challenge.Progress.UntilNextWeek.FormatTimeEV4Max2()), (button.IsUrgent, button.Text));
        player.Pass(challenge.Progress.Daily.End - player.Game.Runtime.Clock.Now - TimeSpan.FromMinutes(30));
        player.Game.Play(1.1);
        Assert.True(button.IsUrgent);
    }

    [Fact]
    public void Quests_pay_tokens_one_tap_takes_all_milestones_and_midnight_brings_new_ones()
    {
        using var player = Open(out var popup);
        var challenge = player.Get<MDailyChallengeEvent>();
        var given = new List<Reward>();
        player.Get<RewardService>().Applied.Subscribe(given.Add);
        var claimed = 0;
        player.Get<QuestEvents>().ChallengeQuestClaimed.Subscribe(_ => claimed++);
        foreach (var quest in challenge.Quests.TakeLast(3))
            quest.ForceComplete();

        // Quests that can be claimed move to the top of the list.
        for (var claim = 0; claim < 4; claim++)
            player.Tap(Rows(popup)[0].Button);
        player.Game.Play(2);
        Assert.Equal(Rows(popup).Count(row => row.State == DailyChallengeQuestState.Claimed), claimed);
        Assert.Equal((55, DailyChallengeQuestState.InProgress, DailyChallengeQuestState.Claimed),
            (challenge.Progress.Weekly.Tokens.CurrentValue, Rows(popup)[0].State, Rows(popup)[^4].State));

        given.Clear();
        player.Tap(popup.DailyMilestones[2]);
        player.Tap(popup.DailyMilestones[1]);
        player.Tap(popup.DailyMilestones[0]);
        player.Game.Play(2);
        Assert.Equal(challenge.Progress.Daily.Milestones.Take(2).Select(milestone => milestone.Reward!).OrderBy(reward => reward.ID),
            given.OrderBy(reward => reward.ID));
        Assert.Equal(0, challenge.ClaimableAmount.CurrentValue);

        // With letters above it, its button has no place in the rolled-up column.
        foreach (var _ in "123")
            player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.Mailbox).Add(new Letter());
        player.Pass(TimeSpan.FromHours(12));
        player.Game.Play(2);
        Assert.Equal((null, "daily_challenge_new_day".Localized()), (player.Open<DailyChallengePopup>(), player.Tip.ReplaceLineEndings(" ")));
        Assert.Equal((0, false), (challenge.Progress.Daily.Tokens.CurrentValue, challenge.Quests.Any(quest => quest.WasRewardGot)));
        player.Tap(player.Get<DailyChallengeButton>().Button);
        Assert.NotNull(player.Open<DailyChallengePopup>());
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(12, true)]
    public void Nobody_hears_of_midnight_in_the_morning_or_before_another_window(double hoursAway, bool isReading)
    {
        using var player = Open(out _);
        if (isReading)
            player.Ui.ShowWindowByFade<DailyChallengeInfoPopup>();
        player.GoAway(hoursAway);
        player.Game.Play(2);
        Assert.Null(player.Open<DailyChallengePopup>());
        Assert.Empty(player.Ui.Overlay.All<SpammedTip>(includeInactive: false));
    }

    [Theory]
    [InlineData("default", true)]
    [InlineData("""{"_version":2,"_daily":{"_variants":[{}]}}""", false)]
    public void The_lesson_waits_for_a_day_with_milestones(string sent, bool isTaught)
    {
        var server = new RemoteServer { Values = { ["daily_challenge_config"] = sent } };
        using var game = new GameHost(Newcomer.SaveOn(2), seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or DailyChallengeLessonModule), server],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Level!.Get<MRemoteConfig>().RefreshAsync();
        game.Level.Get<DailyChallengeProgress>().BeginAnew(withWeek: false);
        new Pupil(game).Attend();
        game.Play(60);
        new Pupil(game).Attend();
        Assert.Equal(isTaught, !game.Level.Get<DailyChallengeTutorial>().IsNotEnded);
    }

    [Fact]
    public void Go_leads_to_where_a_quest_is_done_unless_it_has_just_moved_to_where_a_reward_was()
    {
        using var player = Open(out var popup);
        // News that wait until he is back on the road don't keep him from going.
        player.Get<QueuedEventsController>().AddEvent(new(Urgency.Offer, _ => Task.CompletedTask) { IsReady = () => false });
        var go = Rows(popup).Single(row => row.Node.Name == "Promote a manager").Button;
        Rows(popup)[0].Button.Click();
        go.Click();
        player.Game.Play(1);
        Assert.NotNull(player.Open<DailyChallengePopup>());

        go.Click();
        player.Game.Play(1);
        Assert.IsType<ManagersScreen>(player.Ui.OpenedWindows[^1]);
        Assert.Null(player.Open<DailyChallengePopup>());
    }

    [Fact]
    public void A_lesson_holds_the_window_and_its_row_pays_the_first_milestone_once()
    {
        using var player = Open(out var popup);
        var steps = new List<string>();
        popup.IsLocked = true;
        popup.ShowTutorialRow("Say hello", () => steps.Add("tapped"), () => steps.Add("claimed"));
        player.Tap(Rows(popup)[1].Button);
        player.Close<DailyChallengePopup>();
        player.Tap(Rows(popup)[0].Button);
        popup.TutorialRow!.Button.Click();
        player.Game.Play(2);
        Assert.Equal(["tapped", "claimed"], steps);
        Assert.Equal((25, MilestoneState.Available), (player.Get<DailyChallengeProgress>().CurrentAmount, popup.DailyMilestones[0].State));
    }

    [Theory]
    [InlineData(SentMilestones, 10, 7)]
    [InlineData("""{"_version":2,"_weekly":{"_milestones":[{"_tokens":7}]}}""", 25, 7)]
    [InlineData("""{"_version":0,"_weekly":{"_milestones":[{"_tokens":7}]}}""", 25, 100)]
    [InlineData("{\"_version", 25, 100)]
    public void What_a_server_changes_holds_from_the_next_day_and_the_next_week(string sent, int daily, int weekly)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Serve((RemoteConfigNames.DailyChallengeConfig, sent));
        Assert.Equal((25, 100), FirstAfter(0));
        Assert.Equal((daily, 100), FirstAfter(24));
        Assert.Equal((daily, weekly), FirstAfter(7 * 24));

        (int, int) FirstAfter(int hours)
        {
            player.GoAway(hours);
            var progress = player.Get<DailyChallengeProgress>();
            return (progress.Daily.Milestones[0].TokensRequired, progress.Weekly.Milestones[0].TokensRequired);
        }
    }

    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(5, 1, true)]
    [InlineData(5, 7 * 24, false)]
    public void Switched_off_it_lasts_only_to_the_end_of_a_week_with_tokens(int tokens, int hoursLater, bool isThere)
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        player.Get<DailyChallengeProgress>().Add(tokens);
        player.Serve((RemoteConfigNames.DailyChallengeEnabled, false));
        Assert.True(player.Get<MDailyChallengeEvent>().IsActive);

        player.GoAway(hoursLater);
        var gateOfNextRun = new DailyChallengeAbGate(player.Get<MRemoteConfig>(), player.Get<FairClock>());
        Assert.Equal(isThere, gateOfNextRun.DailyChallengeEnabled);
    }

    [Fact]
    public void Every_milestone_can_be_reached_and_gives_something()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (balance, rewards) = (player.Get<DailyChallengeConfigAdapter>(), player.Get<RewardService>());
        var tokensADay = player.Get<DailyChallengeConfig>().Quests.Sum(quest => quest.Reward.GetIntAmount());
        var daily = Enumerable.Range(0, balance.DailyVariantCount).SelectMany(balance.GetDailyMilestones).ToList();
        Assert.All(daily, milestone => Assert.InRange(milestone.TokensRequired, 1, tokensADay));
        Assert.All(balance.WeeklyMilestones, milestone => Assert.InRange(milestone.TokensRequired, 1, 7 * tokensADay));
        Assert.All(daily.Concat(balance.WeeklyMilestones), milestone => Assert.False(rewards.IsRewardBlocked(milestone.Reward!)));
    }

    static Newcomer Open(out DailyChallengePopup popup)
    {
        var player = new Newcomer(Newcomer.SaveOn(2));
        player.Game.Play(5);
        player.Tap(player.Get<DailyChallengeButton>().Button);
        popup = player.Open<DailyChallengePopup>()!;
        return player;
    }

    static List<DailyChallengeQuestView> Rows(DailyChallengePopup popup) => [.. popup.Node.All<DailyChallengeQuestView>()];

    sealed class Letter : ISideButton
    {
        public GameScreenScrollElementType Type => GameScreenScrollElementType.Mailbox;
        public RoundButton Build(Kit kit) => kit.RoundEventButton(Icon.Gift, Tones.Gold);
    }
}
