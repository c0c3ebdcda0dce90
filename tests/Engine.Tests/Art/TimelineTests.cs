namespace Engine.Tests;

public sealed class TimelineTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_scene_holds_or_repeats_until_it_may_end()
    {
        var kicks = 0;
        var timeline = new Timeline(() => new Sequence().Interval(.5).Call(() => kicks++).Interval(.5)) { AtEnd = TimelineEnd.Repeat };
        _game.Scenes.Active.Add(new("stage") { timeline });

        timeline.Play();
        _game.Play(2.7);
        Assert.Equal((3, true), (kicks, timeline.IsPlaying));
        timeline.AtEnd = TimelineEnd.Hold;
        _game.Play(2);
        Assert.Equal((3, true), (kicks, timeline.IsPlaying));
        timeline.AtEnd = TimelineEnd.Stop;
        _game.Step();
        Assert.False(timeline.IsPlaying);
    }
}
