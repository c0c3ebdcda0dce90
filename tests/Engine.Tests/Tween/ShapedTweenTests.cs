namespace Engine.Tests;

public sealed class ShapedTweenTests
{
    [Fact]
    public void A_ride_passes_its_middle_and_reaches_its_end()
    {
        using var game = new Runtime();
        var ship = new Node("ship");
        game.Scenes.Active.Add(ship);
        ship.MoveAlong(new([new(0, 0, 0), new(0, 0, 0), new(1, 0, 0), new(8, 0, 0)]), 2, turns: true).Ease(Ease.Linear);

        game.Play(1);
        Assert.Equal(4, ship.Transform.Position.X, .02);
        Assert.Equal(1, ship.Transform.Forward.X, 1e-3);
        game.Play(1.1);
        Assert.Equal(8, ship.Transform.Position.X, 1e-3);
    }
}
