/*
 * Builds a ferris wheel that turns, from a fixed stand and moving parts. Model draws the legs and
 * the base, and its Life adds the rim and twelve gondolas, placed at the hub. The rim rotates as a
 * whole, while each gondola only changes its position, so it stays upright.
 */
using System.Numerics;
using static Engine.Finish;
using static Game.NeonStripSights;

namespace Game;

/// <summary>The only wheel in town on which everybody gets back to where he began.</summary>
static class FerrisWheel
{
    const float Hub = 7.6f, Radius = 6.3f, Speed = 9;
    const int Cabins = 12;

    static readonly Prop Rim = new("rim", mesh =>
    {
        for (var i = 0; i < Cabins * 2; i++)
        {
            mesh.Tube([OnRim(i * 15), OnRim(i * 15 + 15)], .27f, Neon(i % 4 < 2 ? Pink : Cyan), sides: 4).Tube([OnRim(i * 15) / 2, OnRim(i * 15 + 15) / 2], .1f, Neon(Violet), sides: 3);
            if (i % 2 == 0)
                mesh.Tube([default, OnRim(i * 15)], .1f, Neon(0xFFD84A), sides: 3);
        }
        mesh.Ball(new(0, 0, .8f), new(.8f, .8f, .3f), Neon(0xFFF27A), 0);
    });

    /// <summary>
    /// The boxes lie below the origin, because the origin is the point on the rim from which the
    /// gondola hangs.
    /// </summary>
    static readonly Prop[] Gondolas = [.. Land.Colors(0xE8392F, 0xFFC62E, 0x2E8BFF, 0x21B08A).Select(paint => new Prop("gondola", mesh => mesh
        .Box(new(0, -1.25f, .6f), new(1.1f, .85f, .9f), Neon(paint), 0).Box(new(0, -.3f, .6f), new(1.25f, .2f, 1.05f), Sign(0xFFFFFF), 0)))];

    public static readonly Prop Model = new("ferris wheel", mesh =>
    {
        foreach (var z in new[] { -1f, 1f })
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * 3.4f, 0, z * 1.9f), new(0, Hub, z * 1.2f)], .2f, 0xE6EAF0, sides: 6);
        mesh.Slab(-4.2f, 4.2f, -2.4f, 2.4f, 0, .35f, .5f, 0x5A4A80, side: Neon(Pink));
    })
    {
        // Rim and gondolas must share Speed, or the cabins would drift away from their spokes,
        // which are 30 degrees apart like them.
        Life = () =>
        [
            Rim.Moving().At(0, Hub).Turning(Vector3.UnitZ, Speed),
            .. Enumerable.Range(0, Cabins).Select(i => Gondolas[i % 4].Moving().At(0, Hub).Doing(time => new(OnRim(i * 30 + time * Speed), Quaternion.Identity))),
        ],
    };

    /// <summary>
    /// CosPi and SinPi count in half turns, hence the division by 180: 90 degrees gives (0, 6.3,
    /// 0).
    /// </summary>
    static Vector3 OnRim(float degrees) => new Vector3(float.CosPi(degrees / 180), float.SinPi(degrees / 180), 0) * Radius;
}
