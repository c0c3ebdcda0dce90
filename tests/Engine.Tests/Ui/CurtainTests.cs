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

    /// <summary>Answers how many pictures the interface shows.</summary>
    /// <param name="models">How many were never drawn before,</param>
    /// <param name="drawn">and how many of them have to be drawn now.</param>
    int SeeFrame(int models = 0, int drawn = 0)
    {
        var count = 0;
        _curtain.Look(_stage.Game.Ui.Openings);
        Assert.Equal(drawn, Enumerable.Range(0, models).Count(_ => _curtain.Admits()));
        _stage.Game.Ui.Paint(_atlas, batch => count += batch.Count, _curtain);
        return count;
    }
}
