namespace Offers.Tests;

public class OfferCalendarTests
{
    /// <summary>The first day of the calendar, in the player's time zone.</summary>
    static readonly DateTime Start = new(2025, 3, 31);

    /// <summary>A letter for each day: Endless, Box, Offline boost, Workshop.</summary>
    const string Round = "EEEE.BBB.OO.W.EEEE.BBB.OO.W.";

    [Theory]
    [InlineData(0, Round + Round)]
    [InlineData(5.5, Round + Round)]
    [InlineData(-3.5, Round + Round)]
    public void In_56_days_each_offer_begins_and_ends_with_the_players_midnight(double zone, string expected)
    {
        using var game = new Calendar(zone);
        var (late, early) = ("", "");
        for (var day = 0; day < 56; day++)
        {
            early += game.SeeAt(Start.AddDays(day).AddMinutes(1));
            late += game.SeeAt(Start.AddDays(day).AddHours(23).AddMinutes(45));
        }
        Assert.Equal((expected, expected), (early, late));
    }

    [Fact]
    public void Whoever_sleeps_from_one_run_into_the_next_begins_anew_and_gets_what_he_left_by_letter()
    {
        using var game = new Calendar(5.5);
        Assert.Equal("E", game.SeeAt(Start.AddDays(2)));
        var offer = game.Get<EndlessOffer>();
        for (var step = 0; step < EndlessOffer.Stickers; step++)
            LimitedOffersDebugPage.GoOn(offer);
        Assert.Equal((5, 1), (offer.Step, offer.FullSuitcases));

        game.Host.Runtime.Application.Pause();
        game.SetTo(Start.AddDays(15));
        game.Host.Runtime.Application.Resume();
        Assert.Equal("E", game.SeeAt(Start.AddDays(15).AddMinutes(1)));
        Assert.Equal((0, 0, 2), (offer.Step, offer.FullSuitcases, (int)offer.Left.TotalDays));
        Assert.Contains("endless_offer_rest_title", PrefsManager.GetString("LocalMailsData"));
    }

    /// <summary>This offer has money in it, as much as the level earns in a while. It stays behind with a finished level.</summary>
    [Fact]
    public void The_night_shift_waits_while_money_buys_nothing()
    {
        using var game = new Calendar(0, earns: false);
        var level = game.Get<MLevelStats>().Stats;
        var seen = game.SeeAt(Start.AddDays(9));
        Customer.Earn(game.Host);
        level.SetLevelCompleted(true);
        seen += game.SeeAt(Start.AddDays(9).AddHours(1));
        level.SetLevelCompleted(false);
        seen += game.SeeAt(Start.AddDays(9).AddHours(2));
        level.SetLevelCompleted(true);
        Assert.Equal("..O.", seen + game.SeeAt(Start.AddDays(9).AddHours(3)));
    }

    /// <summary>A running game with nothing but the calendar in it.</summary>
    sealed class Calendar : IDisposable
    {
        readonly SimulatedTime _time;
        readonly TimeSpan _zone;

        public Calendar(double zone, bool earns = true)
        {
            _zone = TimeSpan.FromHours(zone);
            // Offers begin on a player's fourth day.
            _time = new(new(Start.AddDays(-5), _zone), TimeZoneInfo.CreateCustomTimeZone("home", _zone, "home", "home"));
            Host = new(Newcomer.SaveOn(3), _time, isWatched: false);
            Host.EnterLevel();
            Turns = new(Host.Level!.Get<OfferTurns>().All.Where(offer => offer is EndlessOffer or BoxOffer or OfflineBoostOffer or WorkshopOffer),
                Get<OffersService>(), Get<LiveOpsService>(), Get<MIAPManager>(), Get<Visits>(), Get<NewsOfTheDay>(), Get<ClocksService>(), Get<Linker>());
            Turns.OnAwake();
            if (earns)
                Customer.Earn(Host);
        }

        public GameHost Host { get; }
        OfferTurns Turns { get; }

        public T Get<T>() where T : notnull => Host.Level!.Get<T>();
        public void SetTo(DateTime local) => _time.Advance(new DateTimeOffset(local, _zone) - _time.GetUtcNow());

        public string SeeAt(DateTime local)
        {
            SetTo(local);
            Host.Play(2.1);
            return Turns.All.SingleOrDefault(offer => offer.IsOnSale) is { Name: [var first, ..] name } ? name == "offline_boost_offer" ? "O" : $"{char.ToUpperInvariant(first)}" : ".";
        }

        public void Dispose() => Host.Dispose();
    }
}
