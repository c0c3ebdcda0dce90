namespace Game.Tests;

public sealed class EmblemTests
{
    [Fact]
    public void An_emblem_comes_to_rest_once_nobody_has_been_served_for_a_while()
    {
        using var game = new Runtime();
        var level = LevelBuilder.Build(Campaign.Levels[0]);
        game.Scenes.Active.Add(level.Node);
        var house = level.Node.All<BuildingView>().First();
        house.Look = BuildingLook.Renovated;
        var emblem = house.Emblem!;
        var figure = emblem.Node.All<MeshRenderer>().First();
        var isServing = true;
        emblem.IsAlive = () => isServing;
        game.Play(2);
        Assert.True(figure.Moves);

        isServing = false;
        game.Play(5);
        Assert.True(figure.Moves, "It rests between two customers.");
        game.Play(10);
        Assert.False(figure.Moves);

        isServing = true;
        game.Play(1);
        Assert.True(figure.Moves);
    }
}
