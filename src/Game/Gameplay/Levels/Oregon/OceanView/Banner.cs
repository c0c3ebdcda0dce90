namespace Game;

/// <summary>A banner over the gas station that says who owns it, or so it thinks.</summary>
static class Banner
{
    const float Width = 6.4f, Height = 2.5f;

    public static readonly Prop Sold = Over("FUTURE SITE OF", "SABRINA PINES", SignColors.Green, 0x0B6A44, mesh =>
    {
        using (mesh.At(2.7f, 4.95f, .5f))
            Timber.Hang(mesh, "SOLD", .9f);
    });

    public static readonly Prop Taken = Over("NOT FOR SALE", "ASK LILY", SignColors.Red, 0xFFC62E, mesh => mesh
        .Bulbs(new(0, 1.5f, .2f), Width + .2f, Height + .2f, 12, 5).Person(Cast.June, Move.Wave, -1.2f, 1.3f)
            .Person(Cast.Lily, Move.Explain, 1.1f, 1.4f, 170));

    static Prop Over(string first, string second, SignColors colors, Finish frame, Action<MeshBuilder> decorate)
    {
        var sign = SignPainter.Paint(Width, Height, canvas =>
        {
            SignPainter.Ground(canvas, Height * 100, colors);
            SignPainter.Text(canvas, first, Width * 50, 66, Width * 84, 70, colors);
            SignPainter.Text(canvas, second, Width * 50, 166, Width * 90, 116, colors);
        });
        return new("banner", mesh =>
        {
            mesh.Totem(sign, 1.5f, frame);
            decorate(mesh);
        });
    }
}
