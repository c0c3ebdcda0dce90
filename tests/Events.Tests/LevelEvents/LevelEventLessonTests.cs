using Robot;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The lessons of events with a level. The player follows the arrow.</summary>
public sealed class LevelEventLessonTests
{
    /// <summary>The first event ends before he has followed the arrow, so he is led to the next one, which may be on at once.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void Who_has_seen_the_invitation_is_led_to_the_detours_and_shown_their_prizes(int pause)
    {
        using var chronicle = new Chronicle();
        using var game = Open(chronicle.Time, chronicle.Modules);
        var (client, pupil) = (WaitForClient(game), new Pupil(game));
        client.Event.BeginAsync("SwampLouisiana").Detach();
        Patience.Until(() => game.Level!.Get<BaseTutorialService>().GetTutorial<DetoursLesson>()!.IsPlaying, pupil.Step, 900);
        chronicle.Time.Advance(TimeSpan.FromDays(4));
        Play(game, pause);
        client.Event.BeginAsync("StarCity").Detach();
        Patience.Until(() => PrefsManager.GetBool(PrefKeys.LevelEventsUnlockTutorialEnded), pupil.Step, 3000);
        Assert.NotNull(game.Level!.Get<MUI>().Open<DetoursScreen>());
        Patience.Until(() => game.Level!.Get<MUI>().Open<PrizesScreen>() is not null, pupil.Step, 20);
        game.Play(1);
        Assert.False(game.Level!.Get<BaseTutorialService>().IsTutorialPlaying);
    }

    [Fact]
    public void Who_has_gone_on_a_detour_by_himself_is_not_shown_the_way()
    {
        using var chronicle = new Chronicle();
        using var game = Open(chronicle.Time, chronicle.Modules);
        var (client, pupil, events) = (WaitForClient(game), new Pupil(game), game.Level!.Get<LevelEvents>());
        client.Event.BeginAsync("SwampLouisiana").Detach();
        Patience.Until(() => events.Open is not null, pupil.Step, 300);
        events.Of(events.Open!).JoinAsync().Detach();
        Patience.Until(() => PrefsManager.GetBool(PrefKeys.LevelEventsUnlockTutorialEnded), pupil.Step, 3000);
        Assert.Null(game.Level!.Get<MUI>().Open<DetoursScreen>());
    }

    [Fact]
    public void The_first_finished_quest_leads_to_the_pass_and_the_first_of_the_two_who_work_everywhere_to_both()
    {
        using var game = Open(null, []);
        game.EnterWorld("swamp");
        var (level, pupil) = (game.Level!, new Pupil(game));
        var (pass, inventory, quests) = (level.Get<EventPasses>()[level.Get<LevelEvents>().Here!], level.Get<MManagersInventory>(), level.Get<LevelQuestPresenter>());
        pass.Earn(pass.Track!.Steps[0].From);
        Patience.Until(() => level.Get<LevelQuestChapters>().GotQuestAmount.CurrentValue > 0, pupil.Step, 300);
        Assert.False(PrefsManager.GetBool(LessonKeys.Pass));
        Patience.Until(() => pass.Track[new(0, 0)] == TrackPlaceState.Taken, pupil.Step, 300);

        // The sign is there, but no manager was found yet.
        Assert.Equal((false, true), (level.Get<EventManagersSign>().IsStaffed.CurrentValue, level.Get<EventManagersSign>().Button.Node.IsActive));
        // As if some time had passed since the last lesson.
        PrefsManager.DeleteKey(PrefKeys.LastLesson);
        inventory.AddCard(inventory.AllCards.First(card => card.HasStationType(level.Get<LevelEventManagersConfig>().SpeedManager)), 1, RewardSource.None);
        Patience.Until(() => PrefsManager.GetBool(LessonKeys.Managers), pupil.Step, 300);
        Assert.Contains(level.Get<MUI>().OpenedWindows, window => window is LevelEventDoubleAssignManagerScreen);
    }

    [Fact]
    public void Who_is_new_in_a_world_is_led_to_its_first_worker_and_greeted_by_him()
    {
        using var game = Open(null, []);
        game.EnterWorld("swamp");
        var (level, pupil) = (game.Level!, new Pupil(game));
        Patience.Until(() => level.Get<DialogueBubbleController>().Shown.Any(bubble => bubble.Content.Text == "swamp_worker"), pupil.Step, 300);
        Assert.Contains(level.Get<ICurrentLevel>().Level.BuildingOf(StationType.SwampLouisianaGreenFuel).Business.UniqueEmployees, worker => worker.IsUnpacked.Value);
    }

    /// <summary>Nothing earns money before the first worker is there.</summary>
    [Fact]
    public void Who_knows_events_and_overlooks_the_first_crate_is_shown_it_after_half_a_minute()
    {
        using var game = Open(null, []);
        PrefsManager.SetInt(LessonKeys.Visits, 1);
        game.Level!.Get<FairClock>().Begin(LessonKeys.LastVisit);
        game.EnterWorld("swamp");
        var first = game.Level!.Get<ICurrentLevel>().Level.BuildingOf(StationType.SwampLouisianaGreenFuel);
        first.Unlock();
        game.Play(28);
        Assert.Empty(Arrows());
        game.Play(5);
        Assert.Single(Arrows());

        Patience.Until(() => !first.Business.IsEligibleForNoWorkerIcon, new Pupil(game).Step, 60);
        game.Play(1);
        Assert.Empty(Arrows());

        IEnumerable<UIArrow> Arrows() => game.Level!.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false);
    }

    [Fact]
    public void Whose_first_worker_came_before_his_first_reward_is_still_led_to_it()
    {
        using var game = Open(null, []);
        game.EnterWorld("swamp");
        game.Level!.Get<ICurrentLevel>().Level.BuildingOf(StationType.SwampLouisianaGreenFuel).Unlock();
        game.Restart();
        game.EnterLevel();
        game.EnterWorld("swamp");
        var pupil = new Pupil(game);
        Patience.Until(() => game.Level!.Get<LevelQuestChapters>().GotQuestAmount.CurrentValue > 0, pupil.Step, 300);
    }

    [Fact]
    public void Who_knows_events_is_spared_their_lessons_until_he_was_away_for_three_weeks()
    {
        var time = new SimulatedTime(new(2026, 5, 1, 12, 0, 0, TimeSpan.Zero));
        using var game = Open(time, []);
        game.EnterWorld("swamp");
        var visits = game.Level!.Get<LevelEventParticipationService>();
        Assert.Equal((true, 1), (visits.IsNewPlayer, visits.ParticipationCount));
        PrefsManager.SetBool(LessonKeys.Pass, true);

        Come(run: 2, daysLater: 10, isNew: false);
        Come(run: 2, daysLater: 30, isNew: false);
        Come(run: 3, daysLater: 0, isNew: true);
        Assert.Equal(3, visits.ParticipationCount);

        void Come(int run, double daysLater, bool isNew)
        {
            time.Advance(TimeSpan.FromDays(daysLater));
            visits.TryRegisterEntry(run);
            Assert.Equal((isNew, isNew), (visits.IsNewPlayer, !PrefsManager.GetBool(LessonKeys.Pass)));
        }
    }

    static GameHost Open(SimulatedTime? time, IEnumerable<IGameModule> modules)
    {
        var game = new GameHost(Newcomer.SaveOn(2), time, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or LevelEventLessons), .. modules],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        return game;
    }
}
