using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>An opera with one singer. In space nobody hears her, which has never kept her from an encore.</summary>
sealed class OperaModel() : DishModel("opera", SignPainter.Word("OPERA", 4.6f, 1.4f, SignColors.Purple))
{
    const int Ribs = 9;

    static readonly Finish Gold = Satin(0xFFC93A), Plum = Satin(0x8A4AC8);

    public override Color Accent => Color.Hex(0xA86AE8);

    protected override void Furnish(Lot lot)
    {
        var mesh = lot.Mesh;
        using (lot.At(0, -4.9f, scale: .92f))
        {
            Shell(mesh);
            mesh.Slab(-3.5f, 3.5f, -1.5f, 1.7f, 0, .8f, 1.4f, Satin(0xD9985A), .06f, Plum);
            using (mesh.At(0, 5.35f, -.2f, scale: .85f))
                mesh.Board(Promise, 0, 0, 0, Gold, .2f, legs: false);
            for (var i = 0; i < 7; i++)
                mesh.Ball(new(i - 3, .88f, 1.5f - MathF.Abs(i - 3) * .12f), new(.16f, .13f, .16f), Lamp(0xFFE9A8), 1);
            using (mesh.At(0, .8f, .3f))
                lot.Emblem(Diva);
        }
    }

    /// <summary>The singer on a box. So far she sings to those who fly past.</summary>
    protected override void Improvise(MeshBuilder mesh) =>
        mesh.Cylinder(default, 1, .5f, Satin(0xFF5E62), sides: 20).Person(Aliens.Diva, Move.HandsUp, 0, 0, 180, .5f);

    /// <summary>Half a scallop behind the stage, open to the south.</summary>
    static void Shell(MeshBuilder mesh)
    {
        for (var rib = 0; rib < Ribs; rib++)
        {
            var paint = rib % 2 == 0 ? White : Satin(0xC89AF0);
            mesh.Quad(At(rib, 0), At(rib, 1), At(rib + 1, 1), At(rib + 1, 0), paint).Quad(At(rib + 1, 0), At(rib + 1, 1), At(rib, 1), At(rib, 0), paint.Shade(.8f));
            var middle = (At(rib, 1) + At(rib + 1, 1)) / 2;
            mesh.Ball(middle, new(.75f, .7f, .3f), paint, 2);
        }
        mesh.Ball(new(0, .9f, -1.5f), new(.9f, .7f, .4f), Gold, 2);

        static Vector3 At(int rib, float out_)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (.04f + .92f * rib / Ribs));
            return new(-cos * float.Lerp(.5f, 3.9f, out_), .8f + sin * float.Lerp(.4f, 4.4f, out_), float.Lerp(-1.7f, -.7f, out_));
        }
    }

    static void Diva(MeshBuilder mesh)
    {
        using (mesh.At(scale: 1.55f))
            mesh.Person(Aliens.Diva, Move.HandsUp, 0, 0);
    }
}
