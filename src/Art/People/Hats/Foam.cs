using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>
/// The head of a Friend of the Road in close-up: two eyes for the road, one for the mirror, a smile for everything. Measures are those of a
/// <see cref="Sculptor"/>.
/// </summary>
static class Foam
{
    public static readonly Finish Yellow = 0xFFC01E;

    /// <summary>Where the eyes are, and how large. The last one looks into the mirror.</summary>
    public static readonly (float X, float Y, float Radius)[] Eyes = [(-.28f, .17f, .215f), (.28f, .17f, .215f), (0, .56f, .15f)];

    static readonly Finish Shadow = 0xF0A40E, Throat = 0x8A1A34, Tongue = 0xFF7A86, Cheek = 0xFF8E3C, Chrome = Finish.Satin(0xE4EAF2);

    const float Middle = .1f, Half = .76f, Wide = .82f;

    /// <summary>A point of the foam, seen from the front.</summary>
    public static Vector3 Front(float x, float y, float lift = 0)
    {
        var radius = Radius(y);
        return new(x, y, Sqrt(Max(0, radius * radius - x * x)) * .94f + lift);
    }

    public static void Shape(Sculptor on, PersonLook look)
    {
        const int levels = 22;
        var rings = new Vector3[levels][];
        for (var i = 0; i < levels; i++)
        {
            var y = Middle - Half * Cos(float.Lerp(.52f, PI - .04f, i / (levels - 1f)));
            rings[i] = Ring.Circle(y, Radius(y), 44, .94f);
        }
        on.Mesh.Loft(rings, [look.HatColor], Caps.Both, look.HatColor, 80);
        on.Loop(look.HatColor.Shade(.86f), .085f, 40, angle => new(Cos(angle) * .47f, -.585f, Sin(angle) * .44f), 12);
        Smile(on);
        foreach (var side in Physique.Sides)
            on.Mesh.Ball(Front(side * .5f, -.035f, -.035f), new(.1f, .07f, .05f), Cheek, 3);
        // The frame of the mirror.
        var (x, up, radius) = Eyes[2];
        var middle = Front(x, up, -.03f);
        on.Loop(Chrome, .034f, 32, angle => middle + new Vector3(Cos(angle) * radius * 1.12f, Sin(angle) * radius * 1.08f, .045f - Sin(angle) * .075f), 10);
    }

    /// <summary>A foam head without anybody in it. It looks to -Z, as people do.</summary>
    public static Node Loose()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(turn: 180, scale: Physique.HeadHeight))
            Shape(new(mesh, new HeadShape(1, .1f), new TorsoShape(1, 1), true), new("foam head") { HatColor = Yellow });
        return new("foam head") { new MeshRenderer { Mesh = mesh.Build("foam head"), Moves = true }, new Node(FoamEyes.Name) { new FoamEyes() }.At(0, Physique.HeadHeight * -.49f) };
    }

    /// <summary>A smile that never ends.</summary>
    static void Smile(Sculptor on)
    {
        const int across = 26, down = 7;
        Patch(Throat, .43f, .012f, u => -.14f - .05f * Bow(u), u => -.14f - .3f * Bow(u));
        Patch(Tongue, .24f, .02f, u => -.345f + .05f * Bow(u), u => -.345f - .085f * Bow(u));
        Patch(0xFFFFFF, .36f, .022f, u => -.163f - .035f * Bow(u), u => -.163f - .095f * Bow(u));
        foreach (var side in Physique.Sides)
            on.Strand(Shadow, [Front(side * .4f, -.16f, .01f), Front(side * .45f, -.125f, .01f), Front(side * .475f, -.075f, .005f)], [.022f, .03f, .016f]);

        void Patch(Finish color, float half, float lift, Func<float, float> top, Func<float, float> bottom)
        {
            using (on.Mesh.Soft(80))
                for (var i = 0; i < across; i++)
                    for (var j = 0; j < down; j++)
                        on.Mesh.Quad(At(i, j), At(i + 1, j), At(i + 1, j + 1), At(i, j + 1), color);

            Vector3 At(int i, int j)
            {
                var u = i * 2f / across - 1;
                return Front(u * half, float.Lerp(bottom(u), top(u), j / (float)down) + .06f * u * u * half / .43f, lift);
            }
        }

        static float Bow(float u) => Pow(Max(0, 1 - u * u), .62f);
    }

    static float Radius(float y)
    {
        var t = Min(1, Abs(y - Middle) / Half);
        // Wider below than above, as what is squeezed onto shoulders.
        return Wide * Pow(1 - Pow(t, 2.5f), 1 / 2.1f) * (1 - .07f * (y - Middle) / Half);
    }
}
