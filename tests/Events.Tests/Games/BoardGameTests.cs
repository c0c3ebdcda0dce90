using System.Numerics;
using LiveOps;
using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The board game, from the first spin to the grand prize.</summary>
public sealed class BoardGameTests
{
    /// <summary>The fuel of a whole run. Every few steps he loses the game: in a spin, before a chest, and in the midst of the last one.</summary>
    [Fact]
    public void A_run_of_fuel_comes_to_the_same_miles_and_prizes_however_often_the_game_is_killed()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var (spent, opened, gems) = (0, 0, Gems(player));
        player.Get<GameStats>().Get(RewardId.Fuel).Add(600);
        for (var steps = 1; ; steps++)
        {
            Assert.True(steps < 1500, "It never ends.");
            var trip = player.Get<BoardGameProgress>();
            var (ready, price, score, multiplier) = (trip.Ready.Count(), trip.SpinCost, trip.Score, trip.Multiplier);
            var step = player.Get<RoadTrip>().StepAsync(default);
            if (step is { IsCompleted: true, Result: false })
                break;
            // What has been decided is on the disk. The show is lost with the game.
            if (steps % 23 == 0 || ready > 0)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else
            {
                player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                Patience.Until(() => step.IsCompleted, () =>
                {
                    player.Ui.GetWindow<BoardGameScreen>().Show.Skip();
                    player.Game.Runtime.Step();
                }, 200);
            }
            (spent, opened) = (spent + (ready > 0 ? 0 : price), opened + (ready > 0 ? 1 : 0));
            trip = player.Get<BoardGameProgress>();
            Assert.Equal((650 - spent, opened), (Fuel(player), Enumerable.Range(0, 6).Count(trip.IsOpen)));
            Assert.True(ready > 0 || trip.Multiplier > multiplier || trip.Score > score);
        }
        Assert.InRange(player.Get<BoardGameProgress>().Score, 5000, 12000);
        Assert.True(opened >= 2 && Gems(player) >= gems + opened * 5);
        player.Dispose();
    }

    /// <summary>He loses nothing that he has reached, and the next run begins anew.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(typeof(FuelPopup))]
    [InlineData(typeof(BoardGameInfoPopup))]
    public void When_the_event_ends_what_he_has_reached_comes_by_letter(Type? open)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var trip = player.Get<BoardGameProgress>();
        while (!trip.Ready.Any())
            trip.Drive(trip.Multiplier < 50 ? StopColor.Blue : StopColor.Yellow);
        if (open is not null)
            player.Ui.GetWindow(open).OpenByFade();
        player.Game.Play(1);
        player.Pass(TimeSpan.FromSeconds(player.Get<RoadTrip>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is BoardGameScreen or IPartOf<BoardGameScreen>);
        Assert.NotNull(player.Open<BoardGameClosingPopup>());
        Assert.False(player.Get<ILocalLetters>().TryAdd(new($"board-game_{player.Get<RoadTrip>().Event.LastRun}", "", "", [])));

        player.Close<BoardGameClosingPopup>();
        Visit(player);
        Assert.Equal((50, 0, true), (Fuel(player), trip.Score, trip.IsNew));
    }

    /// <summary>June lets him collect something, and cash it in.</summary>
    [Fact]
    public void The_first_time_he_is_shown_what_yellow_is_for()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        player.Begin(RoadTrip.Definition.ExternalId);
        var pupil = new Pupil(player.Game);
        var trip = player.Get<BoardGameProgress>();
        Patience.Until(() => trip.Score > 0 && player.Game.Runtime.Ui.Admits is null, pupil.Step, 600);
        // From x2 to x3, and on to 20.
        Assert.Equal((60, 40), (trip.Score, Fuel(player)));
        Assert.NotNull(player.Open<BoardGameScreen>());
    }

    /// <summary>Five quests a day, and a little that comes by itself, also while he is away.</summary>
    [Fact]
    public void Fuel_comes_from_the_first_quests_of_a_day_and_with_the_time()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2));
        player.Begin(RoadTrip.Definition.ExternalId);
        player.CollectQuests();
        player.Game.Play(5);
        Assert.Equal((50 + 5 * 24, 0), (Fuel(player), player.Get<BoardGameFuel>().QuestsLeft));
        player.Pass(TimeSpan.FromHours(25));
        player.Game.Play(2);
        Assert.Equal((50 + 5 * 24 + 3 * 10, 5), (Fuel(player), player.Get<BoardGameFuel>().QuestsLeft));
    }

    [Theory]
    [InlineData("2026-10-28T23:30", "2026-10-29T10:00")]
    [InlineData("2026-10-28T08:15", "2026-10-28T10:00")]
    [InlineData("2026-10-28T10:00", "2026-10-28T10:00")]
    [InlineData("2026-10-28T21:59", "2026-10-28T21:59")]
    public void Nobody_is_woken_for_a_chest(string time, string told) =>
        Assert.Equal(DateTimeOffset.Parse(told + "Z"), BoardGameReminders.AfterSleep(DateTimeOffset.Parse(time + "Z")));

    /// <summary>Whoever comes later and counts as earlier takes nobody's place, and nobody takes miles back.</summary>
    [Fact]
    public void Each_road_keeps_its_partner_who_builds_what_the_player_leaves_him()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var trip = player.Get<BoardGameProgress>();
        trip.Begin();
        Assert.Equal((null, 0), (trip.Partner, trip.LetPartnerBuild()));
        Meet((7, 300), (19, 50));
        Assert.Equal((7, 300, 0), (trip.Partner!.Id, trip.LetPartnerBuild(), trip.LetPartnerBuild()));
        Meet((3, 9000), (7, 100), (19, 60), (42, 0));
        Assert.Equal((7, 0, 3700), (trip.Partner.Id, trip.LetPartnerBuild(), trip.MilesLeft));

        trip.Build(3600);
        Meet((7, 5000));
        Assert.Equal((100, 0, 2), (trip.LetPartnerBuild(), trip.MilesLeft, trip.Ready.Count()));
        foreach (var chest in trip.Ready.ToArray())
            trip.Open(chest);
        // On the next road, another one has begun already.
        Assert.Equal((1, 19), (trip.Road, trip.Partner.Id));

        void Meet(params (int Id, int Score)[] others) => trip.Meet(others.Select(other => new Companion { Id = other.Id, Score = other.Score }));
    }

    [Theory]
    [InlineData("5;;x2; ;7", "5 x2 7")]
    [InlineData("1 000;2,0;Х5;1e3", "1000 2 x5 1000")]
    [InlineData("5;x2;x", "'cell 3': 'x' has no number after the multiplier sign.")]
    [InlineData("2,5", "'cell 1': '2,5' is not a whole number.")]
    [InlineData("99999999999", "'cell 1': '99999999999' is not a whole number.")]
    public void The_stops_of_a_board_are_written_in_a_line(string text, string stops)
    {
        string read;
        try
        {
            read = string.Join(' ', BoardGameCellsFormat.Parse(text).Select(stop => stop.Text));
        }
        catch (FormatException error)
        {
            read = error.Message;
        }
        Assert.Equal(stops, read);
    }

    /// <summary>Free spins, bets that pay him, chests with nothing in them.</summary>
    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"SegmentCost\": 1000", "\"SegmentCost\": 0", "no segment cost: 0")]
    [InlineData("\"FuelPerSpin\": 10", "\"FuelPerSpin\": 0", "costs nothing")]
    [InlineData("[1, 2, 3]", "[1, 0]", "is free")]
    [InlineData("x2;10;x3;x2;20", "x-2;10;x3;x2;20", "holds nothing")]
    [InlineData("\"Cells\": \"", "\"Cells\": \"5;x2\", \"Old\": \"", "a color without a stop")]
    [InlineData("\"CurrencyHammer\"", "\"Marbles\"", "Marbles")]
    public void Numbers_that_nobody_could_play_with_are_refused(string part, string instead, string? problem)
    {
        var text = File.ReadAllText(Path.Combine(PackagedBalance.Folder, "../board_game_balance.json"));
        Assert.Contains(part, text);
        var error = Record.Exception(() => BoardGameBalanceData.Read(part == "" ? text : text.Replace(part, instead)));
        Assert.Equal(problem is null, error is null);
        Assert.Contains(problem ?? "", error?.Message ?? "");
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Tutorial<BoardGameLesson>(TutorialOrder.BoardGame);
    }

    static int Fuel(Newcomer player) => player.Get<GameStats>().Get(RewardId.Fuel).CurrentAmount;
    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save)
    {
        var player = backend.Open(save);
        // What he was promised before the game was lost comes first.
        player.Game.Play(3);
        player.OpenChests();
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        player.Begin(RoadTrip.Definition.ExternalId);
        player.Get<RoadTrip>().EnterAsync().Detach();
        player.WaitFor<BoardGameScreen>();
    }
}
