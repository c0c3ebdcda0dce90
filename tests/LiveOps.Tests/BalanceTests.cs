namespace LiveOps.Tests;

public class BalanceTests
{
    static readonly DateTime Now = new(2024, 3, 5, 10, 7, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData("", 757602046)]
    [InlineData("abc", -320589142)]
    public void Texts_hash_the_same_everywhere(string text, int hash) => Assert.Equal(hash, text.GetDeterministicHashCode());

    [Theory]
    [InlineData(999, "999.00")]
    [InlineData(999.999, "1.00K")]
    [InlineData(1234, "1.23K")]
    [InlineData(1e12, "1.00T")]
    [InlineData(1e15, "1.00aa")]
    [InlineData(1e93, "1.00ba")]
    public void Large_sums_are_short(double sum, string text) => Assert.Equal(text, LargeNumberUtility.ToShortFormat(sum));

    [Fact]
    public void Versions_pack_into_numbers_that_compare()
    {
        Assert.Equal(1_000_000_090_010UL, VersionSerialization.ToLongNetwork(new(1, 0, 9, 10)));
        Assert.Equal(1_004_200_000_000UL, VersionSerialization.ToLongBuild(new(1, 42, 0)));
        Assert.Throws<ArgumentException>(() => VersionSerialization.ToLongNetwork(new(1, 2, 3)));
        Assert.Throws<ArgumentException>(() => VersionSerialization.ToLongBuild(new(1, 10000, 0)));
    }

    [Theory]
    [InlineData(4.99f, 499, "$4.99")]
    [InlineData(0.265f, 26, "$0.26")]
    [InlineData(2.345f, 235, "$2.35")]
    public void Prices_are_whole_hundredths(float price, int count, string text)
    {
        var item = CostItem.ForProduct("pack", price);
        Assert.Equal((count, text), (item.Count, item.ToString()));
        Assert.Throws<OverflowException>(() => CostItem.ForProduct("pack", float.NaN));
    }

    [Fact]
    public void A_number_can_be_drawn_from_a_range_that_runs_backwards() =>
        Assert.Equal([3, 4, 5], Enumerable.Range(0, 50).Select(seed => new Random(seed).Next(new Range<int>(5, 3))).Distinct().Order());

    [Fact]
    public void A_price_knows_its_ways_to_pay()
    {
        var cost = new Cost { Items = [new() { Type = ItemType.Ad, Count = 1 }, new() { Type = ItemType.Gem, Count = 20 }] };
        Assert.Equal("(Ad: 1; Gem: 20)", cost.ToString());
        Assert.Equal((20, null, false), (cost.Gem!.Count, cost.RealCurrency, cost.IsFree));
        Assert.False(new Cost().IsFree);
    }

    [Theory]
    [InlineData(10f, SpendSegment.Dolphin)]
    [InlineData(0.99f, SpendSegment.Sleeping)]
    [InlineData(50f, SpendSegment.Whale)]
    public void The_highest_threshold_reached_is_the_segment(float payment, SpendSegment segment)
    {
        var repository = new UserSegmentationSettingsRepository()
        {
            Data = new()
            {
                SpendSegments = new Dictionary<FilterType, IReadOnlyList<SegmentThreshold<SpendSegment>>>
                {
                    [FilterType.LifetimeSpendSegment] =
                        [new(SpendSegment.Whale, 50), new(SpendSegment.Minnow, 1), new(SpendSegment.Dolphin, 10)],
                },
                ActivitySegments = [new(ActivitySegment.Inactive, 3), new(ActivitySegment.Churned, 14)],
            },
        };
        Assert.Equal(segment, repository.GetSpendSegment(FilterType.LifetimeSpendSegment, payment));
        Assert.Equal(SpendSegment.Sleeping, repository.GetSpendSegment(FilterType.ActivitySegment, payment));
        var days = new[] { 0, 3, 4, 14, 15 }.Select(repository.GetActivitySegment);
        Assert.Equal([default, default, ActivitySegment.Inactive, ActivitySegment.Inactive, ActivitySegment.Churned], days);
    }

