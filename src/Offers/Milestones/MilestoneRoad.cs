using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>A stretch of highway with a mark for each purchase, and a stone wherever a purchase brings something on top.</summary>
sealed class MilestoneRoad
{
    /// <summary>The road ends a little before the picture, so that the last stone is seen whole.</summary>
    const float Start = -4.6f, Length = 8.7f, Metre = 118;

    readonly int _marks;
    readonly Node _car;

    /// <param name="marks">Purchases until its end.</param>
    /// <param name="stones">After how many of them a stone stands.</param>
    public MilestoneRoad(Kit kit, int marks, IEnumerable<int> stones, float width, float height)
    {
        _marks = marks;
        var car = Cars.All[0];
        _car = car.Mesh(CarPaint.All[0]).Placed(scale: .42f, yaw: 90);
        _car.Require<MeshRenderer>().Tint = CarPaint.All[0].Body;
        var scene = new Node("milestones")
        {
            Stages.Model($"road of {marks}", mesh => Pave(mesh, marks)).Placed(), Stages.Model("desert", Grow).Placed(),
            // The tortoise travels the same road, slowly.
            Stages.Model(Tortoise.Ware).Placed(-2.1f, 0, 2.5f, .5f, 12), _car,
        };
        foreach (var stone in stones)
            scene.Add(Stone.Placed(At(stone), 0, -1.5f, 1.7f, -8));
        View = kit.Stage(scene, width, height, new(0, .9f, 0), width / Metre, 16, 0, 12, Evening);
        Drive(0);
    }

    public ModelView View { get; }

    /// <summary>Where a stone's face is seen, from the middle of the picture.</summary>
    public Vector2 FaceOf(int stone) => View.Seen(new(At(stone), 1.48f, -1.1f));

    public void Drive(int bought) => _car.Transform.LocalPosition = new(At(bought), 0, .5f);

    public Tween DriveTo(int bought) => Tween.Between(_car.Transform.LocalPosition.X, At(bought), 1.2f, x => _car.Transform.LocalPosition = new(x, 0, .5f)).Ease(Ease.InOutSine);

    float At(int mark) => At(mark, _marks);
    static float At(int mark, int marks) => Start + mark / (float)marks * Length;

    static Mesh Stone => Stages.Model("milestone", mesh =>
    {
        var top = Enumerable.Range(0, 13).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 12) * .62f, 1.1f + MathF.Sin(i * MathF.PI / 12) * .62f));
        mesh.Extrude([new(-.66f, 0), new(.66f, 0), .. top], -.22f, .22f, Satin(0xF4EEE0), .08f)
            .Extrude([new(-.63f, .02f), new(.63f, .02f), new(.62f, .5f), new(-.62f, .5f)], .2f, .25f, Satin(0xE8392F), .01f);
    });

    static void Grow(MeshBuilder mesh)
    {
        foreach (var (kind, x, z, size) in new[] { (0, -5f, -4.6f, .62f), (1, -3.3f, -6.4f, .5f), (2, -1.9f, -4.2f, .46f), (1, 2.4f, -5.2f, .6f), (0, 5.2f, 2.6f, .5f) })
            Plants.Cactus(kind).AddTo(mesh, x, z, 20 * kind, size);
        Plants.Tumbleweed.AddTo(mesh, 1.9f, 2.7f, 0, .6f);
    }

    static void Pave(MeshBuilder mesh, int marks)
    {
        mesh.Box(new(0, -.4f, 0), new(60, .4f, 2.5f), 0x5A6078, .04f).Box(new(0, -.4f, 0), new(60, .36f, 3.4f), 0xC8945A, .06f);
        foreach (var z in new[] { -1.12f, 1.12f })
            mesh.Box(new(0, 0, z), new(60, .012f, .07f), 0xFFF6E0, 0);
        for (var i = 0; i <= marks; i++)
            mesh.Box(new(At(i, marks), 0, 0), new(.16f, .012f, 1.9f), 0xFFC62E, 0);
    }

    static Lighting Evening => Lighting.Display with
    {
        ToSun = new(-.7f, .8f, .8f), Sun = new Vector3(1, .82f, .6f) * 3, Sky = new Vector3(.8f, .6f, .9f) * .9f, Bounce = new Vector3(1, .6f, .4f) * .6f, Surfaces = new(.9f), Rim = .7f,
    };
}
