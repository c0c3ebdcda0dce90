using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>Keeps cars off a place that the business doesn't serve yet.</summary>
static class ClosedPlace
{
    static readonly Prop Barrier = new("barrier", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .75f, 0, 0), new(.12f, .95f, .12f), 0x59606E).Box(new(side * .75f, 0, 0), new(.14f, .1f, .9f), 0x59606E);
        for (var i = 0; i < 6; i++)
            mesh.Box(new(i * .34f - .85f, .58f, 0), new(.34f, .34f, .1f), Satin(i % 2 == 0 ? 0xFF6A1E : 0xFFFFFF));
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .75f, 1.05f, 0), new(.12f, .12f, .12f), Lamp(0xFFC62E), 1);
    });

    public static Node At(WaystallStation station)
    {
        var closed = new Node("closed") { new MeshRenderer { Mesh = Barrier.Mesh, Material = SignPainter.Material } };
        closed.Transform.LocalPosition = station.CarPoint;
        return closed;
    }
}
