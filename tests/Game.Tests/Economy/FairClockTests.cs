namespace Game.Tests;

public class FairClockTests
{
    const string Chest = PrefKeys.ManagerLastFreeChestRedeemed, Commercial = PrefKeys.ManagerLastAdChestRedeemed, Visit = PrefKeys.ExitFromLevelTime;

    /// <summary>For each turn, the player changes the machine's clock by so many hours, opens the game, takes everything there is, and closes it.</summary>
    [Theory]
    [InlineData("nothing turned", 0, "13 7 5", "chest commercial 13h, 7h, commercial 5h")]
    [InlineData("ahead, back, and again", 0, "2 -2 2 -2 2", "2h, -, -, -, -")]
    [InlineData("the same with days", 0, "25 -25 25 -25 27", "chest commercial 25h, -, -, -, 2h")]
    [InlineData("back first", 0, "-30 30 13", "-, -, chest commercial 13h")]
    [InlineData("a year ahead, and back for good", 0, "8760 -8760 0+6 11 2", "chest commercial 8760h, -, -, 11h, chest commercial 2h")]
    [InlineData("a year back, and right again", 0, "-8760 0+6 8760", "-, -, 8760h")]
    [InlineData("a half-hour zone, from half past eleven to half past twelve", -.5, "12 1", "commercial 12h, chest 1h")]
    [InlineData("one in the east", 5.5, "6 1", "6h, chest 1h")]
    public void Nobody_gets_a_thing_twice_or_waits_longer_than_others(string _, double zone, string turns, string gets)
    {
        var (store, time) = (new MemoryStore(), new SimulatedTime(
            new(2030, 1, 1, 12, 0, 0, TimeSpan.Zero), TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(zone), "", "")));
        Open(0);
        Assert.Equal(gets, string.Join(", ", turns.Split(' ').Select(turn => turn.Split('+')).Select(turn =>
        {
            time.SetUtcNow(time.GetUtcNow().AddHours(int.Parse(turn[0])));
            return Open(turn.Length > 1 ? int.Parse(turn[1]) : 0);
        })));

        string Open(int minutes)
        {
            using var game = new SavedGame(store, time);
            var clock = game.FairClock;
            List<string> taken = [];
            if (clock.IsNewDaySince(Chest))
                Take(Chest, "chest");
            if (clock.GetLeft(Commercial, TimeSpan.FromHours(12)) == TimeSpan.Zero)
                Take(Commercial, "commercial");
            if (clock.Now - clock.GetBegin(Visit) is { TotalHours: >= 1 } away)
                taken.Add($"{Math.Round(away.TotalHours)}h");
            for (var minute = 0; minute < minutes; minute++)
            {
                time.Advance(TimeSpan.FromMinutes(1));
                Assert.True(clock.Now > default(DateTime));
            }
            clock.Begin(Visit);
            return taken.Count == 0 ? "-" : string.Join(' ', taken);

            void Take(string key, string name)
            {
                clock.Begin(key);
                taken.Add(name);
            }
        }
    }

    [Theory]
    [InlineData(3, 9)]
    [InlineData(11, 2)]
    public void A_day_begins_at_midnight_also_when_summer_time_begins_or_ends(int month, int dayBefore)
    {
        var atTwo = new DateTime(1, 1, 1, 2, 0, 0);
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1),
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(atTwo, 3, 10), TimeZoneInfo.TransitionTime.CreateFixedDateRule(atTwo, 11, 3));
        var time = new SimulatedTime(new(2030, month, dayBefore, 17, 0, 0, TimeSpan.Zero),
            TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(-5), "", "", "", [summer]));
        using var game = new SavedGame(new MemoryStore(), time);
        for (var quarter = 0; quarter < 3 * 24 * 4; quarter++)
        {
            Assert.Equal(time.GetLocalNow().DateTime, game.FairClock.LocalNow);
            time.Advance(TimeSpan.FromMinutes(15));
        }
    }

    [Fact]
    public void The_day_has_time_left_until_its_end_also_where_clocks_go_forward_at_midnight()
    {
        var time = new SimulatedTime(new(2024, 3, 10, 4, 30, 0, TimeSpan.Zero), TimeZoneInfo.FindSystemTimeZoneById("America/Havana"));
        using var game = new SavedGame(new MemoryStore(), time);
        Assert.Equal(TimeSpan.FromMinutes(30), game.FairClock.UntilMidnight);
    }

    [Fact]
    public void A_journey_around_the_world_brings_no_more_days_than_staying_at_home()
    {
        var (store, now, days) = (new MemoryStore(), new DateTimeOffset(2030, 1, 1, 0, 30, 0, TimeSpan.Zero), 0);
        for (var hour = 0; hour < 72; hour++)
        {
            // A zone in which it is just past midnight, whatever the clock says.
            var zone = TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(hour % 24 <= 12 ? -(hour % 24) : 24 - hour % 24), "", "");
            using var game = new SavedGame(store, new SimulatedTime(now.AddHours(hour), zone));
            if (!game.FairClock.IsNewDaySince(Chest))
                continue;
            days++;
            game.FairClock.Begin(Chest);
        }
        Assert.InRange(days, 3, 4);
    }
}
