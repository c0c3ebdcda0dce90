using static LiveOps.Tests.Session;

namespace LiveOps.Tests;

public sealed class EventTests : IDisposable
{
    readonly Session _session = new();

    ScriptedBackend Backend => _session.Backend;
    EventService Events => _session.Client.Event;

    public void Dispose() => _session.Dispose();

    public static readonly TheoryData<string, EventSettings, int, bool> Seconds = new()
    {
        { "overlaps in a full group", Event("b"), 59, false },
        { "only touches the first", Event("b"), 60, true },
        { "overlaps in another group", Event("b", group: "side"), 0, true },
        { "is of the same kind", Event("b", kind: "a"), 60, false },
        { "has no group", Event("b", group: "none"), 60, false },
        { "is switched off", Event("b") with { IsEnabled = false }, 60, false },
        { "is for other players", Event("b") with { OrFilters = When(FilterType.GameLevel, 4) }, 60, false },
        { "waits for another trigger", Event("b") with { OrFilters = When(FilterType.TriggerSessionStarted, 1) }, 60, false },
        { "has a faulty rule", Event("b") with { OrFilters = [] }, 60, false },
        { "is for a segment that the player has just reached", Event("b") with { OrFilters = When(FilterType.PaymentCountSegment, 10) }, 60, true },
    };

    [Theory]
    [MemberData(nameof(Seconds))]
    public void Beside_a_running_event_the_player_gets_a_second_or_not(string what, EventSettings second, int start, bool isGiven)
    {
        _session.List(Event("a"), 0, 60);
        _session.List(second, start, 120);
        Backend.Purchases.Add(new() { TransactionId = "t", BaseCost = 1, CreatedDateTime = Backend.Now });
        _session.Start();
        _session.Trigger();
        Assert.True(Events.GetEvents().Select(state => state.SettingsId).SequenceEqual(isGiven ? ["a", "b"] : ["a"]), what);
    }

    [Fact]
    public void An_event_is_announced_joined_and_kept_and_then_its_kind_rests()
    {
        _session.List(Event("first", kind: "race") with { Cooldown = TimeSpan.FromHours(1), JoinFilters = When(FilterType.GameLevel, 4) }, 10, 20);
        _session.Start();
        _session.Trigger();
        _session.Client.Trigger.SaveState();
        _session.Start();
        var race = Events.GetEvent("race")!;
        Assert.Equal((true, false), (race.IsAnnounced, _session.Wait(Events.JoinAsync(race))));

        _session.Skip(TimeSpan.FromMinutes(10));
        Assert.Equal((true, false), (race.IsActive, Events.CanJoin(race)));
        _session.Player.Level = 4;
        Assert.True(_session.Wait(Events.JoinAsync(race)));
        Assert.Equal((true, 1), (race.IsJoined, Backend.Calls("JoinEventAsync").Count));
        _session.Client.Trigger.SaveState();

        _session.List(Event("second", kind: "race"), 20, 600);
        _session.Skip(TimeSpan.FromMinutes(69));
        _session.Start();
        _session.Trigger();
        Assert.Empty(Events.GetEvents());
        _session.Skip(TimeSpan.FromMinutes(1));
        _session.Trigger();
        Assert.Equal("second", Events.GetActiveEvent("race")!.SettingsId);
    }

    [Fact]
    public void Who_plays_an_event_for_days_gets_no_second_of_its_kind()
    {
        _session.List(Event("race"), -60, 3 * 24 * 60, isJoined: true);
        _session.List(Event("other", kind: "race", group: "side"), 0, 60);
        _session.Start();
        _session.Trigger();
        Assert.Equal("race", Assert.Single(Events.GetEvents()).SettingsId);
    }

    [Theory]
    [InlineData(60, true, "main", true)]
    [InlineData(-1, true, "main", false)]
    [InlineData(60, false, "main", false)]
    [InlineData(60, true, "none", false)]
    public void A_joined_event_comes_back_whatever_its_rule_says_and_once_if_it_can_be_played(int end, bool isEnabled, string group, bool isBack)
    {
        var joined = _session.List(Event("race", group: group) with { IsEnabled = isEnabled, OrFilters = When(FilterType.GameLevel, 99) }, -60, end, isJoined: true);
        Backend.Events.Clear();
        _session.Start();
        var announced = 0;
        Events.EventTriggered += _ => announced++;
        Backend.Events.Add(joined);
        _session.Play(12 * 60);
        Assert.Equal((isBack ? 1 : 0, isBack), (announced, Events.GetEvent(joined.EvtId) is not null));
    }

