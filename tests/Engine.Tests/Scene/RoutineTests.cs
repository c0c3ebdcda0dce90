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
            yield return Until.NextFrame;
            _calls.Add("frame");
            yield return Until.Done(Inner());
            yield return Until.Seconds(1);
            _calls.Add("second");
            yield return Until.EndOfFrame;
            _calls.Add("end");
        }
        finally
        {
            _calls.Add("closed");
        }
    }

    IEnumerator<Until> Inner()
    {
        _calls.Add("inner");
        yield return Until.NextFrame;
    }

    [Fact]
    public void Steps_run_in_their_moments()
    {
        var routine = _host.StartRoutine(Steps());
        Assert.Equal(["begin"], _calls);
        _game.Step();
        Assert.Equal(["begin", "frame", "inner"], _calls);
        _game.Step();
        _game.Clock.Scale = 0;
        _game.Step(5);
        Assert.Equal(3, _calls.Count);
        _game.Clock.Scale = 1;
        _game.Play(1);
        Assert.Equal(["second", "end", "closed"], _calls[3..]);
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
        Assert.Equal(["begin", "frame", "inner", "closed"], _calls);
    }

    [Fact]
    public void A_routine_that_stops_all_finishes_its_step()
    {
        _host.StartRoutine(Stopping());
        _host.StartRoutine(Steps());
        _game.Play(3);
        Assert.Equal(["begin", "closed", "stopped"], _calls.Order());

        IEnumerator<Until> Stopping()
        {
            yield return Until.NextFrame;
            _host.StopRoutines();
            _calls.Add("stopped");
            yield return Until.NextFrame;
            _calls.Add("never");
        }
    }
}
