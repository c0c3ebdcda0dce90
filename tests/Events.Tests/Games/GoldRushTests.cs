using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>The mine of Gold Rush, from the first drill to the last chance.</summary>
public sealed class GoldRushTests
{
    /// <summary>He loses the game in the midst of a walk, of a dig, of a payment, and of the way down.</summary>
    [Fact]
    public void Three_mines_are_dug_to_the_ground_and_each_block_pays_once()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = Enter(backend, save);
        var (earned, spent, steps, dug) = (0, 0, 0, new HashSet<(int, Cell)>());
        while (Mine(player) is var mine && (mine.Plan.Number, mine.CanLeave) != (2, true))
        {
            Assert.True(++steps < 400, "It never ends.");
            var (before, price) = (Purse(player), mine.Digging is { } digging && !mine.IsThrough ? mine.PriceOf(digging) : 0);
            var step = player.Get<GoldRushGame>().StepAsync(default);
            if (price > 0 && price <= before.Drills)
                spent += price;
            // What has been decided is on the disk. The show is lost with the game.
            if (steps % 7 == 0)
            {
                player.Dispose();
                player = Enter(backend, save);
            }
            else if (!step.IsCompleted)
                player.Game.Play(5);
            mine = Mine(player);
            Count(mine);
            Assert.Equal((8 - spent, earned), Purse(player));
            if (mine.Digging is null || mine.PriceOf(mine.Digging.Value) <= Purse(player).Drills)
                continue;
            // Clem digs on while the game is closed.
            var left = mine.Left;
            if (steps % 5 == 0)
            {
                player.Dispose();
                backend.Ahead += left;
                player = Enter(backend, save, left);
            }
            else
                player.Pass(left);
            player.Game.Play(5);
            Count(Mine(player));
        }
        Assert.Equal(3, dug.Select(block => block.Item1).Distinct().Count());
        player.Dispose();

