using System.Numerics;

namespace Game.Tests;

public sealed class CameraInLevelTests
{
    /// <param name="rest">Seconds from the turn of the wheel to the flight, which may begin while the view still comes nearer.</param>
    [Theory, InlineData(1), InlineData(.1)]
    public void The_own_zoom_comes_back_with_the_business_that_needs_a_hand_but_that_of_a_flight_does_not(double rest)
    {
        using var player = new Newcomer(Newcomer.SaveOn(5));
        player.Business(0).Unlock();
        player.HearTheNews();
        var hand = (Hand)player.Game.Runtime.Input.Source!;
        (hand.State.Position, hand.State.Wheel) = (new(360, 800), new(0, 4));
        player.Game.Play(rest);
        _ = Mover().AnimateToT(default, 1);
        player.Game.Play(2);

        player.Reload();
        Assert.InRange(Mover().View.Distance, LevelView.Nearest, LevelView.Usual - 10);
        Assert.True(new Framing(player.Game.Runtime.Screen.Size).Shows(Mover().View, [player.Business(0).Business.Site]));

        CameraMover Mover() => player.Get<MCamera>().CameraMover;
    }

    [Theory]
    [InlineData("wheel")]
    [InlineData("drag")]
    [InlineData("pinch")]
    public void A_sign_under_the_pointer_is_not_in_the_way_of(string gesture)
    {
        using var player = new Newcomer();
        player.HearTheNews();
        var (hand, camera) = ((Hand)player.Game.Runtime.Input.Source!, player.Get<MCamera>());
        var sign = player.Game.Runtime.Scenes.Active.All<WorldSign>().SelectMany(sign => sign.Node.All<Button>()).Single(button => button.IsRunning);
        var (at, before) = (Hand.PlaceOf(sign.Rect), camera.CameraMover.View);
        if (gesture == "wheel")
            (hand.State.Position, hand.State.Wheel) = (at, new(0, 1));
        else
            hand.Press(at);
        if (gesture == "pinch")
            hand.Press(at + new Vector2(200, 0), finger: 2);
        for (var frame = 1; frame < 10; frame++)
        {
            player.Game.Runtime.Step();
            hand.Move(at + new Vector2(-5 * frame, 0));
        }
        hand.Release();
        hand.Release(2);
        player.Game.Play(1);

        Assert.NotEqual(before.Ground, camera.CameraMover.View.Ground);
        Assert.Equal(gesture != "drag", camera.CameraMover.View.Distance < before.Distance);
        Assert.Null(player.Open<UIBuildingUnlockWindow>());
    }

    [Fact]
    public void A_drag_that_closes_the_window_of_a_lot_goes_on()
    {
        using var player = new Newcomer();
        player.HearTheNews();
        var (hand, mover) = ((Hand)player.Game.Runtime.Input.Source!, player.Get<MCamera>().CameraMover);
        player.Get<IBuildingWindows>().Toggle(player.Business(0), BuildingUIType.Unlock);
        player.Game.Play(1);
        var before = mover.View.Ground;
        hand.Press(new(600, 850));
        player.Game.Play(.5);
        hand.Move(new(500, 850));
        player.Game.Play(.2);
        Assert.Null(player.Open<UIBuildingUnlockWindow>());
        Assert.True(mover.View.Ground.X > before.X + 2);
    }

    [Fact]
    public void The_window_of_a_lot_stays_in_the_picture_when_the_screen_becomes_upright()
    {
        using var player = new Newcomer(Newcomer.SaveOn(5));
        player.HearTheNews();
        var screen = player.Game.Runtime.Screen;
        screen.Resize(1600, 900);
        player.Get<IBuildingWindows>().Toggle(player.Business(0), BuildingUIType.Unlock);
        player.Game.Play(2);
        screen.Resize(720, 1280);
        player.Game.Play(2);
        var panel = player.Open<UIBuildingUnlockWindow>()!.Node.Find("panel")!.Rect;
        var (middle, half) = (Hand.PlaceOf(panel), panel.Size * CanvasScale.For(screen.Size) / 2);
        Assert.Equal((middle - half, middle + half), (Vector2.Max(middle - half, default), Vector2.Min(middle + half, screen.Size)));
    }

    [Fact]
    public void Who_waits_for_a_blend_goes_on_when_the_picture_has_arrived()
    {
        using var player = new Newcomer();
        var (camera, target) = (player.Get<MCamera>(), player.Business(0).Transform);
        camera.SetSceneCamera(target, new(40, 24), seconds: 1.5f);
        var arrival = camera.WaitForBlend(CancellationToken.None);
        player.Game.Play(1.3);
        Assert.False(arrival.IsCompleted);
        player.Game.Play(.3);
        Assert.True(arrival.IsCompleted);
        Assert.InRange(Vector2.Distance(camera.WorldCamera.WorldToScreen(target.Position).AsVector2(), player.Game.Runtime.Screen.Size / 2), 0, 1);
    }

    [Fact]
    public async Task A_quest_flight_is_neither_turned_by_the_next_nor_made_during_a_scene()
    {
        using var player = new Newcomer();
        var camera = player.Get<MCamera>();
        var first = camera.ZoomQuestCamera(new(2, 0, 10), 0);
        Assert.True(await camera.ZoomQuestCamera(new(-2, 0, 0)));
        player.Game.Play(2);
        Assert.True(await first);
        camera.CameraMover.Lock();
        Assert.False(await camera.ZoomQuestCamera(default));
        player.Game.Play(2);
        Assert.Equal(new(2, 10), camera.CameraMover.View.Ground);
    }

    [Theory, InlineData(1600, 900), InlineData(390, 844)]
    public void A_window_that_changes_its_shape_still_shows_where_to_begin(int width, int height)
    {
        using var player = new Newcomer();
        player.HearTheNews();
        player.Game.Runtime.Screen.Resize(width, height);
        Assert.True(new Framing(new(width, height)).Shows(player.Get<MCamera>().CameraMover.View, [player.Get<ICurrentLevel>().Level.Sites[0]]));
    }

    [Fact]
    public void The_view_opens_up_with_the_stars_and_flies_to_each_new_zone()
    {
        using var player = new Newcomer(Newcomer.SaveOn(5));
        player.Game.Runtime.Screen.Resize(1600, 900);
        var (mover, balance) = (player.Get<MCamera>().CameraMover, player.Get<LevelBalanceService>().BalanceConfig);
        var last = player.Get<ICurrentLevel>().Level.Sites[^1];
        mover.SetTo(last.Center, 0);
        Assert.True(mover.View.Ground.Y > last.Center.Z + Lot.Front, "The whole road was open from the start.");

        player.Level.SetStarsLevelIndex(balance.GetUnlockStartLevelIndex(last.Plot.Business.Type));
        player.WaitFor<ZoneUnlockedScreen>();
        player.Open<ZoneUnlockedScreen>()!.CloseByFade();
        Patience.Until(() => mover.Zooming, () => player.Game.Play(.1), 20);
        Assert.True(player.Ui.GetWindow<GameScreen>().SettingsButton.CanClick);
        player.HearTheNews();
        player.Game.Play(2);
        Assert.True(new Framing(new(1600, 900)).Shows(mover.View, [last]));
        mover.SetTo(last.Center, 0);
        Assert.Equal(new(last.Center.X, last.Center.Z), mover.View.Ground);
    }
}
