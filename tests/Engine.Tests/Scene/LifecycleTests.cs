using System.Numerics;

namespace Engine.Tests;

public sealed class LifecycleTests : IDisposable
{
    readonly Runtime _game = new();
    readonly List<string> _calls = [];

    public void Dispose() => _game.Dispose();

    sealed class Spy(string name, List<string> calls) : Component
    {
        public Action? Creating;

        protected internal override void OnCreate()
        {
            calls.Add(name + ".create");
            Creating?.Invoke();
        }

        protected internal override void OnEnable() => calls.Add(name + ".enable");
        protected internal override void OnStart() => calls.Add(name + ".start");
        protected internal override void OnUpdate() => calls.Add(name + ".update");
        protected internal override void OnDisable() => calls.Add(name + ".disable");
        protected internal override void OnDestroy() => calls.Add(name + ".destroy");
    }

    string Taken()
    {
        var taken = string.Join(' ', _calls);
        _calls.Clear();
        return taken;
    }

    [Fact]
    public void Hooks_run_from_parents_to_children_and_pair_up()
    {
        var child = new Node("child") { new Spy("b", _calls) };
        var tree = new Node("parent") { new Spy("a", _calls), child };
        Assert.Equal("", Taken());

        _game.Scenes.Active.Add(tree);
        Assert.Equal("a.create b.create a.enable b.enable", Taken());

        _game.Step();
        Assert.Equal("a.start b.start a.update b.update", Taken());

        tree.ActiveSelf = false;
        _game.Step();
        Assert.Equal("a.disable b.disable", Taken());
        Assert.True(child.ActiveSelf);
        Assert.False(child.IsActive);

        tree.ActiveSelf = true;
        tree.Destroy();
        Assert.True(tree.Exists());
        _game.Step();
        Assert.Equal("a.enable b.enable a.update b.update a.disable b.disable a.destroy b.destroy", Taken());
        Assert.False(child.Exists());
    }

    [Fact]
    public void A_component_may_deactivate_its_node_when_created()
    {
        var node = new Node("shy");
        var spy = new Spy("a", _calls) { Creating = () => node.ActiveSelf = false };
        node.Add(spy);
        node.Add(new Node("child") { new Spy("b", _calls) });
        _game.Scenes.Active.Add(node);
        _game.Step();
        Assert.Equal("a.create", Taken());

        node.ActiveSelf = true;
        Assert.Equal("b.create a.enable b.enable", Taken());
    }

    [Fact]
    public void Children_can_be_saved_from_a_destroyed_parent()
    {
        var child = new Node("child");
        var parent = new Node("parent") { child };
        parent.Transform.Position = new(3, 0, 0);
        _game.Scenes.Active.Add(parent);
        parent.Destroy();
        child.SetParent(null);
        _game.Step();
        Assert.False(parent.Exists());
        Assert.True(child.Exists());
        Assert.Equal(new Vector3(3, 0, 0), child.Transform.Position);
        Assert.Contains(child, _game.Scenes.Active.Roots);
    }
}
