using System.Numerics;

namespace Engine.Tests;

public sealed class ScenesTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Reparenting_keeps_the_place_in_the_world_or_the_values()
    {
        var parent = _game.Scenes.Active.Add(new("parent"));
        parent.Transform.Position = new(10, 0, 0);
        parent.Transform.LocalScale = new(2, -2, 4);
        var world = _game.Scenes.Active.Add(new("world"));
        world.Transform.Position = new(4, 6, 0);
        world.SetParent(parent);
        Assert.Equal(new(-3, -3, 0), world.Transform.LocalPosition);
        Assert.Equal(new(.5f, -.5f, .25f), world.Transform.LocalScale);

        var local = new Node("local");
        local.Transform.LocalPosition = Vector3.UnitX;
        parent.Add(local);
        Assert.Equal(12, local.Transform.Position.X);
    }
}
