using System.Numerics;
using static System.MathF;
using static Engine.Finish;
using static Art.Trimmings;

namespace Features;

/// <summary>A burger on wheels. Medium rare; extremely rare, in fact.</summary>
sealed class PattyWagonModel() : ShowCarModel("Patty Wagon",
    new ShowWheel(1.25f, .96f, .44f, .3f) { Disc = Ketchup }, new(-1.25f, .96f, .44f, .3f) { Disc = Ketchup })
{
    static readonly Finish Bun = Lacquer(0xE8902A), Crust = Satin(0xC86C18), Crown = Lacquer(0xF8A83C), Lettuce = Satin(0x6CCB3A), Meat = Satin(0x6E3A22),
        Cheese = Lacquer(0xFFC21A), Ketchup = Lacquer(0xE8392F), Window = Glass(0x2B5C8C), Gleam = Satin(0x8ED6F6);

    /// <summary>The upper bun, from its cut to its top: height, and how far it reaches to the side and along.</summary>
    static readonly (float Height, float Across, float Along)[] Dome =
        [(1.27f, .96f, 1.9f), (1.34f, 1.06f, 2.02f), (1.55f, 1.05f, 1.98f), (1.78f, .92f, 1.76f), (1.96f, .7f, 1.38f), (2.06f, .4f, .84f), (2.1f, .11f, .26f)];

    private protected override void Dress(MeshBuilder mesh)
    {
        int round = mesh.Steps(44, 14, 10), wavy = mesh.Steps(60, 24, 12);
        mesh.Loft([Slice(.3f, .82f, 1.7f, round), Slice(.55f, 1.07f, 2.06f, round), Slice(.8f, 1, 1.95f, round)], [Crust, Bun], Caps.Bottom);
        if (mesh.FromAfar)
            mesh.Loft([Slice(.8f, 1.1f, 2.1f, round), Slice(.93f, 1.1f, 2.1f, round)], [Lettuce], Caps.None);
        else
            mesh.Loft([Slice(.79f, 1.04f, 2, wavy), Slice(.84f, 1.18f, 2.2f, wavy, .07f), Slice(.9f, 1.16f, 2.17f, wavy, .07f), Slice(.93f, .94f, 1.9f, wavy)],
                [Lettuce.Shade(.85f), Lettuce, Lettuce], Caps.None);
        mesh.Loft([Slice(.92f, 1.02f, 2, round), Slice(.97f, 1.1f, 2.1f, round), Slice(1.18f, 1.08f, 2.06f, round)], [Meat], Caps.Top);
        Melt(mesh);
        mesh.Loft([Slice(1.18f, 1.07f, 2, round), Slice(1.28f, 1.05f, 1.98f, round)], [Ketchup], Caps.None);
        var rings = mesh.CloseUp ? Dome : mesh.FromAfar ? [Dome[1], Dome[3], Dome[6]] : [Dome[1], Dome[2], Dome[3], Dome[4], Dome[6]];
        mesh.Loft([.. rings.Select(ring => Slice(ring.Height, ring.Across, ring.Along, round))],
            mesh.CloseUp ? [Crust, Bun, Bun, Crown] : [Bun, Crown], Caps.Top);
        Windows(mesh);
        Sesame(mesh);
        // A pickle for a flag, on a toothpick.
        mesh.Tube([new(0, 2.05f, .2f), new(0, 2.6f, .2f)], .025f, 0xE8C48A, sides: mesh.Steps(8, 3, 3))
            .Egg(new(0, 2.62f, .2f), new(.17f), Lacquer(0x8CBF2A)).Egg(new(0, 2.8f, .2f), new(.07f), Ketchup, 2);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .6f, .58f, -2), .19f);
            mesh.TailLamp(new(side * .6f, .6f, 2), .12f);
        }
        mesh.Bumper(2.14f, .36f, .92f, 1);
        mesh.Bumper(2.14f, .36f, .92f, -1);
        if (mesh.CloseUp)
            mesh.Grille(2.06f, .56f, .7f, .2f, 3);
    }

    /// <summary>Longer than wide, as cars are.</summary>
    static Vector3[] Slice(float height, float across, float along, int steps, float wave = 0)
    {
        var ring = new Vector3[steps];
        for (var i = 0; i < steps; i++)
            ring[i] = On(i * Tau / steps, height + wave * Sin(i * Tau / 6), across, along);
        return ring;
    }

    static Vector3 On(float angle, float height, float across, float along)
    {
        var (sin, cos) = SinCos(angle);
        return new(Sign(cos) * Pow(Abs(cos), .8f) * across, height, Sign(sin) * Pow(Abs(sin), .8f) * along);
    }

    /// <summary>A slice of cheese that lies askew: its corners hang down.</summary>
    static void Melt(MeshBuilder mesh)
    {
        var cells = mesh.Steps(28, 6, 4);
        using (mesh.Soft(60))
            for (var i = 0; i < cells; i++)
                for (var j = 0; j < cells; j++)
                {
                    Vector3 a = At(i, j), b = At(i + 1, j), c = At(i + 1, j + 1), d = At(i, j + 1);
                    // The tomato covers this piece of the cheese.
                    if (Covered(a) && Covered(b) && Covered(c) && Covered(d))
                        continue;
                    mesh.Quad(a, b, c, d, Cheese).Quad(d, c, b, a, Cheese);
                }

        static bool Covered(Vector3 corner) => Abs(corner.X) < .7f && Abs(corner.Z) < 1.5f;

        Vector3 At(int i, int j)
        {
            float u = i * 2f / cells - 1, v = j * 2f / cells - 1, x = (u + v) * .88f, z = (u - v) * 1.56f;
            var away = Pow(Pow(Abs(x) / 1.02f, 2.5f) + Pow(Abs(z) / 1.94f, 2.5f), 1 / 2.5f);
            return away <= 1 ? new(x, 1.185f, z) : new(x / away * 1.1f, 1.185f - Pow(Math.Max(0, away - 1.08f), .9f) * 1.05f, z / away * 1.09f);
        }
    }

    static void Windows(MeshBuilder mesh)
    {
        const float front = -PI / 2;
        Pane(front, .86f, 1.05f, 3.35f, Chrome, .02f);
        Pane(front, .8f, 1.15f, 3.2f, Window, .045f);
        foreach (var side in new[] { 0, PI })
        {
            Pane(side, .4f, 1.25f, 3, Chrome, .02f);
            Pane(side, .35f, 1.38f, 2.85f, Window, .045f);
        }
        if (!mesh.CloseUp)
            return;
        Pane(front - .3f, .12f, 1.4f, 2.95f, Gleam, .06f);
        Pane(front - .07f, .045f, 1.4f, 2.95f, Gleam, .06f);

        // Cut out of the bun, between two of its rings, with corners rounded off.
        void Pane(float middle, float half, float low, float high, Finish finish, float lift)
        {
            if (!mesh.CloseUp && finish == Chrome)
                return;
            var (steps, rows) = (mesh.Steps(14, 5, 2), mesh.Steps(4, 2, 1));
            using (mesh.Soft())
                for (var i = 0; i < steps; i++)
                    for (var row = 0; row < rows; row++)
                        mesh.Quad(At(i, row + 1), At(i + 1, row + 1), At(i + 1, row), At(i, row), finish);

            Vector3 At(int i, int row)
            {
                var (angle, corner) = (middle + half * (i * 2f / steps - 1), Pow(Abs(i * 2f / steps - 1), 5) * (high - low));
                return Bulge(angle, float.Lerp(low + corner * .2f, high - corner * .34f, row / (float)rows), mesh.CloseUp ? lift : lift * 2);
            }
        }
    }

    static void Sesame(MeshBuilder mesh)
    {
        var random = new Random(3);
        for (var i = mesh.Steps(46, 12, 0); i > 0; i--)
        {
            var place = Bulge(random.NextSingle() * Tau, 3.3f + random.NextSingle() * 2.5f, .01f);
            using (mesh.At(place.X, place.Y, place.Z, random.Next(360)))
                if (mesh.CloseUp)
                    mesh.Ball(default, new(.085f, .035f, .05f), Satin(0xFFF3D6), 1);
                else
                    mesh.Flat(Side.Lying(new(0, .04f, 0), .2f, .12f), 0xFFF3D6);
        }
    }

    /// <summary>A place on the upper bun, by the number of its ring.</summary>
    static Vector3 Bulge(float angle, float ring, float lift)
    {
        var i = Math.Clamp((int)ring, 0, Dome.Length - 2);
        var (low, high) = (Dome[i], Dome[i + 1]);
        var place = Vector3.Lerp(On(angle, low.Height, low.Across, low.Along), On(angle, high.Height, high.Across, high.Along), ring - i);
        return place + Vector3.Normalize(new(place.X / 1.2f, (place.Y - 1.2f) * 1.1f, place.Z / 3.2f)) * lift;
    }
}
