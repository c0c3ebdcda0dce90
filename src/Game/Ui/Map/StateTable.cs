using System.Numerics;
using SkiaSharp;
using static Art.Inking;
using static Engine.Finish;

namespace Game;

/// <summary>Builds the model of a state on its table. Landmarks that the player hasn't reached yet are covered by sheets.</summary>
static class StateTable
{
    /// <summary>The length of a map unit in metres, and the heights of the land and of the table below it.</summary>
    const float Unit = .082f, Ground = .34f, TableTop = -.46f;

    /// <summary>The turn of all landmarks, in degrees.</summary>
    const float Turn = -14;

    const int StepsBetweenStops = 10;

    /// <summary>The light of a lamp over the table, in the evening.</summary>
    public static readonly Lighting Lamp = Lighting.Display with
    {
        ToSun = new(-.75f, 1, .35f), Sun = new Vector3(1, .82f, .56f) * 3.5f, Sky = new Vector3(.5f, .5f, .9f) * .7f, Bounce = new Vector3(1, .6f, .4f) * .5f,
        Surfaces = new(.82f), Rim = .3f,
    };

    static readonly MeshShelf<(StateName, int)> Lands = new();

    static readonly Sign YouAreHere = SignPainter.Paint(1.46f, .52f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 146, 52), 0xFFF6DE, 0xF4DCA8);
        canvas.Text("YOU ARE HERE", 73, 23, 18, 0x1B2545);
        canvas.Text("PROBABLY", 73, 43, 17, 0xC8303A);
    }, fillsScreen: true);

    static readonly Sign[] SpareSigns = [.. new[] { "CACTI", "PINES", "PALMS" }.Select(name => SignPainter.Paint(1.1f, .46f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 110, 46), 0xD8A468, 0xC89058);
        canvas.Text("SPARE", 55, 20, 19, 0x5A2E16);
        canvas.Text(name, 55, 40, 19, 0x5A2E16);
    }, fillsScreen: true))];

    /// <summary>The sign beside the player's car. It says "you are here", and "probably".</summary>
    public static readonly Prop Here = new("you are here", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * .5f, 0, 0), .03f, .3f, Satin(0x8E5434), sides: 8);
        using (mesh.At(0, .2f, .02f, pitch: 24, roll: 2))
            mesh.Box(default, new(1.5f, .56f, .04f), Satin(0xFFFFFF), .02f)
                .Picture(Side.Upright(new(0, .02f, .025f), 1.46f, .52f), YouAreHere.UpperLeft, YouAreHere.LowerRight, Sign(0xFFFFFF));
    }) { IsCloseUp = true };

    /// <summary>All that the table shows while the player is on a level.</summary>
    public static Mesh[] Ahead(int level)
    {
        var (map, here) = (StateMap.Of(Campaign.State(level)), level % Campaign.LevelsInState);
        return
        [
            Land(map, here), Here.Mesh, DustSheet.Over(Campaign.Level(level).Emblem!, Room(map, here), isNext: true),
            .. map.Stops.Select((_, stop) => Sight(map, Campaign.Level(level - here + stop), stop, here)),
        ];
    }

    /// <summary>The land and its landmarks. Those of later stops are covered.</summary>
    /// <param name="first">The level at the state's first stop.</param>
    public static IEnumerable<Node> Furnish(StateMap map, int first, int here)
    {
        yield return Model("land", Land(map, here));
        for (var stop = 0; stop < map.Stops.Count; stop++)
        {
            var level = Campaign.Level(first + stop);
            var (sight, place) = (Model("sight", Sight(map, level, stop, here)), Thing(map, stop));
            var (middle, scale) = stop > here ? (default, 1) : DustSheet.Fit(level.Emblem!, Room(map, stop));
            place -= Vector3.Transform(middle * scale, Rotations.Yaw(Turn));
            yield return sight.Placed(place.X, place.Y, place.Z, Turn, scale);
        }
    }

    /// <summary>The sheet over the landmark that the player is about to reach.</summary>
    public static Node SheetOver(StateMap map, LevelPlan level, int stop)
    {
        var thing = Thing(map, stop);
        return Model("sheet", DustSheet.Over(level.Emblem!, Room(map, stop), isNext: true)).Placed(thing.X, thing.Y, thing.Z, Turn);
    }

    /// <summary>Moves a sheet off its landmark. The share runs from 0 to 1.</summary>
    public static void Pull(Node sheet, Vector3 thing, float share)
    {
        sheet.Transform.LocalPosition = thing + new Vector3(.5f, 2.2f, -.6f) * share * share;
        sheet.Transform.LocalScale = new(1 - .9f * share * share * share);
    }

    /// <summary>The place of a stop's landmark.</summary>
    public static Vector3 Thing(StateMap map, int stop) => At(map.Stops[stop]) - Vector3.UnitZ * .42f;

    static Node Model(string name, Mesh mesh) => new(name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } };

    /// <summary>The landmark of a place, or the sheet over it.</summary>
    public static Mesh Sight(StateMap map, LevelPlan level, int stop, int here) =>
        stop > here ? DustSheet.Over(level.Emblem!, Room(map, stop), isNext: stop == here + 1) : level.Emblem!.Mesh;

    public static Vector3 At(Vector2 place) => new((place.X - 50) * Unit, Ground, (place.Y - 50) * Unit);

    /// <summary>The land from above: its middle, and how wide it is.</summary>
    public static (Vector3 Middle, float Width) Extent(StateMap map)
    {
        using var border = SKPath.ParseSvgPathData(map.Border);
        return (At(new(border.Bounds.MidX, border.Bounds.MidY)) with { Y = .2f }, border.Bounds.Width * Unit);
    }

    /// <summary>The greatest size of a stop's landmark that doesn't hide its neighbours.</summary>
    public static float Room(StateMap map, int stop) => Math.Clamp(.86f * Unit * map.Stops.Where((_, other) => other != stop).Min(other => Vector2.Distance(other, map.Stops[stop])), .95f, 1.35f);

    /// <summary>The place of a stop's number.</summary>
    public static Vector3 Number(StateMap map, int stop, bool isNext) => At(map.Stops[stop]) + (isNext ? new Vector3(.66f, .05f, .3f) : new(-.4f, .05f, .26f));

    /// <summary>Where something beside a place is seen best: on the land, or on the table beside it.</summary>
    /// <param name="half">Half the width of the thing.</param>
    /// <param name="taken">The places of other things.</param>
    public static Vector3 Beside(StateMap map, Vector3 place, float distance, float half, IReadOnlyList<Vector3> taken)
    {
        using var border = SKPath.ParseSvgPathData(map.Border);
        // Places on the table are better, because no trees hide them. Behind the land, the title would cover them.
        const float depth = .6f, open = .4f;
        var back = At(new(0, border.Bounds.Top)).Z;
        Vector3[] foot = [new(-half, 0, 0), new(half, 0, 0), new(0, 0, -depth), new(0, 0, depth), default];
        return (
            from farther in new[] { 1, 1.4f, 1.8f, 2.2f, 2.6f, 3 }
            from turn in Enumerable.Range(0, 24)
            let spot = place + distance * farther * Vector3.Transform(Vector3.UnitZ, Rotations.Yaw(turn * 15))
            let onLand = foot.Count(point => border.Contains((spot.X + point.X) / Unit + 50, (spot.Z + point.Z) / Unit + 50))
            where (onLand == 0 || onLand == foot.Length) && Math.Abs(spot.X) < 3.4f - Math.Max(half, .7f) && spot.Z < Box(map).Z + .2f && spot.Z > back - .9f
            orderby taken.Append(Box(map)).Min(other => Clearance(other - spot)) + (spot.Z - place.Z) * .05f - farther * .2f + (onLand == 0 ? open : 0) descending
            select spot with { Y = onLand == 0 ? TableTop : Ground }).First();

        // Whether another thing leaves room here. One that stands in front hides this place from a greater distance than one behind it.
        float Clearance(Vector3 other) => Math.Min(1, Math.Max(Math.Abs(other.X) / (half + .85f), other.Z > 0 ? other.Z / 2.2f : -other.Z));
    }

    /// <summary>A slice of land with the highway. The part that the player has already driven is darker.</summary>
    public static Mesh Land(StateMap map, int here) => Lands.Get((map.State, here), () =>
    {
        var (mesh, land) = (new MeshBuilder { CloseUp = true }, map.Land);
        using var border = SKPath.ParseSvgPathData(map.Border);
        Vector2[] outline = [.. border.Points.Select(point => new Vector2((point.X - 50) * Unit, (50 - point.Y) * Unit)).Distinct()];
        Finish top = land.Ground;
        using (mesh.At(pitch: 90))
            mesh.Extrude(outline, -.46f, -.2f, Satin(land.RockBands[0]), .02f).Extrude(outline, -.2f, -.06f, Satin(land.RockBands[1]), .02f)
                .Extrude(outline, -.06f, .14f, Satin(land.RockBands[2]), .02f).Extrude(outline, .14f, Ground, top, .05f, top.Shade(.86f));
        var road = Road(map);
        for (var i = 0; i < road.Count - 1; i++)
        {
            var along = Vector3.Normalize(road[i + 1] - road[i]);
            Vector3 across = new(-along.Z, 0, along.X);
            Stripe(.2f, .012f, 0xFBEFD8);
            Stripe(.16f, .018f, i < here * StepsBetweenStops ? 0x5E6274 : 0xA89C98);
            if (i % 2 == 0)
                Stripe(.018f, .024f, 0xFFC62E);

            void Stripe(float half, float y, Finish finish)
            {
                Vector3 side = across * half, up = new(0, y, 0);
                mesh.Quad(road[i] + side + up, road[i + 1] + side + up, road[i + 1] - side + up, road[i] - side + up, finish);
            }
        }
        Plant(mesh, map, road);
        PutBox(mesh, map);
        return mesh.Build($"{map.State} on the table");
    });

    /// <summary>The road from the stop before.</summary>
    public static IReadOnlyList<Vector3> Way(StateMap map, int stop) => Road(map).GetRange((stop - 1) * StepsBetweenStops, StepsBetweenStops + 1);

    /// <summary>The points of the highway, which runs smoothly through all stops.</summary>
    static List<Vector3> Road(StateMap map)
    {
        var road = new List<Vector3>();
        for (var i = 0; i < map.Stops.Count - 1; i++)
            for (var step = 0; step < StepsBetweenStops; step++)
            {
                var (before, from, to, after) = (Stop(i - 1), Stop(i), Stop(i + 1), Stop(i + 2));
                var t = step / (float)StepsBetweenStops;
                road.Add(At(.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t)));
            }
        road.Add(At(map.Stops[^1]));
        return road;

        Vector2 Stop(int number) => map.Stops[Math.Clamp(number, 0, map.Stops.Count - 1)];
    }

    static Vector3 Box(StateMap map) => new(-2.05f, TableTop, map.State == StateName.Oregon ? 3.5f : 2.5f);

    /// <summary>Puts down a box with spare trees, which the builder of the model had left over.</summary>
    static void PutBox(MeshBuilder mesh, StateMap map)
    {
        var sign = SpareSigns[(int)map.State];
        var box = Box(map);
        using var place = mesh.At(box.X, box.Y, box.Z, 14);
        mesh.Box(default, new(1.2f, .62f, .95f), Satin(0xC89058), .03f).Box(new(0, .5f, 0), new(1.08f, .14f, .83f), 0x5A3A28, .01f)
            .Picture(Side.Upright(new(0, .08f, .482f), 1.1f, .46f), sign.UpperLeft, sign.LowerRight, Satin(0xFFFFFF));
        foreach (var (x, z, turn, size, number) in new[] { (-.34f, .1f, 20f, .2f, 0), (.02f, -.12f, 80, .24f, 1), (.36f, .14f, 130, .19f, 2), (-.12f, .26f, 200, .15f, 0) })
            map.Land.Trees[number].AddTo(mesh, x, z, turn, size, .52f);
    }

    static void Plant(MeshBuilder mesh, StateMap map, List<Vector3> road)
    {
        using var border = SKPath.ParseSvgPathData(map.Border);
        var random = new Random(4);
        var mesas = 0;
        for (var i = 0; i < 90; i++)
        {
            Vector2 spot = new(6 + random.NextSingle() * 88, 6 + random.NextSingle() * 88);
            var (turn, kind) = (random.Next(360), random.Next(8));
            var isMesa = i < 30 && mesas < 3;
            var margin = isMesa ? 9 : 3;
            if (new (int X, int Y)[] { (-1, -1), (1, -1), (-1, 1), (1, 1) }.Any(corner => !border.Contains(spot.X + corner.X * margin, spot.Y + corner.Y * margin))
                || map.Stops.Any(stop => Vector2.Distance(stop + new Vector2(0, -5), spot) < (isMesa ? 19 : 12)) || road.Any(point => Vector3.Distance(point, At(spot)) < (isMesa ? .8f : .36f)))
                continue;
            var place = At(spot);
            if (isMesa)
            {
                using (mesh.At(place.X, Ground - .01f, place.Z, scale: .16f))
                    Rocks.Mesa(mesh, map.Land, 3.4f, 2.6f, 2.6f, 3 + mesas++);
                continue;
            }
            var props = kind < 5 ? map.Land.Trees : map.Land.Bushes;
            props[kind % props.Count].AddTo(mesh, place.X, place.Z, turn, .17f, Ground);
        }
    }
}
