using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Art;

/// <summary>The torch of the Friends of the Road: a basket on a stick, with fire in it. It stands around the fist.</summary>
public static class Torch
{
    static readonly Finish Wood = 0xA86A3C, Basket = 0xD89A54;

    public static void Lit(MeshBuilder mesh)
    {
        Stick(mesh);
        foreach (var (radius, high, lean, shift, color) in new[] { (.21f, .74f, .07f, 0, Neon(0xFF4A12)), (.15f, .5f, .045f, .11f, Neon(0xFF9A1E)), (.09f, .3f, .02f, .19f, Neon(0xFFE98A)) })
            mesh.Loft([.. Enumerable.Range(0, 8).Select(i => i / 7f).Select(t => Ring.Shape(.6f + t * high, 12, _ => radius * Pow(Max(0, Sin(Min(1, t * .86f + .14f) * PI)), .7f) + .004f)
                .Select(point => point + new Vector3(Sin(t * 4) * lean, 0, shift)).ToArray())], [color], Caps.Both, smoothing: 80);
    }

    static void Stick(MeshBuilder mesh) => mesh
        .Tube([new(0, -.34f, 0), new(0, .3f, 0)], .042f, Wood, sides: 8)
        .Lathe(new(0, .24f, 0), [(.05f, 0), (.1f, .12f), (.16f, .28f), (.2f, .42f), (.215f, .42f), (.215f, .47f), (.18f, .47f)],
            [Basket.Shade(.86f), Basket, Basket.Shade(.9f), Basket, Basket.Shade(1.1f)], 14, cap: 0x5A3A28);
}
