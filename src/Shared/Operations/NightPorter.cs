using System.Numerics;
using static Engine.Finish;

namespace Shared;

/// <summary>Dale, the cactus on night shift, with a telephone at his ear: the picture of a popup.</summary>
static class NightPorter
{
    static readonly Vector3 Ear = new(.2f, 1.12f, .2f), Socket = new(.42f, .13f, .42f);

    public static ModelView OnThePhone(Kit kit)
    {
        // The receiver shakes while somebody talks on the other end.
        var receiver = Stages.Model(TradeTools.Telephone).Placed(Ear.X, Ear.Y, Ear.Z, .42f)
            .Doing(time => new(default, Rotations.Euler(0, 0, time % 2.6f < 1.7f ? 3 * MathF.Sin(time * 34) : 0)));
        var desk = new Node("night porter") { NightWatch.Dale.Standing().At(-.34f, 0), Stages.Model("desk telephone", Telephone).Placed(), receiver };
        var view = kit.Outlook(desk, Lighting.Portrait with { Rim = 1 }, pitch: 6);
        (view.Middle, view.Width) = (new(.08f, 1.3f, 0), 2.6f);
        return view;
    }

    static void Telephone(MeshBuilder mesh)
    {
        Finish red = Satin(0xE8392F), cream = Satin(0xFFF3DC), dark = Satin(0x2B2C3A);
        using (mesh.At(.7f, .03f, .3f, -14, .9f))
        {
            mesh.Box(default, new(.84f, .18f, .66f), red, .07f).Box(new(0, .12f, -.06f), new(.66f, .34f, .44f), red, .07f, new(.8f, .7f));
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .2f, .42f, -.06f), new(.09f, .12f, .3f), dark, .03f);
            using (mesh.At(0, .27f, .2f, pitch: -56))
            {
                mesh.Cylinder(default, .23f, .04f, cream, sides: 36).Cylinder(new(0, .03f, 0), .08f, .03f, red, sides: 24);
                for (var i = 0; i < 10; i++)
                {
                    var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 12);
                    mesh.Cylinder(new(sin * .16f, .035f, cos * .16f), .03f, .012f, dark, sides: 12);
                }
            }
        }
        mesh.Tube([.. Enumerable.Range(0, 221).Select(i => Cord(i / 220f))], .018f, dark, sides: 6);
    }

    /// <summary>Hangs down from the receiver, in curls.</summary>
    static Vector3 Cord(float way)
    {
        var (sin, cos) = MathF.SinCos(way * 26 * MathF.Tau);
        return Bezier.At([Ear, Ear with { Y = .3f }, Socket with { Y = -.1f, Z = .7f }, Socket], way) + new Vector3(cos, 0, sin) * .045f;
    }
}
