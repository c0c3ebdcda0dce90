using System.Numerics;

namespace Events.Tests;

public sealed class EveningTests : IDisposable
{
    readonly UiStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_crocodile_rises_by_itself_scares_the_fireflies_nearby_and_is_down_again_when_shown_anew()
    {
        var kit = new Kit();
        var fireflies = kit.Fireflies(new(0, 300), new(0, 900));
        var crocodile = Evening.Crocodile(fireflies);
        var swamp = Node.Ui("swamp").With(crocodile, fireflies);
        _stage.Ui.Overlay.Add(swamp);
        var (body, near, far) = (swamp.Find("Crocodile")!.Rect, fireflies.Node.Children[0].Rect, fireflies.Node.Children[1].Rect);

        for (var second = 0; second < 82 && body.AnchoredPosition.Y < 40; second++)
            _stage.Game.Play(1);
        _stage.Game.Play(1);
        Assert.InRange(body.AnchoredPosition.Y, 60, 110);
        Assert.InRange(near.AnchoredPosition.Length(), 300, 505);
        Assert.InRange(far.AnchoredPosition.Y, 850, 950);

        swamp.ActiveSelf = false;
        Assert.Equal((Vector2.Zero, new Vector2(0, 300)), (body.AnchoredPosition, near.AnchoredPosition));
        swamp.ActiveSelf = true;
        _stage.Game.Play(15);
        Assert.Equal(0, body.AnchoredPosition.Y);
        Assert.InRange(near.AnchoredPosition.Y, 250, 350);
    }
}
