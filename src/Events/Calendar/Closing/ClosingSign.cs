namespace Events;

/// <summary>The "closed" sign that hangs in the door of every event that is over.</summary>
static class ClosingSign
{
    const float Width = 1010, Height = 560;

    static readonly Sprite Board = new("closing sign", new Drawing(Width, Height, canvas =>
    {
        canvas.Tube(Shape.Path("M505 -20 L190 232"), 9, 0xE8C88A, 6);
        canvas.Tube(Shape.Path("M505 -20 L820 232"), 9, 0xE8C88A, 6);
        using var whole = Shape.Box(20, 220, Width - 40, 320, 54);
        using var inner = Shape.Box(44, 244, Width - 88, 272, 36);
        canvas.Shadow(whole, 16, 16, .6f);
        canvas.Outline(whole, 9);
        canvas.Fill(whole, 0xFF6A5C, 0xC42434, bevel: 7);
        canvas.Fill(inner, 0xFFFBEE, 0xF6E2B8);
        foreach (var x in new[] { 190f, 820 })
        {
            canvas.Outline(Shape.Circle(x, 238, 13), 6);
            canvas.Fill(Shape.Circle(x, 238, 13), 0xFFE08A, 0xC98A2A);
        }
    }) { Detail = 1.3f, Bleed = new(20, 30, 20, 40) });

    /// <param name="title">The name of what is closed.</param>
    public static Node Make(Kit kit, string title)
    {
        var sign = kit.Surface(Board).Sized(Width, Height).With(
            kit.Text("closing_closed", Letters.Title(150, 0x8A1420)).Sized(Width - 170, 170).At(Corner.Top, 0, -246),
            kit.Text(title, Letters.Value(62, 0x8A1420)).Sized(Width - 130, 80).At(Corner.Bottom, 0, 50));
        sign.Node.Rect.Pivot = Corner.Top;
        sign.Node.Add(new Swaying());
        return sign.Node;
    }

    /// <summary>Lets the sign swing out, as if somebody had just turned it around.</summary>
    sealed class Swaying : Component
    {
        double _begun;

        protected override void OnEnable() => _begun = Clock.UnscaledTime;

        protected override void OnUpdate()
        {
            var time = (float)(Clock.UnscaledTime - _begun);
            Transform.LocalRotation = Rotations.Euler(0, 0, -1.6f + (1.2f + 9 * MathF.Exp(-time * 1.3f)) * MathF.Sin(time * 2.6f));
        }
    }
}
