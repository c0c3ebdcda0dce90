using Engine;

namespace Game;

/// <summary>The way to the level of an event and back, in the event's colours.</summary>
sealed class LevelEventLoadingFader(LevelEventLoadingFaderConfig look, bool isReturning) : SceneFader
{
    const uint Outline = 0x2A1650;

    CarLoadingBar _bar;

    public override void OnProgressUpdated(float progress) => _bar.OnProgressUpdated(progress);
    public override Task AnimateLeftParts(CancellationToken token) => _bar.AnimateLeftParts(token);

    protected override IEnumerable<Node> Build(Kit kit)
    {
        yield return kit.Sunburst(look.Ground);
        yield return kit.Pattern(look.Pattern).Fill();
        yield return kit.Text(isReturning ? "return_from_event" : "heading_to_event", Letters.Title(88, Outline)).Sized(1200, 120).At(Corner.Top, 0, -172);
        yield return kit.Ribbon(look.NameKey, look.Border, Outline, 800, 116).At(Corner.Top, 0, -330);
        yield return look.Content(kit).At(Corner.Center, 0, 30);
        yield return _bar = kit.CarLoadingBar(look.Border).At(Corner.Bottom, 0, 250);
    }
}
