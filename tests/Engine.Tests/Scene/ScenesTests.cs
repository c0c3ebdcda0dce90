using System.Numerics;

namespace Engine.Tests;

public sealed class ScenesTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    sealed class Light : Component, IDrawn
    {
        public float Power;
    }

    sealed class Switch : Component;

    [Fact]
    public void A_scene_sleeps_until_it_may_take_the_place_of_the_others()
    {
        var old = _game.Scenes.Add(new("old"));
        var left = old.Add(new("left"));
        var kept = _game.Scenes.Lasting.Add(new("kept"));
        var wasWhole = false;
        _game.Scenes.Replacing += _ => wasWhole = left.Exists();

        Node? made = null;
        var files = new Signal();
        var load = _game.Scenes.Load("new", async (scene, progress) =>
        {
            made = scene.Add(new("made"));
            progress.Report(.5f);
            await files.Wait();
        }, activates: false);
        Assert.Equal(.5f, load.Progress);
        files.Fire();
        Assert.Equal(1, load.Progress);
        Assert.False(made!.IsActive);
        Assert.Equal(old, _game.Scenes.Active);

        load.Activate();
        Assert.True(load.Completion.IsCompletedSuccessfully);
        Assert.True(wasWhole && made.IsActive && kept.IsActive);
        Assert.False(left.Exists());
        Assert.Equal([_game.Scenes.Lasting, load.Scene], _game.Scenes.Loaded);
    }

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

    [Fact]
    public void A_copy_looks_the_same_and_does_nothing()
    {
        var lamp = new Node("lamp") { new Light { Power = 3 }, new Switch(), Node.Ui("label") };
        lamp.Children[0].Rect.Size = new(30, 40);
        _game.Scenes.Active.Add(lamp);
        var copy = _game.Scenes.Active.Add(lamp.CopyLook());
        Assert.Equal(3, copy.Get<Light>()!.Power);
        Assert.True(copy.Get<Light>()!.IsRunning);
        Assert.Null(copy.Get<Switch>());
        Assert.Equal(new(30, 40), copy.Children[0].Rect.Size);
    }
}
