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

    /// <summary>In a window that lies, pages have larger units.</summary>
    [Theory, InlineData(720, 1280), InlineData(1280, 720)]
    public void On_a_page_its_counters_hang_below_the_head(int width, int height)
    {
        using var player = new Newcomer();
        player.Game.Runtime.Screen.Resize(width, height);
        var (kit, front) = (new Kit(), Node.Ui("front"));
        var own = kit.Balance(RewardId.CurrencyGem).At(Corner.Top, 0, -29);
        player.Ui.Overlay.Add(kit.GameFrame("page", kit.CloseButton(), front.With(own), _ => { }, front, kit.VisitingPurse()).Node);
        var counter = player.Ui.Overlay.All<VisitingPurse>().Single().Bring(RewardId.CurrencyHammer);
        player.Game.Play(1);

        Assert.True(EdgeOf(counter.Rect, .5f) < EdgeOf(own.Rect, -.5f));

        float EdgeOf(Rect counter, float side) => player.Ui.Canvas.From(counter, counter.Center + new System.Numerics.Vector2(0, side * counter.Height)).Y;
    }

    [Fact]
    public void What_is_written_there_makes_room_until_they_leave()
    {
        using var player = new Newcomer();
        var title = new Group();
        var purse = Kit.Make("purse", new VisitingPurse { Behind = [title] }).Fill();
        player.Ui.Overlay.Add(Kit.Make("title", title).Node, purse.Node);
        foreach (var isClosed in new[] { false, true })
        {
            purse.Bring(RewardId.CurrencyGem);
            player.Game.Play(1);
            Assert.Equal(0, title.Alpha);

            purse.Node.ActiveSelf = !isClosed;
            player.Game.Play(isClosed ? 0 : 3);
            Assert.Equal(1, title.Alpha);
        }
    }

    /// <summary>A feature counts them by itself. They fly to its button, if that is seen.</summary>
    [Fact]
    public void There_is_no_counter_for_photos()
    {
        using var player = new Newcomer();
        var (screen, panels, button) = (player.Ui.GetWindow<GameScreen>(), player.Get<BalanceUIController>(), Node.Ui("button"));
        screen.Node.Add(new Kit().VisitingPurse());
        Assert.Equal((true, false), (panels.BringBalanceElement(RewardId.CurrencyHammer) is not null, IsThere()));

        button.Add(new BalanceTarget(RewardId.CurrencySpaceInvadersToken, button.Rect));
        screen.Node.Add(button);
        Assert.True(IsThere());

        player.Ui.ShowWindow<MapPopup>();
        Assert.False(IsThere());

        bool IsThere() => panels.BringBalanceElement(RewardId.CurrencySpaceInvadersToken) is not null;
    }
}
