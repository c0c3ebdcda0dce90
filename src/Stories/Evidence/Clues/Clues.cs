using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>The models of all clues. Each is some two metres large, looks to the front, and has a face or a twist of its own.</summary>
static partial class Clues
{
    const int Ink = 0x1B2545;

    static readonly Finish Steel = Paint(0xD5DCE8), Gold = Paint(0xF5AC2A), White = Satin(0xFFFFFF), Dark = Satin(0x1B2545);

    static ReadOnlySpan<int> Sides => [-1, 1];

    /// <summary>Printed paper that may be bent.</summary>
    /// <param name="at">Gives the place of each point, from its share of the width, and of the height from the top.</param>
    static MeshBuilder Sheet(this MeshBuilder mesh, Decal print, Func<float, float, Vector3> at, int across, int down, int back = 0xE8DCC8)
    {
        const float thickness = .02f;
        Cover(isFront: true);
        Cover(isFront: false);
        return mesh;

        void Cover(bool isFront)
        {
            using var soft = mesh.Soft(60);
            for (var x = 0; x < across; x++)
                for (var y = 0; y < down; y++)
                {
                    float left = x / (float)across, right = (x + 1) / (float)across, top = y / (float)down, bottom = (y + 1) / (float)down;
                    var side = new Side(at(left, bottom), at(right, bottom), at(right, top), at(left, top));
                    var behind = -thickness * side.Normal;
                    if (isFront)
                        mesh.Picture(side, print.At(left, top), print.At(right, bottom), 0xFFFFFF);
                    else
                        mesh.Quad(side.BottomRight + behind, side.BottomLeft + behind, side.TopLeft + behind, side.TopRight + behind, back);
                }
        }
    }

    /// <summary>June's hat, or one of its copies.</summary>
    static void Hat(this MeshBuilder mesh, int color) =>
        Art.Hat.Cowboy(new(mesh, new HeadShape(1, .1f), new TorsoShape(1, 1), true), Cast.June with { HatColor = color });

    static Vector3[] Circle(float x, float y, float z, float across, float up, int steps = 40) =>
        [.. Enumerable.Range(0, steps + 1).Select(i => new Vector3(x + MathF.Cos(i * MathF.Tau / steps) * across, y + MathF.Sin(i * MathF.Tau / steps) * up, z))];
}
