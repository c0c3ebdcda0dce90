namespace Engine.Tests;

public sealed class RoutineTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Node _parent = new("parent"), _node = new("host");
    readonly Host _host = new();
    readonly List<string> _calls = [];

    sealed class Host : Component;

    public RoutineTests()
    {
        _node.Add(_host);
        _parent.Add(_node);
        _game.Scenes.Active.Add(_parent);
    }

    public void Dispose() => _game.Dispose();

    IEnumerator<Until> Steps()
    {
        try
        {
            _calls.Add("begin");
            yield return Until.Seconds(0);
            _calls.Add("frame");
            yield return Until.Seconds(1);
            _calls.Add("second");
        }
        finally
        {
            _calls.Add("closed");
        }
    }

    [Fact]
    public void Steps_run_in_their_moments()
    {
        var routine = _host.StartRoutine(Steps());
        Assert.Equal(["begin"], _calls);
        _game.Step();
        Assert.Equal(["begin", "frame"], _calls);
        _game.Clock.Scale = 0;
        _game.Step(5);
        Assert.Equal(2, _calls.Count);
        _game.Clock.Scale = 1;
        _game.Play(1);
        Assert.Equal(["second", "closed"], _calls[2..]);
        Assert.False(routine.IsRunning);
    }

    [Fact]
    public void Deactivating_a_parent_ends_routines_for_good_and_disabling_the_component_does_not()
    {
        _host.StartRoutine(Steps());
        _host.Enabled = false;
        _game.Step();
        Assert.Contains("frame", _calls);
        _parent.ActiveSelf = false;
        _parent.ActiveSelf = true;
        _game.Play(3);
        Assert.Equal(["begin", "frame", "closed"], _calls);
    }

    [Fact]
    public void A_routine_that_hides_its_node_finishes_its_step()
    {
        _host.StartRoutine(Hiding());
        _game.Play(3);
        Assert.Equal(["hidden", "closed"], _calls);

        IEnumerator<Until> Hiding()
        {
            try
            {
                yield return Until.Seconds(0);
                _node.ActiveSelf = false;
                _calls.Add("hidden");
                yield return Until.Seconds(0);
                _calls.Add("never");
            }
            finally
            {
                _calls.Add("closed");
            }
        }
    }
}
