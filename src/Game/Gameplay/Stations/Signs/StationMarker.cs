using System.Numerics;
using R3;
using static Engine.Finish;

namespace Game;

/// <summary>Keeps cars off a place that the business doesn't serve yet, and shows on the ground how many stars will open it.</summary>
sealed class StationMarker(WaystallStation station, Node marks) : Component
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

    bool _wasClosed;

    public static Node At(WaystallStation station, int stars)
    {
        var mesh = new MeshBuilder();
        Barrier.AddTo(mesh, 0, -1.7f);
        var rows = (stars + 1) / 2;
        for (var i = 0; i < stars; i++)
            using (mesh.At(i == stars - 1 && i % 2 == 0 ? 0 : (i % 2 - .5f) * 1.15f, .02f,
                .75f + (i / 2 - (rows - 1) / 2f) * Math.Min(1.15f, 3.4f / rows), pitch: 90))
                mesh.Extrude(Star(.6f), 0, .02f, 0xB8741A, .005f).Extrude(Star(.48f), 0, .06f, Satin(0xFFC62E), .03f);
        var marks = new Node("marks") { new MeshRenderer { Mesh = mesh.Build("closed place"), Material = SignPainter.Material } };
        var marker = new Node("closed place") { new StationMarker(station, marks), marks };
        marker.Transform.LocalPosition = station.CarPoint;
        return marker;
    }

    protected override void OnCreate() =>
        Own(station.IsUnlocked.CombineLatest(station.Building.Building.ReactiveCurrentLvl, (isOpen, level) => !isOpen && level > 0).Subscribe(Show));

    void Show(bool isClosed)
    {
        if (_wasClosed && !isClosed)
        {
            Fx.Play(Node, Fx.Dust(new(2, .2f, 4), Color.White), station.CarPoint);
            Fx.Play(Node, Fx.Fountain(Icon.Star, 6, 1), station.CarPoint);
        }
        marks.ActiveSelf = _wasClosed = isClosed;
    }

    static Vector2[] Star(float radius) =>
        [.. Enumerable.Range(0, 10)
            .Select(i => new Vector2(MathF.Sin(i * MathF.Tau / 10), MathF.Cos(i * MathF.Tau / 10)) * (i % 2 == 0 ? radius : radius * .52f))];
}
