namespace Game.Tests;

public sealed class VisitingPurseTests
{
    [Theory, InlineData(1), InlineData(5), InlineData(7)]
    public void All_its_counters_are_on_the_screen(int count)
    {
        using var player = new Newcomer();
        var purse = Kit.Make("purse", new VisitingPurse()).Fill();
        player.Ui.Overlay.Add(purse.Node);
        var counters = CurrencyStatsData.AllCurrencyStats.Keys.Take(count).Select(currency => purse.Bring(currency)).ToArray();
        player.Game.Play(1);

        var screen = player.Ui.Canvas;
        Assert.All(counters.SelectMany(counter => new[] { -.5f, .5f }.Select(side => screen.From(counter.Rect, counter.Rect.Center + new System.Numerics.Vector2(side * counter.Rect.Width, 0)))),
            edge => Assert.InRange(Math.Abs(edge.X), 0, screen.Width / 2));
    }
}
