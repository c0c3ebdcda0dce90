using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ArrivalTests
{
    [Fact]
    public void What_arrives_is_unseen_at_first_and_ends_where_the_plan_says()
    {
        using var game = new Runtime();
        var level = LevelBuilder.Build(Campaign.Levels[16]);
        game.Scenes.Active.Add(level.Node);
        game.Step();
        var things = level.Node.All<Arrival>().Select(thing => (thing.Node, Place: thing.Transform.LocalPosition, Size: thing.Transform.LocalScale)).ToArray();
        Assert.NotEmpty(things);

        Arrival.PlayAll(level, wait: 1);
        Assert.All(things, thing => Assert.False(thing.Node.ActiveSelf));

        for (var step = 0; step < 200; step++)
            game.Step(.05);
        Assert.All(things, thing =>
        {
            Assert.True(thing.Node.ActiveSelf);
            Assert.InRange(Vector3.Distance(thing.Place, thing.Node.Transform.LocalPosition), 0, .001f);
            Assert.InRange(Vector3.Distance(thing.Size, thing.Node.Transform.LocalScale), 0, .001f);
        });
    }
}
