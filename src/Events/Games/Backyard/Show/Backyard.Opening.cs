namespace Events;

// How a run begins: Vivian's roses still stand in the bed.
partial class Backyard
{
    /// <summary>The player looks over the hedge, and the owners come out of their house.</summary>
    public Task MeetAsync(CancellationToken token = default)
    {
        _roses.Plant();
        return _acts.Play(async token =>
        {
            _chest.Node.ActiveSelf = _wanted.Node.ActiveSelf = false;
            await Task.WhenAll(LookOver(token), Come(_victor, -.6f, -8.2f), Come(_vivian, .6f, -8.8f));

            Task Come(Neighbour owner, float side, float from) => owner.Come((new(side, 0, from), 1.1f), new(side, 0, -4.9f), token);
        }, () =>
        {
            _sight.Arrived = 1;
            _victor.Stay();
            _vivian.Stay();
        }, token);
    }

    /// <summary>Victor wants to be the first: he digs out the roses, and finds grass. Then the chest comes.</summary>
    public Task BreakGroundAsync(CancellationToken token = default) => _acts.Play(async token =>
    {
        _chest.Node.ActiveSelf = _wanted.Node.ActiveSelf = false;
        _victor.Act("Dig", Mood.Worried, 2.2f);
        await Wait.UnscaledSeconds(.5, token);
        _vivian.Act("FistShake", Mood.Angry, 2);
        var uprooting = _roses.Uproot(_victor.Place, token);
        for (var spadeful = 0; spadeful < 3; spadeful++)
        {
            Sound(AudioEvent.CellDestruction);
            await Wait.UnscaledSeconds(.4, token);
        }
        if (HasChest)
            await LandChest(token);
        await uprooting;
    }, () =>
    {
        _roses.Clear();
        Settle();
    }, token);
}
