using System.Numerics;
using static Engine.Finish;
using static Shared.WareParts;

namespace Shared;

static class TicketWares
{
    static readonly Art.Sign Face = SignPainter.Paint(1.5f, 1.1f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 150, 110), 0xFFC05C, 0xF58A2A);
        canvas.Line(Shape.Path("M0 12 H150 M0 98 H150"), 5, 0xFFE9B8);
        canvas.Line(Shape.Path("M1 4 V110 M149 4 V110"), 6, 0xB8541A, 8, 7);
        canvas.Fill(Shape.Star(75, 58, 36, 17, round: 4), 0xFFFBE0, 0xFFF0A8);
    }, fillsScreen: true);

    /// <summary>Tickets off the roll, the last of them on the counter.</summary>
    public static readonly Trinket Roll = Ware("tickets", mesh =>
    {
        const float radius = 1.15f, ticket = 1.5f;
        using (mesh.At(0, radius, 0, pitch: -90))
        {
            for (var i = 0; i < 7; i++)
                mesh.Lathe(new(0, -.55f, 0), [(radius - i * .13f, 0), (radius - i * .13f, 1.1f + i * .004f)], [Satin(i % 2 == 0 ? 0xFFD08A : 0xE8842A)], 40);
            mesh.Cylinder(new(0, -.5f, 0), .3f, 1.1f, 0x7A3E12, sides: 24, bevel: .02f);
        }
        // Of the strip, four and a bit tickets lie around the roll, and the others lead away from it.
        const float wound = 4.2f;
        const int steps = 10;
        var width = (Face.LowerRight.X - Face.UpperLeft.X) / steps;
        for (var i = 0; i < 6 * steps; i++)
        {
            var (a, b, left) = (At(i), At(i + 1), Face.UpperLeft.X + width * (i % steps));
            mesh.Picture(new(new(a, .55f), new(b, .55f), new(b, -.55f), new(a, -.55f)),
                Face.UpperLeft with { X = left }, Face.LowerRight with { X = left + width }, 0xFFFFFF);
            var (under, nextUnder) = (a - new Vector2(0, .03f), b - new Vector2(0, .03f));
            mesh.Quad(new(under, -.55f), new(nextUnder, -.55f), new(nextUnder, .55f), new(under, .55f), 0xC8641A);
        }

        static Vector2 At(int step)
        {
            var along = (step / (float)steps - wound) * ticket;
            if (along >= 0)
                return new(along, .02f);
            var (sin, cos) = MathF.SinCos(along / radius);
            return new(sin * (radius + .015f), radius - cos * (radius + .015f));
        }
    }, yaw: 24, pitch: 18);
}