        void Count(GoldMine mine)
        {
            foreach (var place in mine.Field.Places.Where(place => mine.Field[place].IsDug && dug.Add((mine.Plan.Number, place))))
                earned += mine[place].Nuggets;
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData(typeof(DrillsPopup))]
    [InlineData(typeof(GoldPassPopup))]
    [InlineData(typeof(LeaveMinePopup))]
    [InlineData(typeof(ExchangeWindow))]
    public void When_the_event_ends_all_its_windows_close_and_the_next_run_begins_anew(Type? open)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<GoldRushGame>().StepAsync(default).Detach();
        if (open == typeof(ExchangeWindow))
            player.Ui.GetWindow<ExchangeWindow>().Open(player.Get<GoldRushGame>().Exchange);
        else if (open is not null)
            player.Ui.GetWindow(open).OpenByFade();
        player.Game.Play(1);
        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is MineScreen or IPartOf<MineScreen> or ExchangeWindow);
        Assert.NotNull(player.Open<GoldRushClosingPopup>());
        // What Clem had begun is the player's.
        Assert.Equal((true, Mine(player)[new(2, 0)].Nuggets), (Mine(player).Field.Cells.Any(cell => cell.IsDug), Purse(player).Nuggets));

        player.Close<GoldRushClosingPopup>();
        Visit(player);
        Assert.Equal((8, 0), Purse(player));
        Assert.True(Mine(player).IsNew);
        player.Get<GoldRushGame>().StepAsync(default).Detach();
        player.Game.Play(5);
        Assert.NotNull(Mine(player).Digging);
    }

    /// <summary>Whoever has seen the salesman once more has had his chance, and whoever couldn't pay for anything hasn't lost it.</summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(500, true)]
    public void After_the_end_what_is_left_can_be_traded_once(int nuggets, bool isOffered)
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).Add(nuggets);
        player.Pass(TimeSpan.FromSeconds(player.Get<GoldRushGame>().Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);
        player.Close<GoldRushClosingPopup>();
        Assert.Equal(isOffered, IsOffered());
        if (!isOffered)
            return;
        var exchange = player.Get<GoldRushGame>().Exchange;
        exchange.Buy(exchange.Goods.First(good => good.Price > 0 && exchange.CanBuy(good)).Id)!.Detach();
        player.Game.Play(3);
        Assert.InRange(Purse(player).Nuggets, 1, nuggets - 1);
        player.Close<ExchangeWindow>();
        player.Game.Play(3);
        Assert.False(IsOffered());

        bool IsOffered()
        {
            player.Get<GoldRushGame>().OfferLastChanceAsync(default).Detach();
            player.Game.Play(2);
            return player.Open<ExchangeWindow>() is not null;
        }
    }

    /// <summary>The backend needs a moment to say that it is over.</summary>
    [Fact]
    public void Who_opens_the_game_after_the_end_finds_the_salesman_waiting()
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        using (var player = Enter(backend, save))
            player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).Add(500);
        (backend.Ahead, backend.IsAway) = (TimeSpan.FromDays(5), true);
        using var late = backend.Open(save);
        Assert.Equal(Undefined, late.Get<GoldRushGame>().Event.State.CurrentValue);
        late.Game.Level!.All<IGameStartEvent>().OfType<GoldRushLastChance>().Single().TryShow(default, default).Detach();
        backend.IsAway = false;
        WaitForClient(late.Game);
        late.WaitFor<GoldRushClosingPopup>();
        late.Close<GoldRushClosingPopup>();
        Assert.NotNull(late.WaitFor<ExchangeWindow>());
    }

    /// <summary>The mine has the screen, and whatever else pops up waits until he leaves. What he asks for there doesn't.</summary>
    [Fact]
    public void What_is_sold_to_miners_opens_over_the_mine()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var offers = player.Get<OffersService>();
        PlayUntil(player.Game, () => offers.Find(GoldRushGame.Definition, RewardId.CurrencyDrill) is not null);
        offers.Show(offers.Find(GoldRushGame.Definition, RewardId.CurrencyDrill)!);
        player.Game.Play(2);
        Assert.NotNull(player.Open<CounterPopup>());
        Assert.NotNull(player.Open<MineScreen>());
    }

    /// <summary>June leads him there, and lets go of him when he has dug his first block.</summary>
    [Fact]
    public void The_first_time_he_is_shown_how_to_dig()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lesson());
        player.Begin(GoldRushGame.Definition.ExternalId);
        var pupil = new Pupil(player.Game);
        Patience.Until(() => Mine(player).Field[new(2, 0)].IsDug && player.Game.Runtime.Ui.Admits is null, pupil.Step, 600);
        Assert.Equal((4, 10), Purse(player));
        Assert.True(PrefsManager.HasKey(GoldRushKeys.LessonEnded));
        Assert.NotNull(player.Open<MineScreen>());
    }

    sealed class Lesson : IGameModule
    {
        public void Core(ScopeBuilder services) => services.Tutorial<GoldRushLesson>(TutorialOrder.GoldRush);
    }

    static GoldMine Mine(Newcomer player) => player.Get<GoldMine>();
    static (int Drills, int Nuggets) Purse(Newcomer player) =>
        (player.Get<GameStats>().Get(RewardId.CurrencyDrill).CurrentAmount, player.Get<GameStats>().Get(RewardId.CurrencyGoldNugget).CurrentAmount);

    [Fact]
    public void The_mine_has_its_own_song_as_long_as_one_is_there()
    {
        using var backend = new OwnBackend();
        using var player = Enter(backend, Newcomer.SaveOn(2));
        var sounds = player.Get<SoundLibrary>();
        Assert.Equal(Songs.GoldRush.Key, sounds.Key);
        player.Open<MineScreen>()!.Close();
        Assert.Equal(player.Get<LevelPlan>().Song.Key, sounds.Key);
        Assert.NotEqual(Songs.GoldRush.Key, sounds.Key);
    }

    static Newcomer Enter(OwnBackend backend, Engine.MemoryStore save, TimeSpan later = default)
    {
        var player = backend.Open(save);
        player.Pass(later);
        Visit(player);
        return player;
    }

    static void Visit(Newcomer player)
    {
        player.Begin(GoldRushGame.Definition.ExternalId);
        player.Get<GoldRushGame>().EnterAsync().Detach();
        player.WaitFor<MineScreen>();
    }
}
