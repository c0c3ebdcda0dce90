using System.Numerics;

namespace Game.Tests;

public class PopupFitTests
{
    /// <summary>The area's eastern edge slants: x = 10 - y / 2.</summary>
    static readonly PanArea Limits = new([new(-20, -20), new(20, -20), new(0, 20), new(-20, 20)]);

    /// <summary>A window of 200 by 300 pixels on a screen of 1000 by 1000; a pixel is a tenth of a metre.</summary>
    [Theory]
    [InlineData("inside", 400, 400, 0, 0)]
    [InlineData("over the upper left corner", -50, 800, -5, -10)]
    [InlineData("beyond a straight edge", -300, 400, -20, 0)]
    [InlineData("beyond a slanting edge, along which more is to be had", 950, 400, 11.8f, -3.6f)]
    public void The_camera_goes_as_far_as_the_window_needs_and_the_level_allows(string _, float left, float bottom, float x, float y)
    {
        var fit = new PopupFit(new(left, bottom), new(left + 200, bottom + 300), default, new(1000));
        var target = fit.GetTarget(default, new(.1f, 0), new(0, -.1f), Limits);
        Assert.True(Vector2.Distance(target, new(x, y)) < .01f, $"{target}");
    }

    [Fact]
    public void The_window_of_a_lot_at_the_upper_edge_comes_down_below_the_panels()
    {
        using var player = new Newcomer();
        var lot = player.Business(0);
        player.Get<MCamera>().CameraMover.SetTo(lot.Business.Site.Center + new Vector3(0, 0, 25));
        player.Game.Play(.1);
        player.Get<IBuildingWindows>().Toggle(lot, BuildingUIType.Unlock);
        player.Game.Play(2);

        var top = Engine.Hand.PlaceOf(player.Open<UIBuildingUnlockWindow>()!.Node.All<WindowFrame>().Single().CloseButton.Rect).Y;
        Assert.InRange(top / player.Game.Runtime.Screen.Size.Y, .75f, .84f);
    }
}
