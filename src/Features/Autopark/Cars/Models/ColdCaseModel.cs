using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>An ice-cream van that was at every scene of a crime. The trail went cold.</summary>
sealed class ColdCaseModel() : ShowCarModel("Cold Case",
    new ShowWheel(1.35f, .9f, .39f, .25f) { Disc = Pink }, new(-1.3f, .9f, .39f, .25f) { Disc = Pink })
{
    static readonly Finish
        Mint = Lacquer(0x6FD8C4), Cream = Lacquer(0xFFF6E0), Pink = Lacquer(0xFF8AB0), Tape = Satin(0xFFCB1E),
        Wafer = Satin(0xE0A050), Ice = Lacquer(0xFFF3E4), Cherry = Lamp(0xFF2A3A);

    static readonly Shell Body = new()
    {
        Rear = -2.15f, Nose = 2.15f, Round = .34f, EndWidth = .9f, EndHeight = .84f,
        Width = Line((-2.15f, .98f), (0, 1.02f), (2.15f, .96f)), Sill = Line((-2.15f, .28f), (-1.8f, .28f), (1.8f, .28f), (2.15f, .28f)),
        Shoulder = Line(.9f), Fender = Line((-2.15f, 1.1f), (1.2f, 1.08f), (2.15f, .98f)), Ridge = Line((-2.15f, 1.14f), (1.2f, 1.14f), (2.15f, 1.02f)),
        FenderShare = Line(.92f), BonnetShare = Line(.7f), Arches = [(-1.3f, .38f, .46f), (1.35f, .38f, .46f)],
    };

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(1.15f, Mint), new(1.75f, Tape, 2), new(FenderTop, Mint, 4), new(Middle, Cream, 3));
        mesh.Belly(-1.9f, 1.9f, .8f);
        mesh.Cabin(1.08f, 2.02f, 1.06f, (-2.02f, 1.74f), (-1.96f, 1.24f), .08f, Cream, Mint, (.76f, .94f));
        Hatch(mesh);
        Sundae(mesh);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .68f, .8f, -2.1f), .17f);
            mesh.TailLamp(new(side * .8f, .8f, 2.12f), .1f);
        }
        mesh.Bumper(2.24f, .42f, .94f, 1);
        mesh.Bumper(2.24f, .42f, .94f, -1);
        if (!mesh.CloseUp)
            return;
        mesh.Grille(2.16f, .66f, .7f, .18f, 3);
        Body.Lips(mesh, Chrome, .02f);
        Body.Door(mesh, 1.0f, 1.66f, Mint);
        Body.Trim(mesh, Chrome, .016f, t => (float.Lerp(-2.1f, 2.05f, t), 1.75f), 30);
        // Police tape along the sides.
        for (var i = 0; i < 17; i++)
            if (-2 + i * .24f is var ahead && Body.Arches.All(arch => Abs(ahead + .06f - arch.Ahead) > .1f))
                Body.Patch(mesh, Black, ahead, ahead + .16f, at => 1.17f + Math.Clamp((at - ahead - .06f) / .1f, 0, 1) * .56f, at => 1.17f + Math.Clamp((at - ahead) / .1f, 0, 1) * .56f, 12, 1);
    }

    /// <summary>Where statements are taken, one scoop at a time.</summary>
    static void Hatch(MeshBuilder mesh)
    {
        foreach (var side in new[] { 1, -1 })
            using (mesh.At(side * .94f, 1.2f, .55f, side * -90))
            {
                mesh.Panel(Side.Upright(new(0, .06f, .02f), 1.5f, .56f), Glass(0x2B4A6C), .06f).Box(new(0, 0, .06f), new(1.64f, .06f, .2f), Chrome, .02f);
                // An awning in stripes.
                for (var i = 0; i < mesh.Steps(8, 3, 1); i++)
                {
                    var (wide, finish) = (1.68f / mesh.Steps(8, 3, 1), i % 2 == 0 ? Pink : Cream);
                    var x = (i + .5f) * wide - .84f;
                    mesh.Quad(new(x - wide / 2, .52f, .28f), new(x + wide / 2, .52f, .28f), new(x + wide / 2, .72f, 0), new(x - wide / 2, .72f, 0), finish)
                        .Quad(new(x - wide / 2, .44f, .28f), new(x + wide / 2, .44f, .28f), new(x + wide / 2, .52f, .28f), new(x - wide / 2, .52f, .28f), finish);
                }
                if (!mesh.CloseUp)
                    continue;
                foreach (var x in new[] { -.4f, .1f, .5f })
                    mesh.Cylinder(new(x, .07f, .08f), .05f, .12f, Wafer, .07f, 14).Ball(new(x, .23f, .08f), new(.08f), x > .2f ? Mint : Pink);
            }
    }

    /// <summary>Soft ice, winding up to a cherry that flashes when it is urgent.</summary>
    static void Sundae(MeshBuilder mesh)
    {
        using var place = mesh.At(0, 2, .35f);
        mesh.Lathe(default, [(.26f, 0), (.5f, .5f), (.54f, .5f), (.54f, .6f)], [Wafer, Wafer.Shade(.85f), Wafer], mesh.Steps(28, 8, 6), Caps.Top);
        if (mesh.CloseUp)
        {
            for (var i = 0; i < 14; i++)
                foreach (var turn in new[] { 1, -1 })
                    mesh.Tube([.. Enumerable.Range(0, 6).Select(step => Around(i * Tau / 14 + turn * step * .11f, float.Lerp(.262f, .503f, step / 5f), step * .1f))],
                        .012f, Wafer.Shade(.7f), sides: 4);
            mesh.Ball(new(0, .64f, 0), new(.46f, .2f, .46f), Ice).Ball(new(.36f, .7f, 0), new(.2f), Ice)
                .Tube([.. Enumerable.Range(0, 97).Select(i => i / 96f).Select(t => Around(t * Tau * 3.4f, .36f * (1 - t), .7f + t * .78f))], .2f, Ice, .06f, 16);
        }
        else
            mesh.Lathe(new(0, .6f, 0), [(.52f, 0), (.5f, .22f), (.36f, .3f), (.3f, .55f), (.05f, .95f)], [Ice, Ice.Shade(.9f), Ice], mesh.Steps(0, 8, 6), Caps.Top);
        mesh.Egg(new(0, 1.6f, 0), new(.15f), Cherry);
        if (mesh.CloseUp)
            mesh.Tube([new(0, 1.72f, 0), new(.04f, 1.86f, 0), new(.14f, 1.96f, 0)], .014f, 0x3A7A2A);

        static Vector3 Around(float angle, float away, float height) => new(Cos(angle) * away, height, Sin(angle) * away);
    }
}