    [Fact]
    public void The_last_score_arrives_before_the_end_whatever_other_events_send()
    {
        var ending = _session.List(Event("ending"), -60, .25, isJoined: true);
        _session.List(Event("lasting", group: "side"), -60, 60, isJoined: true);
        _session.EventTimes = new() { MinScoreUpdateDelay = TimeSpan.FromSeconds(30) };
        _session.Start();
        foreach (var (kind, score) in new[] { ("ending", 1), ("lasting", 2), ("ending", 3), ("ending", 4), ("lasting", 5) })
        {
            _ = Events.SetScoreAsync(Events.GetEvent(kind)!, score);
            _session.Play(1);
        }
        _session.Play(60);
        _session.Wait(Events.SetScoreAsync(Events.GetEvent("lasting")!, 5));

        Assert.Equal([1, 4, 5], Backend.Received<Arguments<int, double>>("SetScoreAsync").Select(call => call.Second));
        Assert.InRange((ending.EndDate - Backend.Calls("SetScoreAsync")[1]).TotalSeconds, .8, 3);
    }

    [Fact]
    public void A_leaderboard_is_asked_for_only_when_what_is_known_will_not_do()
    {
        _session.List(Event("race"), -60, 600, isJoined: true);
        _session.List(Event("stroll", group: "side") with { HasLeaderboard = false }, -60, 600, isJoined: true);
        _session.Start();
        var race = Events.GetEvent("race")!;
        Assert.Equal(0, _session.Wait(Events.GetLeaderboardPlaceAsync(Events.GetEvent("stroll")!)));
        for (var hour = 1; hour <= 2; hour++)
        {
            Assert.Equal(4, _session.Wait(Events.GetLeaderboardPlaceAsync(race)));
            Assert.NotNull(_session.Wait(Events.GetLeaderboardAsync(race))!.Users);
            _session.Skip(TimeSpan.FromMinutes(59));
            _session.Wait(Events.GetLeaderboardAsync(race));
            _session.Wait(Events.GetLeaderboardPlaceAsync(race));
            Assert.Equal((hour, hour), (Backend.Calls("GetLeaderboardPlaceAsync").Count, Backend.Calls("GetLeaderboardAsync").Count));
            _session.Skip(TimeSpan.FromMinutes(2));
        }
    }

    [Fact]
    public void The_forecast_holds_the_next_run_of_each_kind_that_the_player_would_get()
    {
        EventScheduleItem Run(int day) => new() { StartDate = Backend.Now.AddDays(day), EndDate = Backend.Now.AddDays(day + 1), IsJoinEnabled = true };
        _session.Add(Event("race") with { ScheduleItems = [Run(1), Run(3)] });
        _session.Add(Event("crowded out") with { ScheduleItems = [Run(1)] });
        _session.Add(Event("for others") with { ScheduleItems = [Run(5)], OrFilters = When(FilterType.GameLevel, 4) });
        _session.Add(Event("too far") with { ScheduleItems = [Run(9)] });
        _session.Add(Event("fair") with { ScheduleItems = [Run(2)] });
        var start = Backend.Now;
        _session.Start();
        Assert.Equal([("race", 1), ("fair", 2)], Events.GetNextSchedule(TimeSpan.FromDays(7)).Select(run => (run.Settings.Id, (run.StartDate - start).Days)));
        Assert.Empty(Events.GetEvents());
    }

    [Theory]
    [InlineData("welcome#0", 0)]
    [InlineData("welcome#none", 1)]
    public void Newbie_events_are_skipped_only_once_the_experiments_of_the_backend_are_known(string wanted, int skips)
    {
        var rule = new FilterGroup
        {
            Integer = When(FilterType.GameLevel, 99)[0].Integer,
            String = [new() { Type = FilterType.JoinedExperiment, Condition = FilterCondition.Equal, Value = wanted }],
        };
        _session.Add(new NewbieEventSettings { Id = "welcome", ExternalId = "race", IsEnabled = true, OrFilters = [rule] });
        Backend.User.IsNewbieEventsCompleted = false;
        Backend.RemoteValues = ["""{ "greeting": { "default": 0, "rules": [{ "experiment": "welcome", "variants": [1] }] } }"""];
        _session.Start();
        _session.Wait(_session.Features.DownloadAsync());
        _session.Play(6 * 60);
        Assert.Empty(Backend.Calls("SkipNewbieEventsAsync"));

        _session.Features.ApplyPendingUpdate();
        _session.Play(5 * 60);
        Assert.Equal((skips, skips == 1), (Backend.Calls("SkipNewbieEventsAsync").Count, _session.Client.Users.User!.IsNewbieEventsCompleted));
    }
}
