/*
 * Hands Telephone two colours and a painter for a canvas of 280 x 500, which draws a pair of
 * footprints, a step count and a progress bar.
 */
namespace Stories;

partial class Clues
{
    /// <summary>Eleven miles of steps, on Lily's phone.</summary>
    public static readonly Trinket Number = Telephone("number", 0xFF7AB0, 0xE0488C, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 280, 500), 0x1E9C94, 0x14506A);
        foreach (var (x, y, turn) in new[] { (96f, 150f, -14f), (176, 106, 12) })
            canvas.Turned(turn, x, y, () =>
            {
                canvas.Fill(Shape.Oval(x, y, 27, 37), 0xFFFFFF);
                canvas.Fill(Shape.Oval(x, y + 56, 19, 16), 0xFFFFFF);
            });
        canvas.Text("23,408", 140, 306, 74, 0xFFE27A);
        canvas.Text("STEPS", 140, 360, 50, 0xFFFFFF);
        canvas.Fill(Shape.Box(30, 396, 220, 22, 11), 0x0E3A4C);
        // As wide as the track beneath it, 220, so the bar reads as full.
        canvas.Fill(Shape.Box(30, 396, 220, 22, 11), 0x9CF05C);
        canvas.Text("AGAIN!", 140, 462, 36, 0xFFFFFF);
    });
}
