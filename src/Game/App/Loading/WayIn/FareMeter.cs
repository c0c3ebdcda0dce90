namespace Game;

/// <summary>The taxi meter on the way to an event. It shows how far loading has come, and a fare.</summary>
public sealed class FareMeter(Label percent, IReadOnlyList<Node> lamps) : LoadingProgress
{
    protected override void Show()
    {
        percent.Text = $"{T * 100:0}%";
        foreach (var (i, lamp) in lamps.Index())
            lamp.ActiveSelf = T * lamps.Count > i;
    }
}

partial class Kit
{
    /// <param name="key">The key of the place. With "_fare", it names what is measured, and with "_due", how much that is.</param>
    public FareMeter FareMeter(MeterLook look, string key)
    {
        const float width = 1040, height = 330, left = 62, lamp = 34, step = 52.4f;
        const int count = 18;
        TextStyle Led(float size, uint color, TextAlign align = TextAlign.Left) => Letters.Value(size, color) with { Align = align };
        Node[] lamps = [.. Enumerable.Range(0, count).Select(i => Icon(Surfaces.MeterLamp(look.Light), 44).Sized(lamp, 44).At(Corner.TopLeft, left - 5 + i * step, -192).Node)];
        var percent = Value("", Led(124, Inking.Shaded(look.Light.Top, 1.06f), TextAlign.Right)).Sized(380, 140).At(Corner.TopRight, -left, -32);
        return Make("meter", new FareMeter(percent, lamps), width, height).With(Surface(Surfaces.Meter(look)).Fill(),
            Text($"{key}_fare", Led(44, look.Label)).Sized(540, 56).At(Corner.TopLeft, left, -44), Text($"{key}_due", Led(72, look.Light.Bottom)).Sized(540, 90).At(Corner.TopLeft, left, -94),
            percent).With(lamps);
    }
}
