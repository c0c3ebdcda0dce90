using Gallery;

namespace Game.Tests;

/// <summary>Wherever the player decides something about rewards, a tap tells him what they are.</summary>
public sealed class RewardTapTests
{
    /// <param name="window">The window's name in the gallery.</param>
    /// <param name="rewards">The number of rewards that can be tapped there.</param>
    [Theory]
    [InlineData("OrdersScreen", 7)]
    [InlineData("mini-orders", 3)]
    [InlineData("gold-rush-dig", 2)]
    [InlineData("GoldPassPopup", 3)]
    [InlineData("ExchangeWindow", 7)]
    [InlineData("exchange-packs", 8)]
    [InlineData("BarbecuePage", 6)]
    [InlineData("cards-chance", 3)]
    [InlineData("SaturnTicketPopup", 6)]
    [InlineData("daily-1", 7)]
    [InlineData("EndlessOfferWindow", 7)]
    [InlineData("BoxOfferWindow", 7)]
    public void Each_reward_says_what_it_is_when_it_is_tapped(string window, int rewards)
    {
        using var game = new GameHost(new MemoryStore(), isWatched: false);
        var hand = new Hand();
        game.Runtime.Input.Source = hand;
        game.EnterLevel();
        var exhibit = Exhibit.All().OfType<WindowExhibit>().Single(exhibit => exhibit.Name == window);
        exhibit.Open(game.Level!);
        game.Play(1.5);
        var ui = game.Level!.Get<MUI>();
        var page = ui.OpenedWindows.Last(exhibit.Window.IsInstanceOfType);
        var reached = page.Node.All<Button>(includeInactive: false).Where(button => button is RewardTap or RewardPreview).Where(IsOnTop).ToArray();
        Assert.Equal((rewards, rewards), (reached.Length, reached.Count(Answers)));

        // The end of a long list isn't on the screen.
        static bool IsOnTop(Button reward) => Runtime.Current.Ui.TopmostAt(Hand.PlaceOf(reward.Rect))?.Node.GetInParents<Button>() == reward;

        bool Answers(Button reward)
        {
            var before = ui.OpenedWindows.ToArray();
            hand.Tap(reward.Node).Detach();
            game.Play(.4);
            var more = ui.OpenedWindows.Except(before).ToArray();
            var answers = more.Length > 0 || ui.Overlay.All<SpammedTip>(includeInactive: false).Any();
            foreach (var card in more)
                card.Close();
            // Time for the tip to disappear.
            game.Play(2);
            return answers;
        }
    }
}
