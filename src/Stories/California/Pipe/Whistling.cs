using System.Numerics;

namespace Stories;

/// <summary>The whistling pipe. The man on the phone has the same tune.</summary>
static class Whistling
{
    /// <summary>Four notes that come out of the ground, until the result is disposed.</summary>
    public static IDisposable Whistle(this Stage stage, Vector3 place)
    {
        var notes = new Sequence().Link(stage.Node).Forever().Call(() =>
        {
            stage.Sounds.Play(Effects.NobodyCalls, place);
            Fx.Play(stage.Node, Fx.Pop(Icon.Music, 1.1f), place);
        }).Interval(3.2f);
        return R3.Disposable.Create(() => notes.Kill());
    }
}
