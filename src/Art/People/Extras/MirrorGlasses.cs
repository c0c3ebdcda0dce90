/*
 * Draws a drop-shaped mirror lens for each eye, with gold rims, temples and a double bridge. In
 * fine detail a lens is a grid of coloured quads with a road and two gleams laid over it;
 * otherwise it is a single flattened ball. Grid and rim both take their outline from Edge, so they
 * fit each other.
 */
using System.Numerics;
using static System.MathF;

namespace Art;

partial class Extra
{
    /// <summary>Whoever looks into them sees the road, and what he did on it.</summary>
    public static void MirrorGlasses(Sculptor on, PersonLook look)
    {
        const int rows = 12, columns = 8;
        // One colour for each row, from the bottom up; with fewer colours than rows, seen[row]
        // would throw.
        Finish[] seen = [0xC97A4A, 0xD98E58, 0xE6A468, 0xF4C890, 0xFFF0D0, 0xC8F0FF, 0x92DCFF, 0x62C4FF, 0x3CA4F4, 0x2886E4, 0x1C6AD0, 0x1656B8];
        foreach (var side in Physique.Sides)
        {
            if (on.IsFine)
            {
                for (var row = 0; row < rows; row++)
                    for (var i = 0; i < columns; i++)
                        on.Mesh.Quad(Lens(i, row), Lens(i + 1, row), Lens(i + 1, row + 1), Lens(i, row + 1), Finish.Satin(seen[row]));
                Quad(0x4A5068, (-.11f, -.125f), (.09f, -.13f), (.012f, -.008f), (-.008f, -.008f), .06f);
                Quad(0xFFD23A, (-.018f, -.135f), (.004f, -.135f), (.003f, -.012f), (-.001f, -.012f), .063f);
                Quad(0xFFFFFF, (-.115f, .02f), (-.085f, .02f), (-.02f, .115f), (-.05f, .115f), .064f);
                Quad(0xFFFFFF, (-.07f, .02f), (-.055f, .02f), (.01f, .115f), (-.005f, .115f), .064f);
            }
            else
                on.Ball(Finish.Satin(0x62C4FF), on.Head.Face(side * .195f, -.02f, .05f), new Vector3(.17f, .15f, .06f));
            // The sine walks up and down the outline, and the sign of the cosine chooses which of
            // its two sides to follow.
            on.Loop(Gold, .019f, 30, angle => Edge(Sin(angle), Cos(angle) >= 0 ? 1 : -1));
            on.Strand(Gold, [new(side * .35f, .06f, .45f), new(side * .5f, .04f, .3f), new(side * (on.Head.Side + .03f), .02f, .02f)], [.018f, .018f, .018f], sides: 6);

            Vector3 Lens(int column, int row) => Vector3.Lerp(Edge(-1 + 2f * row / rows, -1), Edge(-1 + 2f * row / rows, 1), column / (float)columns) + Bulge(column);
            Vector3 Bulge(int column) => new(0, 0, .016f * Sin(column * PI / columns));

            // The outline of a drop, a little wider above.
            Vector3 Edge(float up, int to)
            {
                // Half the width at a height: .172 at up = 0 and 0 at either end, where the two
                // sides meet. The last factor widens the top, 1.035 at .5 against .965 at -.5. Max
                // keeps a negative base from Pow, which would give NaN.
                var half = .172f * Pow(Max(0, 1 - Pow(Abs(up), 2.5f)), 1 / 2.5f) * (1 + .07f * up);
                return on.Head.Face(side * (.2f - up * -.008f) + to * half, -.012f + up * .142f, .055f);
            }

            void Quad(Finish color, (float X, float Y) a, (float X, float Y) b, (float X, float Y) c, (float X, float Y) d, float lift) =>
                on.Mesh.Quad(Spot(a, lift), Spot(b, lift), Spot(c, lift), Spot(d, lift), color);
            // The lens bulges to about .055 + .016 = .071, and the lowest overlay lies at about
            // .06 + .014 = .074, in front of it.
            Vector3 Spot((float X, float Y) at, float lift) => on.Head.Face(side * .2f + at.X, -.025f + at.Y, lift) + new Vector3(0, 0, .014f);
        }
        foreach (var y in new[] { .0f, .07f })
            on.Strand(Gold, [new(-.055f, y, .53f), new(0, y + .012f, .54f), new(.055f, y, .53f)], [.015f, .015f, .015f], sides: 6);
    }
}
