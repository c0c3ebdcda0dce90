namespace Game.Tests;

public class FlightTests
{
    [Fact]
    public void The_counter_runs_up_to_the_sum_of_flights_that_overlap()
    {
        using var game = new RewardGame();
        var panel = game.ShowPanel(RewardId.CurrencyGem);
        var shown = new List<int>();
        foreach (var amount in new[] { 200, 333, 7 })
        {
            game.Rewards.ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, amount), game.Get<MUI>().Overlay);
            Watch(.3);
        }
        Watch(3);

        Assert.Equal(540, game.Get(RewardId.CurrencyGem));
        Assert.Equal(540, shown[^1]);
        Assert.All(shown.Zip(shown.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, 0, 30));

        void Watch(double seconds)
        {
            for (var time = 0.0; time < seconds; time += 1 / 60d)
            {
                game.Play(1 / 60d);
                shown.Add(int.Parse(panel.Text));
            }
        }
    }

    [Theory]
    [InlineData(.6)]
    [InlineData(2)]
    public void A_new_button_flies_to_its_place_once_and_gets_there_even_when_cut_off(double seconds)
    {
        using var game = new RewardGame();
        var button = Node.Ui("button").Sized(100, 100);
        var slot = Node.Ui("slot").At(Corner.TopRight).With(button);
        game.Get<MUI>().Overlay.Add(slot);
        var (flights, end) = (game.Get<PanelIconFlightService>(), new CancellationTokenSource());

        using (var flight = flights.Reserve(button, "piggy"))
        {
            Assert.Equal(0, button.Require<Group>().Alpha);
            flight.Play(end.Token).Detach();
            game.Play(seconds);
            end.Cancel();
        }

        Assert.Equal((slot, 1f), (button.Parent, button.Require<Group>().Alpha));
        using var second = flights.Reserve(button, "piggy");
        Assert.Equal(1, button.Require<Group>().Alpha);
    }

    [Fact]
    public void Rewards_that_come_during_a_show_get_their_own_after_it()
    {
        using var player = new Newcomer();
        foreach (var gems in new[] { 3, 40 })
            player.Get<RewardPresenter>().Show("all_yours", [new(RewardId.CurrencyGem, RewardType.Currency, gems)]).Detach();
        player.Tap(player.WaitFor<RewardsScreen>().Node);
        player.Game.Play(4);

        Assert.Equal("40", player.Open<RewardsScreen>()?.Model.Rewards.Single().Amount);
    }
}
