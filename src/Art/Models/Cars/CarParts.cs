using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>The parts that all cars are put together from, fitted to one shape.</summary>
/// <param name="axles">If given, the wheels are left off, and it is noted here how far ahead they belong.</param>
public sealed class CarParts(MeshBuilder mesh, CarShape shape, Finish body, Finish accent, List<float>? axles = null)
{
    static readonly Finish Window = Glass(0x2B5C8C);
    static readonly Finish Gleam = Satin(0x78C4F0);
    static readonly Finish Rubber = 0x2B2C33;
    static readonly Finish Chrome = Satin(0xC9CFD8);
    static readonly int[] Sides = [-1, 1];

    public MeshBuilder Mesh => mesh;
    public Finish Body => body;
    public Finish Accent => accent;

    /// <summary>Everything below the windows: sill, flanks, deck, wheels, lamps and bumpers.</summary>
    public void Chassis()
    {
        var (rear, nose) = shape.Length;
        float width = shape.HalfWidth, belt = shape.Belt;
        mesh.Loft([Outline(.22f, width - .12f, rear + .1f, nose - .1f, .3f), Outline(.42f, width - .02f, rear - .03f, nose + .03f, .32f)],
            [0x3B3E48], Caps.None);
        mesh.Loft(
            [
                Outline(.40f, width - .03f, rear, nose, .32f),
                Outline(.50f, width, rear - .02f, nose + .02f, .34f),
                Wedge(Outline(belt - .20f, width, rear - .02f, nose + .02f, .34f), .5f),
                Wedge(Outline(belt - .05f, width - .05f, rear + .04f, nose - .05f, .34f), 1),
                Wedge(Outline(belt, width - .15f, rear + .16f, nose - .2f, .3f), 1),
            ],
            [body.Shade(.8f), body], Caps.Top);
        Wheels(shape.Axles.Rear);
        Wheels(shape.Axles.Nose);
        Face();
    }

    /// <summary>Body, windscreen, rear and side windows, roof. Side windows are given as shares from the rear.</summary>
    public void Cabin(Finish roof, params ReadOnlySpan<(float From, float To)> sideWindows)
    {
        float low = shape.Belt - .06f, high = shape.Roof - .1f;
        float wide = shape.HalfWidth - .12f, narrow = wide - shape.Lean;
        var (cabin, top) = (shape.Cabin, shape.Top);
        mesh.Loft(
            [
                Outline(low, wide, cabin.Rear, cabin.Nose, .16f),
                Outline(high, narrow, top.Rear, top.Nose, .16f),
                Outline(high + .08f, narrow - .05f, top.Rear + .05f, top.Nose - .05f, .16f),
                Outline(high + .1f, narrow - .14f, top.Rear + .16f, top.Nose - .16f, .12f),
            ],
            [body, Paint(roof)], Caps.Top);

        Vector3 At(float x, float y, float ahead) => new(x, y, -ahead);
        var windscreen = new Side(At(wide, low, cabin.Nose), At(-wide, low, cabin.Nose), At(-narrow, high, top.Nose), At(narrow, high, top.Nose));
        mesh.Panel(windscreen.Part(.09f, .12f, .91f, .93f), Window, .09f);
        foreach (var (from, width) in new[] { (.16f, .14f), (.36f, .05f) })
            mesh.Quad(windscreen.Point(from, .18f, .02f), windscreen.Point(from + width, .18f, .02f),
                windscreen.Point(from + width + .2f, .87f, .02f), windscreen.Point(from + .2f, .87f, .02f), Gleam);

        var rear = new Side(At(-wide, low, cabin.Rear), At(wide, low, cabin.Rear), At(narrow, high, top.Rear), At(-narrow, high, top.Rear));
        mesh.Panel(rear.Part(.12f, .24f, .88f, .9f), Window, .09f);

        var right = new Side(At(wide, low, cabin.Rear), At(wide, low, cabin.Nose), At(narrow, high, top.Nose), At(narrow, high, top.Rear));
        var left = new Side(At(-wide, low, cabin.Nose), At(-wide, low, cabin.Rear), At(-narrow, high, top.Rear), At(-narrow, high, top.Nose));
        foreach (var (from, to) in sideWindows)
        {
            mesh.Panel(right.Part(from, .18f, to, .9f), Window, .08f);
            mesh.Panel(left.Part(1 - to, .18f, 1 - from, .9f), Window, .08f);
        }
        foreach (var side in Sides)
            mesh.Box(new(side * (shape.HalfWidth + .02f), shape.Belt + .02f, .34f - cabin.Nose), new(.28f, .16f, .13f), body, .05f);
    }

