namespace Events;

/// <summary>The boards in the mine and above it.</summary>
static class MineSigns
{
    public static readonly Sign Name = SignPainter.Paint(4.7f, 1.16f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 470, 116), 0xB9773F, 0x8A4E26);
        foreach (var y in new[] { 37, 76 })
            canvas.Fill(Shape.Box(0, y, 470, 4), 0x5E3218);
        canvas.Embossed("GOLD RUSH", 235, 84, 76, 0xFFE25A, 0x4A2412, 7);
    }, fillsScreen: true);

    /// <summary>The boards beside the fossils, in the order of the mines.</summary>
    public static readonly IReadOnlyList<Sign> Last = [Plaque("HE FOUND IT FIRST"), Plaque("HE SWAM HERE"), Plaque("HE DUG TOO DEEP")];

    static Sign Plaque(string text) => SignPainter.Paint(2.3f, .5f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 230, 50), 0xFFE9A8, 0xF2B84A);
        canvas.Text(text, 115, 35, 24, 0x5A2E10);
    }, fillsScreen: true);
}
