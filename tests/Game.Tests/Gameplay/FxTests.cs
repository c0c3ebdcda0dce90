namespace Game.Tests;

public sealed class FxTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_is_played_once_begins_and_ends_by_itself_also_if_it_is_made_to_go_on()
    {
        var stage = new Node("stage");
        _game.Scenes.Active.Add(stage);
        Fx.Play(stage, Fx.Glitter(new(1)), default, seconds: 1);

        _game.Play(.9);
        Assert.InRange(stage.All<ParticleSystem>().Single().Count, 2, 7);
        _game.Play(2);
        Assert.Empty(stage.Children);
    }
}
