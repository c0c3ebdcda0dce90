using System.Numerics;

namespace Features;

/// <summary>Three lanes through the desert, and at the end of each a gate. What stands on the screen below the gates stays there at any window size.</summary>
sealed class ConvoyRoad : Component
{
    /// <summary>Canvas units of a metre where the gates are, and from the lower edge of the screen up to their feet.</summary>
    const float Metre = 101, Floor = 930;

    /// <summary>From the camera to the gates.</summary>
    const float Distance = 25, Pitch = 27;

    const float Side = Lane.Apart * 1.5f;

    static readonly MeshShelf<string> Meshes = new();

    readonly ModelView _view;

    public ConvoyRoad()
    {
        Lanes = [new(-1), new(0), new(1)];
        var desert = new Node("desert") { new MeshRenderer { Mesh = Meshes.Get("desert", Build), Material = SignPainter.Material } };
        desert.Add([.. Lanes.Select(lane => lane.Node)]);
        _view = new(desert)
        {
            Pitch = Pitch, Detail = 1, Lighting = Lighting.Desert with { HazeFits = null, HazeStart = 50, HazeEnd = 150, HazeAmount = .5f },
        };
    }

    public IReadOnlyList<Lane> Lanes { get; }

    protected override void OnCreate() => Node.Add(_view);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var size = Rect.Size / Metre;
        _view.Open(size, Distance);
        _view.Middle = new Vector3(0, 0, Lane.GateZ) + Vector3.Transform(new(0, size.Y / 2 - Floor / Metre, 0), Rotations.Euler(Pitch, 0));
    }

    static Mesh Build()
    {
        const float length = 190, near = 40, wide = 130;
        var (land, random, mesh) = (Land.Nevada, new Random(7), new MeshBuilder());
        mesh.Flat(Side(0, 2 * wide, 0), land.Ground).Flat(Side(0, 2 * ConvoyRoad.Side + 2, .01f), land.Shoulder).Flat(Side(0, 2 * ConvoyRoad.Side, .02f), 0x626675);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Flat(Side(side * (ConvoyRoad.Side - .3f), .2f, .03f), 0xFBEFD8);
            for (var z = -length + near; z < 2; z += 4)
                mesh.Flat(Engine.Side.Lying(new(side * Lane.Apart / 2, .03f, z), .2f, 2.4f), 0xFFFFFF);
        }
        foreach (var x in new[] { -Lane.Apart, 0, Lane.Apart })
            mesh.Flat(Engine.Side.Lying(new(x, .03f, Lane.GateZ - 1.3f), 3.4f, .45f), 0xFFFFFF);
        for (var i = 0; i < 320; i++)
        {
            var props = i % 3 == 0 ? land.Trees : i % 3 == 1 ? land.Stones : land.Bushes;
            var x = (i % 2 * 2 - 1) * (ConvoyRoad.Side + 2.6f + MathF.Pow(random.NextSingle(), 2.4f) * 50);
            props[random.Next(props.Count)].AddTo(mesh, x, 10 - MathF.Pow(random.NextSingle(), .8f) * 130, random.Next(360), .9f + random.NextSingle() * .8f);
        }
        foreach (var (x, z, width, high, seed) in new[] { (-34f, -120f, 24f, 20f, 1), (30, -128, 26, 24, 4), (-62, -140, 30, 28, 5), (62, -150, 30, 26, 6) })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, land, width, 12, high, seed);
        return mesh.Build("convoy road");

        static Side Side(float x, float width, float y) => Engine.Side.Lying(new(x, y, near - length / 2), width, length);
    }
}
