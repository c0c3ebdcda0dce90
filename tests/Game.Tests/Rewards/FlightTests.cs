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
}
