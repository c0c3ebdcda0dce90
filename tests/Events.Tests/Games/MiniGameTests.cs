using Robot;
using static Game.CalendarEventState;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>What holds for every mini-game, tried with the smallest one.</summary>
public sealed class MiniGameTests
{
    const string Kind = "Rezar Idavuvaz";

    [Fact]
    public void Killed_at_any_moment_a_game_has_all_of_a_step_or_nothing()
    {
        Assert.All(GameDrill.Run(steps: 2), game =>
        {
            Assert.Equal(2, game.Steps);
            Assert.Empty(game.Faults);
        });
    }

    [Theory]
    [InlineData("at rest")]
    [InlineData("in a show")]
    [InlineData("behind a window")]
    [InlineData("before its turn")]
    [InlineData("away")]
    public void When_the_event_ends_the_game_closes_and_what_was_left_there_comes_by_letter(string where)
    {
        using var backend = new OwnBackend();
        var save = Newcomer.SaveOn(2);
        var player = backend.Open(save, new Thimbles(Kind), new Worlds("UfoModule"));
        player.Begin(Kind);
        var gems = player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
        player.Get<GameStats>().Get(RewardId.CurrencyDrill).Add(2);
        var game = player.Get<IMiniGame>();
        var visit = game.EnterAsync();
        var page = player.WaitFor<ThimblesPage>();
        player.Tap(page.Thimble);
        player.Game.Play(4);
        Assert.Equal((gems + ThimbleGame.Gems, 1), Purse());

        if (where == "behind a window")
            player.Ui.ShowWindowByFade<ThimblesRules>();
        if (where == "in a show")
            player.Tap(page.Thimble);
        if (where == "before its turn")
        {
            page.Close();
            player.Get<QueuedEventsController>().AddEvent(new(Urgency.Lesson, token => Wait.Until(() => game.Event.State.CurrentValue != Active, token)));
            visit = game.EnterAsync();
        }
        if (where == "away")
        {
            player.Dispose();
            backend.Ahead += TimeSpan.FromDays(6.5);
            player = backend.Open(save, new Thimbles(Kind), new Worlds("UfoModule"));
            WaitForClient(player.Game);
        }
        else
            player.Pass(TimeSpan.FromSeconds(game.Event.SecondsLeft.CurrentValue));
        Play(player.Game, 10);

        var steps = where == "in a show" ? 2 : 1;
        Assert.Equal((gems + steps * ThimbleGame.Gems, 2 - steps), Purse());
        Assert.DoesNotContain(player.Ui.OpenedWindows, window => window is ThimblesPage or ThimblesRules);
        Assert.Equal(where is not ("away" or "before its turn"), player.Open<GameOverPopup>() is not null);
        Assert.True(where == "away" || visit.IsCompletedSuccessfully);
        // The mailbox takes each name only once, so this letter is there.
        Assert.False(player.Get<ILocalLetters>().TryAdd(new($"thimbles_{player.Get<IMiniGame>().Event.LastRun}", "", "", [])));
        Assert.Equal(0, PrefsManager.GetInt(Thimbles.Fallen));
        player.Dispose();

        (int Gems, int Tokens) Purse() => (player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount, player.Get<GameStats>().Get(RewardId.CurrencyDrill).CurrentAmount);
    }

    [Fact]
    public void Who_cant_take_part_is_told_and_can_try_again()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Thimbles(Kind), new Worlds("UfoModule"));
        player.Begin(Kind);
        var game = player.Get<IMiniGame>();
        backend.IsAway = true;
        game.EnterAsync().Detach();
        player.WaitFor<ConnectionPopup>();
        // A second tap while the first is answered does nothing.
        Assert.True(game.EnterAsync().IsCompleted);
        PlayUntil(player.Game, () => player.Open<ConnectionPopup>()?.Node.All<Label>().Any(label => label.Text == "check_internet".Localized()) == true);
        Assert.Null(player.Open<ThimblesPage>());
        backend.IsAway = false;
        player.Close<ConnectionPopup>();
        player.Game.Play(1);
        game.EnterAsync().Detach();
        player.WaitFor<ThimblesPage>();
        Assert.True(game.Event.IsJoined.CurrentValue);
    }

    /// <summary>First he may not join yet, and then the event hasn't begun yet.</summary>
    [Fact]
    public void A_button_that_he_cant_use_yet_says_when_he_can()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Thimbles(Kind), new Worlds("UfoModule"));
        var live = player.Begin(Kind);
        player.Game.Play(1);
        var (run, place) = (live.Run!, GameScreenScrollElementType.Ufo);
        var button = (RoundButton)player.Ui.GetWindow<GameScreen>().ColumnOf(place).Shown.Single(shown => shown.Type == place).Button!;
        live.Show(Locked, run, 7200);
        Assert.Equal("event_soon".Localized(), button.Text);
        button.Click();
        Assert.Equal("opens_later".Localized(), player.Tip.Replace('\n', ' '));

        live.Show(Locked, new(new() { StartDate = DateTime.MaxValue }, run.Settings, new(player.Game.Runtime.Clock.Provider)), 10_800);
        Assert.Equal("3h", button.Text);
    }

    /// <summary>Models are built on another thread, where the game isn't available.</summary>
    [Fact]
    public async Task Models_are_built_beside_the_frames()
    {
        Func<object>[] all =
        [
            () => BackyardScreen.Rehearse(new(3, [], new Dictionary<Cell, Turf>())), CardMadnessGameScreen.Rehearse,
            () => MineScreen.Rehearse(new(2, [.. Enumerable.Repeat(new MineCell(BlockKind.Gold), 5)], 0)),
            () => BoardGameScreen.Rehearse(new(
                [new(StopColor.Blue, 2, HoldsMiles: false)], [new(0, 2, ChestModel.Blue)], new([new(0, 300, null), new(0, 300, null), new(0, 300, null)], 0)) { Player = Cast.June }),
        ];
        foreach (var rehearse in all)
            await Task.Run(rehearse, TestContext.Current.CancellationToken);
    }
}
