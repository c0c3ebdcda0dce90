using Robot;

namespace Events.Tests;

/// <summary>
/// The first visit of a run lasts eight minutes: seven of play, and one for quests, goods and rules. The player is new there. He reads what is said,
/// looks before he taps, buys nothing, and watches the commercials that pay for more.
/// </summary>
public sealed class FirstVisitTests
{
    /// <summary>How many seconds he looks at something before he taps it, and at three cards before they are mixed.</summary>
    const double Glance = 2, Look = 3;

    [Fact]
    public void At_the_card_table() => Play<CardMadnessGame, CardMadnessGameScreen>(CardMadnessGame.Definition, RewardId.CurrencyCardMadnessToken, 50 + 2 * 5, (player, page) =>
    {
        var (table, cards) = (page.Table, player.Get<CardGame>());
        if (!cards.IsStarted && !player.Get<CardMadnessGame>().CanPlay)
            return null;
        if (new[] { table.Go, table.Start, table.Refuse, table.Sure }.FirstOrDefault(button => button.Node.IsActive) is { } button)
            return (button.Node, button == table.Go ? Look : Glance);
        if (!table.Node.All<Label>(includeInactive: false).Any(label => label.Text == "cards_pick".Localized()))
            return (null, 0);
        // He loses sight of his card one time in six.
        var isLost = Runtime.Current.Random.Range(0, 6) == 0;
        return (table.Node.All<PlayingCard>(includeInactive: false).OrderBy(card => card.Prize.IsBomb != isLost).First().Node, Glance);
    });

    [Fact]
    public void In_the_garden() => Play<BackyardGame, BackyardScreen>(BackyardGame.Definition, RewardId.CurrencyShovel, 69 + 2 * ShovelStall.Video.GetIntAmount(), (player, page) =>
        !player.Get<GameStats>().Get(RewardId.CurrencyShovel).HasBalance ? null : player.Get<Excavation>().Guess() is { } cell ? (page.Garden[cell].Node, Glance) : (null, 0));

    [Fact]
    public void On_the_road() => Play<RoadTrip, BoardGameScreen>(RoadTrip.Definition, RewardId.Fuel, 0, (player, page) =>
        player.Get<GameStats>().Get(RewardId.Fuel).CurrentAmount < player.Get<BoardGameProgress>().SpinCost ? null : (page.SpinButton.Node, Glance));

    /// <param name="earned">What commercials and the first job pay. The time that they take isn't counted.</param>
    /// <param name="next">What he taps next, and how long he looks at it. Without a place he waits; null ends the visit.</param>
    static void Play<TGame, TPage>(EventDefinition live, RewardId coin, int earned, Func<Newcomer, TPage, (Node? Place, double Seconds)?> next) where TGame : class, IMiniGame where TPage : GamePage
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new Lessons());
        player.Begin(live.ExternalId);
        player.Get<GameStats>().Get(coin).Add(earned);
        var (game, pupil, clock) = (player.Get<TGame>(), new Pupil(player.Game), player.Game.Runtime.Clock);
        game.EnterAsync().Detach();
        Patience.Until(() => player.Open<TPage>() is not null, pupil.Step, 100);
        for (var begin = clock.RealTime; ; Assert.InRange(clock.RealTime - begin, 0, 1000))
        {
            if (player.Ui.OpenedWindows[^1] is LootBoxScreen chest)
                Tap(chest.ClickHandler.Node, Glance);
            else if (player.Ui.OpenedWindows[^1] is RewardsScreen prizes)
                Tap(prizes.Node, Glance);
            else if (player.Ui.OpenedWindows[^1] is not TPage page || player.Ui.Overlay.All<UIArrow>(includeInactive: false).Any())
                pupil.Step();
            else if (!game.IsIdle)
                player.Game.Play(.2);
            else if (next(player, page) is not var (place, seconds))
            {
                Assert.InRange((clock.RealTime - begin) / 60, 7, 14);
                return;
            }
            else if (place is null)
                player.Game.Play(.2);
            else
                Tap(place, seconds);
        }

        void Tap(Node place, double seconds)
        {
            player.Game.Play(seconds);
            if (place is { IsActive: true })
                pupil.Tap(place);
        }
    }

    sealed class Lessons : IGameModule
    {
        public void Core(ScopeBuilder services)
        {
            foreach (var lessons in new ITutorialModule[] { new CardMadnessLessonModule(), new BackyardLessonModule(), new BoardGameLessonModule() })
                lessons.Core(services);
        }
    }
}
