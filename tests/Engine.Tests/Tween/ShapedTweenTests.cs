using System.Numerics;

namespace Engine.Tests;

public sealed class ShapedTweenTests
{
    [Fact]
    public void A_ride_a_wobble_and_a_count_pass_their_middles_and_reach_their_ends()
    {
        using var game = new Runtime();
        var (ship, label) = (new Node("ship"), new Label("20%", new()));
        game.Scenes.Active.Add(ship);
        game.Scenes.Active.Add(Node.Ui("label")).Add(label);
        ship.MoveAlong(new([new(0, 0, 0), new(0, 0, 0), new(1, 0, 0), new(8, 0, 0)]), 2, turns: true).Ease(Ease.Linear);
        ship.WobbleScale(.5f, 2, damping: 1, stretch: 1);
        label.PercentTo(60, 2).Ease(Ease.Linear);

        game.Play(1);
        Assert.Equal(4, ship.Transform.Position.X, .02);
        Assert.Equal(1, ship.Transform.Forward.X, 1e-3);
        Assert.Equal(1.097, ship.Transform.LocalScale.X, 1e-3);
        Assert.Equal("40%", label.Text);
        game.Play(1.1);
        Assert.Equal(8, ship.Transform.Position.X, 1e-3);
        Assert.Equal((Vector3.One, "60%"), (ship.Transform.LocalScale, label.Text));
    }
}
