namespace Engine.Tests;

public sealed class CurtainTests : IDisposable
{
    readonly Stage _stage = new();
    readonly Atlas _atlas = new();
    readonly Curtain _curtain = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_window_is_seen_with_all_its_pictures_and_the_old_interface_until_then()
    {
        using var painted = new ManualResetEventSlim();
        _stage.Add(new Image(), 0, 0, 50, 50);
        Assert.Equal(1, SeeFrame());

        _stage.Add(new Image(new("backdrop", new Drawing(1000, 1000, _ => painted.Wait()))), 0, 0, 1000, 1000);
        _stage.Game.Ui.TellOpening();
        Assert.Equal(1, SeeFrame());
        Assert.Equal(1, SeeFrame());

        painted.Set();
        _atlas.FinishBeside();
        Assert.Equal(2, SeeFrame());
    }

    [Fact]
    public void Its_models_are_drawn_one_by_one_after_the_frame_that_made_it()
    {
        _stage.Add(new Image(), 0, 0, 50, 50);
        Assert.Equal(1, SeeFrame(models: 2, drawn: 2));

        _stage.Add(new Image(), 0, 0, 50, 50);
        _stage.Game.Ui.TellOpening();
        Assert.Equal(1, SeeFrame(models: 2, drawn: 0));
        Assert.Equal(1, SeeFrame(models: 2, drawn: 1));
        Assert.Equal(2, SeeFrame(models: 1, drawn: 1));
    }

    [Fact]
    public void Taps_do_nothing_in_a_window_that_isnt_seen_yet()
    {
        using var painted = new ManualResetEventSlim();
        var (button, clicks) = (new Button(), 0);
        button.Clicked += () => clicks++;
        var window = _stage.Add(new Image(new("backdrop", new Drawing(1000, 1000, _ => painted.Wait()))), 0, 0, 1000, 1000);
        window.Node.Add(button);
        _stage.Game.Ui.TellOpening();
        for (var tap = 0; tap < 3; tap++)
        {
            SeeFrame();
            _stage.Tap(button);
        }
        Assert.Equal(0, clicks);

        painted.Set();
        _atlas.FinishBeside();
        SeeFrame();
        _stage.Game.Play(.5);
        _stage.Tap(button);
        Assert.Equal(1, clicks);
    }

    /// <summary>Answers how many pictures the interface shows.</summary>
    /// <param name="models">How many were never drawn before,</param>
    /// <param name="drawn">and how many of them have to be drawn now.</param>
    int SeeFrame(int models = 0, int drawn = 0)
    {
        var count = 0;
        _curtain.Look(_stage.Game.Ui.Openings, _stage.Game.Clock.UnscaledTime);
        Assert.Equal(drawn, Enumerable.Range(0, models).Count(_ => _curtain.Admits()));
        _stage.Game.Ui.Paint(_atlas, batch => count += batch.Count, _curtain);
        return count;
    }
}
