using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>A state as a model for customers: marble, gold, and the sea in resin.</summary>
static class StateModel
{
    static readonly MeshShelf<(StateRelief, int)> Shelf = new();

    public static readonly Lighting Showroom = Lighting.Display with
    {
        ToSun = new(-.6f, 1, .35f), Sun = new Vector3(1, .93f, .84f) * 2.5f, Sky = new Vector3(.62f, .74f, 1) * .8f, Bounce = new Vector3(.8f, .8f, .6f) * .5f, ContactShadows = true,
    };

    /// <param name="found">How many clues the story has brought so far.</param>
    public static Node Make(StateRelief state, int found)
    {
        var (mesh, decals) = (new MeshBuilder(), new Decals());
        // Painted parts bring their own textures; all others are built once and shared.
        mesh.Write(state, decals);
        return new(state.Name)
        {
            new Node("land") { new MeshRenderer { Mesh = Shelf.Get((state, found), () => Build(state, found)), Material = SignPainter.Material } },
            new Node("writing") { new MeshRenderer { Mesh = mesh.Build("writing"), Material = decals.Material }, decals },
        };
    }

    static Mesh Build(StateRelief state, int found)
    {
        var mesh = new MeshBuilder();
        Finish marble = Satin(0xFFF6EC), gold = Paint(0xF0A838);
        mesh.Slab(-8.3f, 8.3f, -9.6f, 9.8f, -2.1f, .5f, 2.2f, marble, .1f).Slab(-8.42f, 8.42f, -9.72f, 9.92f, -2.4f, .34f, 2.3f, gold, .08f);
        Layer(-1.62f, -.8f, 1.004f, 0x9A6A4A, 0x8A5A3E, .02f);
        Layer(-.8f, -.34f, 1.012f, 0xB98458, 0xB07A50, .02f);
        Layer(-.34f, 0, 1.02f, state.Ground, state.Ground.Shade(.74f), .12f);
        using (mesh.At(pitch: 90))
            mesh.Extrude([new(-7.9f, 8.4f), new(-7.9f, -8.5f),
                .. state.Border.TakeLast(state.Coast).Append(state.Border[0]).Select(StateRelief.OnModel).Select(point => new Vector2(point.X + .1f, -point.Z))],
                -1.6f, -.5f, Paint(0x35B4DC), .1f, 0x1C86C8);
        mesh.Highway(state);
        foreach (var (x, y, size) in state.Peaks)
        {
            var at = StateRelief.OnModel(new(x, y));
            using (mesh.At(at.X, 0, at.Z, x * 3, size))
                Rocks.Peaks(mesh, state.Land, 2.2f, 2, 4.2f, (int)x);
        }
        foreach (var (x, y, wide) in state.Lakes)
            mesh.Lathe(StateRelief.OnModel(new(x, y)), [(wide + .16f, 0), (wide + .12f, .06f), (wide, .07f)], [0xD8C890], 22, Caps.None, .7f)
                .Lathe(StateRelief.OnModel(new(x, y)), [(wide, .05f), (.01f, .06f)], [Paint(0x35B4DC)], 22, Caps.None, .7f);
        mesh.Grow(state, found);
        return mesh.Build(state.Name);

        void Layer(float from, float to, float grow, Finish finish, Finish side, float bevel)
        {
            using (mesh.At(pitch: 90))
                mesh.Extrude([.. state.Border.Select(StateRelief.OnModel).Select(point => new Vector2(point.X, -point.Z) * grow)], from, to, finish, bevel, side);
        }
    }

    static void Highway(this MeshBuilder mesh, StateRelief state)
    {
        var end = state.Clues.Count;
        Stripe(-1, end, .5f, .03f, 0xFBEFD8);
        Stripe(-1, end, .4f, .05f, 0x626675);
        for (var t = -.9f; t < end - .1f; t += .2f)
            Stripe(t, t + .1f, .035f, .07f, 0xFFC62E);

        void Stripe(float from, float to, float half, float y, Finish finish)
        {
            const float step = .05f;
            for (var t = from; t < to - .001f; t += step)
                mesh.Quad(state.Road(t, half, y), state.Road(t + step, half, y), state.Road(t + step, -half, y), state.Road(t, -half, y), finish);
        }
    }

    /// <summary>Puts plants all over the land, except on the road, the clues, mountains and lakes.</summary>
    static void Grow(this MeshBuilder mesh, StateRelief state, int found)
    {
        const int tries = 5200, most = 330;
        var random = new Random(12);
        Vector3[] road = [.. Enumerable.Range(-10, (state.Clues.Count + 1) * 10).Select(step => state.Road(step * .1f))];
        var taken = new List<Vector2>();
        for (var i = 0; i < tries && taken.Count < most; i++)
        {
            var place = new Vector2(5 + random.NextSingle() * 90, 14 + random.NextSingle() * 70);
            var at = StateRelief.OnModel(place);
            if (!state.IsInside(place, 2.6f) || taken.Exists(other => Vector2.Distance(other, place) < 2.5f) || Array.Exists(road, point => Vector3.Distance(point, at) < .82f)
                || state.Clues.Any(clue => Vector3.Distance(StateRelief.OnModel(clue.Place - Vector2.UnitY), at) < 1.05f)
                || state.Peaks.Any(peak => Vector3.Distance(StateRelief.OnModel(new(peak.X, peak.Y)), at) < 2.7f * peak.Size)
                || state.Lakes.Any(lake => Vector3.Distance(StateRelief.OnModel(new(lake.X, lake.Y)), at) < lake.Wide + .35f))
                continue;
            taken.Add(place);
            (state.NearestTo(place) < found ? state.Tame : state.Wild)(mesh, at, taken.Count);
        }
    }

    static void Write(this MeshBuilder mesh, StateRelief state, Decals decals)
    {
        // The text stands on the sea, halfway between the model's edge and the coast.
        var coast = state.Border.TakeLast(state.Coast).Select(StateRelief.OnModel).OrderBy(point => point.Z).ToArray();
        var z = coast.Length > 3 ? 3.9f : -2.4f;
        var x = (-7.9f + coast.MinBy(point => Math.Abs(point.Z - z)).X) / 2;
        using (mesh.At(x, -.46f, z, pitch: 90))
        using (mesh.At(roll: 90))
            decals.Paint(mesh, Side.Upright(new(0, -.5f, 0), 7.4f, 1), canvas =>
            {
                canvas.Fill(Shape.Box(-20, -20, 780, 140), 0x35B4DC);
                canvas.Text(state.Sea, 370, 66, 47, 0xFFFFFF);
            }, Finish.Paint(0xFFFFFF), .84f);
        using (mesh.At(.2f, -1.3f, 9.1f, pitch: 28))
            decals.Paint(mesh, Side.Upright(new(0, -.42f, 0), 7.4f, .84f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 740, 84), 0xFFD87A, 0xE8A03A);
                canvas.Line(Shape.Box(7, 7, 726, 70, 11), 4, 0x9A5A10);
                canvas.Text(state.Plate, 370, 60, 48, 0x6A3A08);
            }, fine: .84f);
    }
}
