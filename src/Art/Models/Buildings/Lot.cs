namespace Art;

/// <summary>The paved ground of a business: kerb, bays, driveway. Positions run from the middle of the lot towards the road.</summary>
public sealed class Lot(MeshBuilder mesh, RoadSide side)
{
    public const float Width = 11.9f;

    /// <summary>How far the lot reaches to the north and to the south of its middle.</summary>
    public const float Back = 7.15f, Front = 8.65f;

    /// <summary>The height at which things on the lot stand.</summary>
    public const float Floor = .156f;

    const float Paint = Floor + .012f;
    static readonly Finish Kerb = 0xFBEFD8, White = 0xFFF8E8;

    public MeshBuilder Mesh => mesh;

    public RoadSide RoadSide => side;

    /// <summary>1 where the road lies to the right.</summary>
    public int ToRoad => -(int)side;

    /// <summary>Builds at a place on the lot. What is built there is not mirrored, so that signs stay readable.</summary>
    public MeshBuilder.Scope At(float x, float z, float turn = 0, float scale = 1) =>
        mesh.At(x * ToRoad, Floor, z, turn * ToRoad, scale);

    public void Add(Prop prop, float x, float z, float turn = 0, float scale = 1) =>
        prop.AddTo(mesh, x * ToRoad, z, turn * ToRoad, scale, Floor);

    /// <summary>The lot stands alone in a picture: no road leads to it, and it ends right behind the bays.</summary>
    public bool IsShowpiece { get; init; }

    float FrontEdge => IsShowpiece ? 6.3f : Front;

    /// <summary>Set to take the emblem, which is then left out of the lot's model.</summary>
    public Action<Emblem>? TakesEmblem { get; init; }

    /// <summary>Builds the emblem of the business where the mesh stands now.</summary>
    public void Emblem(Action<MeshBuilder> build)
    {
        if (TakesEmblem is null)
            build(mesh);
        else
            TakesEmblem(new(new("emblem", build) { IsLively = true }, mesh.Pose));
    }

    /// <summary>The kerb and the paving, with a coloured border if it is to look precious.</summary>
    public void Pave(Finish pad, Finish? border = null)
    {
        const float x = Width / 2;
        var (depth, middle) = (Back + FrontEdge, (FrontEdge - Back) / 2);
        mesh.Slab(-x - .24f, x + .24f, -Back - .25f, FrontEdge + .25f, -.1f, .25f, 1.1f, Kerb, .07f);
        mesh.Slab(-x, x, -Back, FrontEdge, .05f, Floor - .05f, .9f, pad, .005f, smoothing: 170);
        if (border is { } color)
        {
            mesh.Slab(-x + .3f, x - .3f, -Back + .3f, FrontEdge - .3f, .05f, Floor - .046f, .7f, color, .003f, smoothing: 170);
            mesh.Slab(-x + .65f, x - .65f, -Back + .65f, FrontEdge - .65f, .05f, Floor - .042f, .5f, pad.Shade(1.1f), .003f, smoothing: 170);
        }
        var joint = pad.Shade(.93f);
        var inset = border is null ? .2f : 1.4f;
        for (var i = 1; i < 4; i++)
            Line(-x + i * Width / 4, middle, .06f, depth - inset, joint, Floor + .006f);
        for (var i = 1; i < 5; i++)
            Line(0, -Back + i * depth / 5, Width - inset, .06f, joint, Floor + .006f);
    }

    /// <summary>What a showpiece stands on, with a lawn for the trees beside it.</summary>
    public void Plinth(Finish color, bool hasGarden)
    {
        var (left, right) = (-Width / 2 - (hasGarden ? 2.4f : .2f), Width / 2 + .2f);
        var (back, front) = (-Back - .2f, FrontEdge + (hasGarden ? .9f : .2f));
        mesh.Slab(left, right, back, front, -.75f, .7f, 1.1f, color.Shade(.7f), .15f);
        if (hasGarden)
            mesh.Slab(left, right, back, front, -.1f, .2f, 1.1f, 0x78B850, .07f);
    }

    /// <summary>The kerb is lowered where cars come and leave.</summary>
    public void Entrances(Parking parking, Finish pad)
    {
        foreach (var z in new[] { parking.North, parking.South })
            Line((Width / 2 + .12f) * ToRoad, z, .26f, 2.3f, pad, Floor + .004f);
    }

    /// <summary>The ways between road and lot, with arrows for coming and leaving.</summary>
    public void Driveways(Parking parking, int flow, Finish surface)
    {
        const float middle = Width / 2 + .38f, width = 2.3f;
        foreach (var (z, direction) in new[] { (parking.North, -ToRoad * flow), (parking.South, ToRoad * flow) })
        {
            var x = middle * ToRoad;
            mesh.Slab(x - .95f, x + .95f, z - width / 2, z + width / 2, .05f, .135f, .05f, surface, .005f, smoothing: 170);
            using (mesh.At(x, .2f, z, turn: 90 * direction))
            {
                Line(0, .3f, .16f, .7f, White, 0);
                mesh.Triangle(new(-.34f, 0, 0), new(.34f, 0, 0), new(0, 0, -.45f), White);
            }
        }
    }

    public void Mark(Bay bay, Finish paint)
    {
        using (mesh.At(bay.X * ToRoad, 0, bay.Z, bay.Heading * ToRoad))
            foreach (var edge in new[] { -1, 1 })
            {
                Line(edge * bay.Width / 2, 0, .13f, bay.Length, paint, Paint);
                Line(0, edge * bay.Length / 2, bay.Width + .13f, .13f, paint, Paint);
            }
    }

    void Line(float x, float z, float width, float depth, Finish finish, float y) =>
        mesh.Flat(Side.Lying(new(x, y, z), width, depth), finish);
}
