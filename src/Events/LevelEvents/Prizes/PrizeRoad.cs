using static Art.Inking;

namespace Events;

/// <summary>
/// The pass as a road to its last step. The rewards for everybody lie on its left, the bought ones on its right, and the player's car stands where he
/// has come.
/// </summary>
static class PrizeRoad
{
    const float Width = 1230, Height = 206, CellWidth = 480, Lane = 250;

    static readonly Sprite Asphalt = new("prize road", new(Lane, Height, canvas =>
    {
        canvas.Fill(Shape.Box(0, -2, Lane, Height + 4), 0x626675);
        foreach (var x in new[] { 10f, Lane - 18 })
            canvas.Fill(Shape.Box(x, -2, 8, Height + 4), 0xF4F0E2);
        for (var y = 0; y < 2; y++)
            canvas.Fill(Shape.Box(Lane / 2 - 6, 24 + y * Height / 2, 12, 56, 4), 0xFFD24A);
    }) { Bleed = new(0, 2, 0, 2) });

    static readonly Sprite Bar = new("barrier", new(470, 120, canvas =>
    {
        foreach (var x in new[] { 60f, 380 })
            canvas.Part(Shape.Box(x, 20, 30, 100, 6), 0xE8EEFA, 0xA9BAD8, outline: 6);
        using var plank = Shape.Box(8, 8, 454, 62, 14);
        canvas.Outline(plank, 7);
        canvas.Fill(plank, 0xFFFFFF, 0xDCE6F8);
        canvas.Save();
        canvas.ClipPath(plank, SkiaSharp.SKClipOperation.Intersect, true);
        for (var x = -40; x < 470; x += 92)
            canvas.Fill(Shape.Path($"M{x} 76 L{x + 44} 4 L{x + 90} 4 L{x + 46} 76 Z"), 0xFF7A2E);
        canvas.Restore();
        foreach (var x in new[] { 75f, 395 })
            canvas.Part(Shape.Circle(x, 8, 20), 0xFFF3A0, 0xFFC21E, outline: 6);
    }) { Bleed = new(10, 20, 10, 10) });

    /// <summary>The beginning of the road. Before the event opens, a barrier is shut, and a customer waits there.</summary>
    public static Node Start(Kit kit, Sprite visitor, bool isShut)
    {
        var start = Node.Ui("start").Sized(Width, isShut ? 300 : Height).With(kit.Surface(Asphalt).Sized(Lane, isShut ? 300 : Height).At(Corner.Center), kit.Icon(visitor, 240).At(Corner.Top, 0, -4));
        return !isShut ? start : start.With(kit.Icon(Bar).Sized(470, 120).At(Corner.Bottom, 0, 14),
            kit.Text("prizes_waits", Letters.Outlined(50) with { Wrap = true }).Sized(380, 150).At(Corner.TopLeft, 50, -40));
    }

    public static Node Heads(Kit kit, PassLook look) => Node.Ui("heads").Sized(Width, 96).With(
        Head(kit, look.Free, PrizeCell.Free, 0x123C8A).At(Corner.Left), Head(kit, look.Paid, PrizeCell.Paid, 0x8A3E04).At(Corner.Right));

    /// <param name="racer">The player's car at the step that he has reached. Null at all other steps, which show their number there.</param>
    public static Node Stop(Kit kit, int number, Sprite? racer, params ReadOnlySpan<PrizeCell> cells)
    {
        var stop = Node.Ui($"step {number}").Sized(Width, Height).With(kit.Surface(Asphalt).Sized(Lane, Height).At(Corner.Center),
            racer is null ? kit.RouteShield($"{number + 1}", 128).At(Corner.Center) : kit.Icon(racer, 236).At(Corner.Center, 0, 6).Node);
        foreach (var (row, cell) in cells.ToArray().Index())
            stop.With(cell.At(row == 0 ? Corner.Left : Corner.Right));
        return stop;
    }

    public static PrizeCell Cell(Kit kit, int row) => PrizeCell.Make(kit, row, CellWidth, Height - 22, saysClaim: true);

    static Node Head(Kit kit, string name, Tones tones, uint dark) =>
        kit.Surface(Surfaces.Block(tones, 26)).Sized(CellWidth, 92).With(kit.Text(name, Letters.Outlined(52, dark)).Fill(new(20, 6))).Node;
}
