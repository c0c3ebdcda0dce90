namespace Features;

/// <summary>What else is to be seen in a wide window: Ziggy, his notes and a drawer. Some of it is for sale.</summary>
static partial class VaultParts
{
    /// <summary>The painted outlines of tools that should hang on the wall.</summary>
    static readonly Sprite MissingTools = new("missing tools", new Drawing(270, 230, canvas =>
    {
        foreach (var (tool, turn, x) in new[]
        {
            ("M22 8 V34 L38 44 L54 34 V8 C78 20 78 54 56 68 V146 C78 160 78 194 54 206 V180 L38 170 L22 180 V206 C-2 194 -2 160 20 146 V68 C-2 54 -2 20 22 8 Z", -12f, 22f),
            ("M0 14 H72 C88 14 94 24 100 38 L84 52 H58 V206 H30 V52 H0 Z", 8, 142),
        })
            canvas.Turned(turn, x + 40, 110, () =>
            {
                canvas.Translate(x, 8);
                canvas.Line(Shape.Path(tool, 5), 5, 0xDCF0F4, 13, 9);
                canvas.Translate(-x, -8);
            });
    }) { Bleed = new(16) });

    /// <summary>Ziggy behind his bench, and his notes at the left, where no card is.</summary>
    public static Node Ziggy(this Kit kit, Portraits pictures)
    {
        var note = kit.Surface(Surfaces.Panel(new(0xFFF4A8, 0xF7D860), 8, 0xC79A2E, 3)).Sized(290, 166).At(Corner.TopLeft, Corner.Center, 404, -318).With(
            kit.Text("vault_borrowed", Letters.Value(48)).Sized(262, 60).At(Corner.Top, 0, -26), kit.Text("sender_Crane", Letters.Value(44, 0xC8303A)).Sized(262, 56).At(Corner.Bottom, 0, 18),
            kit.Icon(Surfaces.Disc(new(0xFF7A6A, 0xD8303A), 26, 3), 26).At(Corner.Top, Corner.Center, 0, -4));
        var photo = kit.Surface(Surfaces.Panel(new(0xFFFFFF, 0xE6ECF6), 8, 0x8A9AB8, 3)).Sized(186, 226).At(Corner.TopLeft, Corner.Center, 640, -402).With(
            kit.Surface(Surfaces.Plate(new(0x7CCBFF, 0x2E86D8), 4)).Fill(new(14, 14, 14, 60)).With(kit.Icon(pictures.Of(Cast.Ziggy), 156).At(Corner.Bottom)),
            kit.Value("$4.99", Letters.Value(42, 0xC8303A)).Sized(170, 50).At(Corner.Bottom, 0, 6));
        note.Transform.LocalRotation = Rotations.Euler(0, 0, 5);
        photo.Transform.LocalRotation = Rotations.Euler(0, 0, -6);
        return Node.Ui("ziggy").Fill().Lies(node => node.Fill(new(0, 0, Kit.PageWidth + Lying.Spare, 0))).With(
            kit.Icon(MissingTools).Sized(270, 230).At(Corner.TopLeft, 76, -190), note, photo,
            kit.Colleague(Cast.Ziggy, "CoolPose", Mood.Cool).Sized(1060, 1000)
                .Lies(ziggy => ziggy.At(Corner.BottomRight, Corner.Bottom, -Math.Min(1210, Lying.Width - Kit.PageWidth - 185), 400)));
    }

    /// <summary>The drawer below the bench.</summary>
    public static Node Drawer(this Kit kit) =>
        kit.Surface(Surfaces.Panel(new(0x9A5434, 0x74361E), 18, 0x3E1A0E, 5)).Sized(442, 178).At(Corner.BottomLeft, 56, 28).With(
            kit.Surface(Surfaces.Panel(new(0xFFF6DE, 0xF2DCA8), 10, 0x3E1A0E, 4)).Sized(330, 70).At(Corner.Top, 0, -24).With(kit.Text("vault_spares", Letters.Value(42)).Fill(new(12, 4))),
            kit.Surface(Surfaces.Panel(new(0xE4EAF6, 0x9AA6C0), 17, 0x3E1A0E, 4)).Sized(118, 34).At(Corner.Bottom, 0, 26)).Node;
}
