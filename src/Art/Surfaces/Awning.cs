namespace Art;

partial class Surfaces
{
    /// <summary>One red and one white flap of the shop's awning, to be repeated side by side.</summary>
    public static Sprite Awning() => Shelf.Get("red", () => new(293, 92, canvas =>
    {
        // The neighbours' outlines reach into this piece.
        var flaps = Enumerable.Range(-1, 4).Select(i => i * 146.5f)
            .Select(x => Shape.Path($"M{x} 0 H{x + 146.5f} V51 C{x + 146.5f} 99 {x} 99 {x} 51 Z")).ToArray();
        foreach (var flap in flaps)
        {
            canvas.Shadow(flap, 7, 7, .24f);
            canvas.Outline(flap, 5.5f);
        }
        for (var i = 0; i < flaps.Length; i++)
            if (i % 2 == 0)
                canvas.Fill(flaps[i], 0xFFFFFF, 0xE6ECF8, bevel: 4.5f);
            else
                canvas.Fill(flaps[i], 0xFF6A5C, 0xE0343E, bevel: 4.5f);
        using var rail = Shape.Box(-10, -4, 313, 9);
        canvas.Fill(rail, Inking.Ink);
    })
    {
        Bleed = new(0, 5, 0, 30),
    });
}