    /// <summary>A pair of wheels in their arches.</summary>
    public void Wheels(float ahead)
    {
        float radius = shape.WheelRadius, arch = radius * 1.14f;
        axles?.Add(ahead);
        foreach (var side in Sides)
        {
            if (shape.Lift == 0)
                using (mesh.At(side * shape.HalfWidth, arch + .01f, -ahead, roll: -90 * side))
                    mesh.Loft([Ring.Circle(.012f, arch, mesh.FromAfar ? 8 : 14)], [0x17181E], Caps.Top);
            if (axles is null)
                using (mesh.At(side * shape.HalfWidth, radius - shape.Lift, -ahead, roll: -90 * side))
                    Wheel(mesh, shape);
        }
    }

    /// <summary>Lying on its inner side. By its three holes one sees it turn.</summary>
    public static void Wheel(MeshBuilder mesh, CarShape shape)
    {
        var (radius, rim) = (shape.WheelRadius, .08f * shape.WheelWidth);
        if (mesh.FromAfar)
        {
            mesh.Lathe(default, [(radius, -.2f * shape.WheelWidth), (radius, rim - .03f)], [Rubber], 12, shape.Lift == 0 ? Caps.Top : Caps.Both)
                .Loft([Ring.Circle(rim - .02f, radius * .62f, 6)], [Satin(0xDDE0E8)], Caps.Top);
            return;
        }
        mesh.Lathe(default, [(radius, -.2f * shape.WheelWidth), (radius, rim - .05f), (radius * .62f, rim)], [Rubber, 0x33343C], 12,
            shape.Lift == 0 ? Caps.None : Caps.Bottom);
        mesh.Lathe(default, [(radius * .62f, rim), (radius * .24f, rim - .04f)], [Satin(0xF4F6FA)], 12, Caps.Top, cap: 0x8D95A5);
        for (var hole = 0; hole < 3; hole++)
            using (mesh.At(turn: hole * 120))
            using (mesh.At(x: radius * .43f))
                mesh.Loft([Ring.Circle(rim + .002f, radius * .15f, 4)], [0x4A5060], Caps.Top);
    }

    /// <summary>The gaps that end the doors, from the sill to the belt.</summary>
    public void Doors(params ReadOnlySpan<float> ahead)
    {
        foreach (var gap in ahead)
            foreach (var side in Sides)
            {
                var x = side * (shape.HalfWidth + .006f);
                Vector3 low = new(x, .52f, -gap), high = new(x, shape.Belt - .22f, -gap), half = new(0, 0, .016f * side);
                mesh.Quad(low + half, low - half, high - half, high + half, body.Shade(.66f));
            }
    }

    /// <summary>A ring around the car, looking ahead.</summary>
    public Vector3[] Outline(float height, float halfWidth, float rear, float nose, float corner) =>
        Ring.Rectangle(height, -halfWidth, halfWidth, -nose, -rear, corner, mesh.FromAfar ? 2 : 3);

    Vector3[] Wedge(Vector3[] ring, float share)
    {
        var (rear, nose) = shape.Length;
        for (var i = 0; i < ring.Length; i++)
            ring[i].Y -= shape.Wedge * share * (-ring[i].Z - rear) / (nose - rear);
        return ring;
    }

    void Face()
    {
        var (rear, nose) = shape.Length;
        float width = shape.HalfWidth, lamps = shape.Belt - .41f;
        mesh.Box(new(0, lamps, -nose - .01f), new(width * .9f, .2f, .12f), Satin(0x2B2E38), .04f);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * (width - .28f), lamps - .03f, -nose + .03f), new(.42f, .25f, .18f), Lamp(0xFFF6D0), .07f);
            mesh.Box(new(side * (width - .36f), lamps + .08f, .01f - rear), new(.38f, .17f, .12f), Lamp(0xF0281E), .04f);
        }
        foreach (var end in new[] { -nose, -rear })
            mesh.Box(new(0, .34f, end), new(width * 1.86f, .17f, .18f), Chrome, .06f);
        mesh.Flat(new(new(-.23f, .54f, -rear + .04f), new(.23f, .54f, -rear + .04f), new(.23f, .69f, -rear + .04f), new(-.23f, .69f, -rear + .04f)), 0xF4F1E0);
    }
}
