using System.Numerics;
using Engine;

namespace Game;

/// <summary>The way to the level of an event and back, in the event's colours.</summary>
sealed class LevelEventLoadingFader(LevelEventLoadingFaderConfig look, bool isReturning) : SceneFader
{
    const uint Outline = 0x2A1650;

    /// <summary>Between two marks of the pattern, and the seconds in which one drifts to the place of the next.</summary>
    const float Gap = 360, DriftTime = 5;

    CarLoadingBar _bar;
    Node _pattern;

    public override void OnProgressUpdated(float progress) => _bar.OnProgressUpdated(progress);
    public override Task AnimateLeftParts(CancellationToken token) => _bar.AnimateLeftParts(token);

    protected override IEnumerable<Node> Build(Kit kit)
    {
        yield return kit.Sunburst(look.Ground);
        yield return _pattern = Node.Ui("pattern").At(Corner.Center, 0, 0);
        for (var row = -5; row <= 5; row++)
            for (var column = -4; column <= 4; column++)
            {
                var mark = kit.Icon(look.Pattern, 120);
                mark.Alpha = .18f;
                _pattern.Add(mark.At(Corner.Center, (column + row % 2 * .5f) * Gap, row * Gap));
            }
        yield return kit.Text(isReturning ? "return_from_event" : "heading_to_event", Letters.Title(88, Outline)).Sized(1200, 120).At(Corner.Top, 0, -172);
        yield return kit.Ribbon(look.NameKey, look.Border, Outline, 800, 116).At(Corner.Top, 0, -330);
        yield return look.Content(kit).At(Corner.Center, 0, 30);
        yield return _bar = kit.CarLoadingBar(look.Border).At(Corner.Bottom, 0, 250);
    }

    protected override void OnUpdate() => _pattern.Require<Rect>().AnchoredPosition = new Vector2((float)(Clock.UnscaledTime / DriftTime % 1) * Gap, 0);
}