    [Theory]
    [InlineData("", ResponseError.MustBeNotEmpty, "3-16")]
    [InlineData("ab", ResponseError.InvalidLength, "3-16")]
    [InlineData("with blank", ResponseError.InvalidCharacters, null)]
    [InlineData("line\n", ResponseError.InvalidCharacters, null)]
    [InlineData("sixteenletters16", ResponseError.None, null)]
    public void Nicks_follow_the_rules_of_the_balance(string nick, ResponseError error, string? detail)
    {
        var rules = new CommonBalance { NickLength = new(3, 16), NickRegex = "^[A-Za-z0-9]+$" };
        Assert.Equal(error, UserUtility.CheckNick(rules, nick, out var found));
        Assert.Equal(detail, found);
    }

    [Fact]
    public void Newbie_events_come_first_and_dated_ones_wait_for_their_end()
    {
        var newbie = new NewbieEventSettings { Id = "newbie", IsEnabled = true, LoginDay = 3, Duration = TimeSpan.FromDays(2) };
        var disabled = newbie with { Id = "disabled", IsEnabled = false, LoginDay = 7 };
        var regular = new EventSettings
        {
            Id = "regular",
            ScheduleItems =
            [
                Run(Now), Run(Now.AddDays(3)), Run(new(2024, 3, 9, 10, 0, 0)), Run(Now.AddDays(7)), Run(Now.AddDays(7).AddTicks(1)),
                Run(Now.AddDays(5)) with { IsForceStop = true }, Run(Now.AddDays(5)) with { IsJoinEnabled = false },
            ],
        };
        var events = Events(new() { RegularEvents = [regular], NewbieEvents = [newbie, disabled] });

        var week = events.GetNextSchedule(Now, TimeSpan.FromDays(7), loginDay: 1, isNewbieEventsCompleted: false).ToList();
        Assert.Equal([new(2024, 3, 7, 10, 0, 0), new(2024, 3, 9, 10, 0, 0), Now.AddDays(7)], week.Select(run => run.StartDate));
        Assert.Equal(new(2024, 3, 9, 10, 0, 0), week[0].EndDate);
        Assert.Equal(4, events.GetNextSchedule(Now, TimeSpan.FromDays(7), 1, isNewbieEventsCompleted: true).Count());
        Assert.Equal(Now, events.GetNextSchedule(Now, TimeSpan.FromDays(1), 1, false).Single().StartDate);
        Assert.Equal(5, events.GetNextSchedule(Now, TimeSpan.FromDays(8), loginDay: events.MaxNewbieLoginDay, false).Count());
        Assert.Equal(["newbie"], events.GetNextSchedule(Now, TimeSpan.FromDays(8), 1, false, settingsId: "newbie").Select(run => run.Settings.Id));

        // A tester sees the run that nobody may join, and not the one that was stopped.
        Assert.Equal(6, events.GetNextSchedule(Now, TimeSpan.FromDays(8), 3, false, isDebug: true).Count());
    }

    [Fact]
    public void A_double_event_is_left_out_and_the_rest_holds()
    {
        var events = Events(new()
        {
            RegularEvents = [new EventSettings { Id = "a" }, null, new EventSettings { Id = "a" }, new EventSettings()],
            SeasonalEvents = [new EventSettings { Id = "b" }],
        });
        Assert.Equal(["a", "b"], events.Events.Select(settings => settings.Id));
        Assert.Null(events.GetSettings("c"));
    }

    [Fact]
    public void Rules_for_players_outside_an_experiment_are_found_once()
    {
        var offers = new OfferSettingsRepository();
        var events = Events(null);
        var common = new CommonFilterRepository(offers, events);
        Assert.Empty(common.GetDeniedExperiments());

        var rule = new FilterGroup { String = [new() { Type = FilterType.JoinedExperiment, Value = "x#NONE", List = ["y#1", "z#none"] }] };
        events.SetData(new() { RegularEvents = [new EventSettings { Id = "a", OrFilters = [rule, rule] }] });
        Assert.Equal([("z", "z#none"), ("x", "x#NONE")], common.GetDeniedExperiments());
    }

    static EventScheduleItem Run(DateTime start) => new() { StartDate = start, EndDate = start.AddDays(1), IsJoinEnabled = true };

    static EventSettingsRepository Events(EventSettingsContainer? data)
    {
        var events = new EventSettingsRepository();
        events.SetData(data);
        return events;
    }
}
