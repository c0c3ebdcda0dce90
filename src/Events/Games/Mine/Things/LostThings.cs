using System.Numerics;

namespace Events;

/// <summary>Things in the mountain beside the mine, which only wide windows show.</summary>
static class LostThings
{
    public static void AddTo(MeshBuilder mesh, MineField field)
    {
        var edge = field.Width() / 2;
        Bury(mesh, new(-edge - 4.6f, -5.6f, .1f), Car(1, 2), 96, .52f, 14);
        Bury(mesh, new(edge + 7.2f, -3.7f, .1f), Street.TirePile.Standing(), 10, .62f, -24);
        Bury(mesh, new(edge + 3.4f, -9.4f, .5f), Street.Barrel(0x2060A8).Standing(), 0, .8f, 62);
        Bury(mesh, new(-edge - 8.4f, -9.6f, .1f), Car(4, 0), -84, .5f, -150);
    }

    /// <summary>Puts a thing into the stone.</summary>
    static void Bury(MeshBuilder mesh, Vector3 at, Node thing, float turn, float size, float lean)
    {
        using (mesh.At(at.X, at.Y, at.Z, 0, size, 0, lean))
        using (mesh.At(turn: turn))
            mesh.Copy(thing);
    }

    static Node Car(int model, int paint)
    {
        var colors = CarPaint.All[paint];
        return new("car") { new MeshRenderer { Mesh = Cars.All[model].Mesh(colors), Material = SignPainter.Material, Tint = colors.Body } };
    }
}
