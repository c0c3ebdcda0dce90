using static System.MathF;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>A pickup, last washed in 1967. The rust holds her together.</summary>
sealed class RustyModel() : ShowCarModel("Rusty 67",
    new ShowWheel(1.25f, .88f, .45f, .27f) { Wall = Tyre, Disc = Brass, Cap = Cream }, new(-1.25f, .88f, .45f, .27f) { Wall = Tyre, Disc = Brass, Cap = Cream })
{
    static readonly Finish Paint = Lacquer(0x6FA89A), Rust = 0xB5602E, OldRust = 0x8C4422, Wood = 0xC98A4B, Cream = Satin(0xFFF3DC), Brass = Satin(0xD8B04A), Tyre = 0x24252C;

    static readonly Shell Body = new()
    {
        Rear = -2.1f, Nose = 2.05f, Round = .34f, EndWidth = .9f, EndHeight = .78f,
        Width = Line((-2.1f, .94f), (-1.25f, 1.06f), (-.4f, .94f), (.3f, .94f), (1.25f, 1.06f), (2.05f, .92f)),
        Sill = Line((-2.1f, .5f), (-1.7f, .4f), (1.6f, .38f), (2.05f, .5f)),
        Shoulder = Line((-2.1f, .78f), (-1.25f, .86f), (0, .8f), (1.25f, .84f), (2.05f, .74f)),
        Fender = Line((-2.1f, .9f), (-1.25f, 1.06f), (-.4f, 1.04f), (.4f, 1.04f), (1.25f, 1), (1.8f, .9f), (2.05f, .8f)),
        Ridge = Line((-2.1f, 1), (-.5f, 1.05f), (.5f, 1.28f), (1.25f, 1.25f), (1.8f, 1.16f), (2.05f, 1.05f)),
        FenderShare = Line((-2.1f, .8f), (0, .88f), (1.25f, .76f), (2.05f, .74f)),
        BonnetShare = Line((-2.1f, .6f), (0, .6f), (1.25f, .46f), (2.05f, .42f)),
        Arches = [(-1.25f, .44f, .53f), (1.25f, .44f, .53f)],
    };

    /// <summary>Where the rust has come through.</summary>
    static readonly (float Rear, float Nose, float Low, float High, Finish Look)[] Spots =
    [
        (-2, -1, 2.5f, 3.1f, Rust), (.6f, 1.5f, 2.5f, 3.2f, Rust), (-.6f, .2f, .1f, .8f, Rust), (1.2f, 1.9f, 4.1f, 4.8f, Rust),
        (-1.9f, -1.4f, 2.6f, 2.95f, OldRust), (.85f, 1.25f, 2.7f, 3, OldRust),
    ];

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(Widest, Paint, 4), new(FenderTop, Paint, 4), new(Middle, Paint, 6));
        foreach (var (rear, nose, low, high, look) in mesh.CloseUp ? Spots : Spots[..4])
        {
            Body.Patch(mesh, look, rear, nose, ahead => (low + high) / 2 - Spread(ahead), ahead => (low + high) / 2 + Spread(ahead), 16, 2, look == Rust ? .006f : .01f);

            float Spread(float ahead)
            {
                var along = Math.Clamp((ahead - rear) / (nose - rear), 0, 1) * 2 - 1;
                return (high - low) / 2 * Sqrt(1 - along * along) * (1 + .25f * Sin(ahead * 17));
            }
        }
        mesh.Belly(-1.9f, 1.8f, .78f);
        mesh.Cabin(1.06f, 1.92f, .96f, (-.42f, .72f), (-.3f, .42f), .1f, Paint, Paint, (.16f, .84f));
        Bed(mesh);
        foreach (var side in new[] { 1, -1 })
            mesh.HeadLamp(new(side * .72f, .86f, -1.94f), .16f);
        mesh.Bumper(2.12f, .46f, .96f, 1);
        if (!mesh.CloseUp)
            return;
        Body.Lips(mesh, Rust, .026f);
        Body.Door(mesh, -.38f, .62f, Paint);
        for (var i = -2; i <= 2; i++)
            mesh.Box(new(i * .11f, .62f, -2.02f), new(.06f, .42f, .08f), DarkChrome, .02f);
        mesh.TailLamp(new(-.78f, .72f, 2.1f), .09f);
        mesh.Flat(Side.Upright(new(.3f, .6f, 2.13f), .46f, .2f), 0xF4F1E0);
    }

    /// <summary>The bed: planks, and a load for the next town.</summary>
    static void Bed(MeshBuilder mesh)
    {
        mesh.Box(new(0, 1, 1.28f), new(1.76f, .05f, 1.55f), 0x6A4226);
        for (var plank = 0; plank < mesh.Steps(2, 1, 1); plank++)
        {
            var (y, high) = (1.06f + plank * .22f, mesh.CloseUp ? .17f : .36f);
            foreach (var side in new[] { 1, -1 })
                mesh.Box(new(side * .88f, y, 1.25f), new(.07f, high, 1.62f), Wood, .02f);
            mesh.Box(new(0, y, 2.04f), new(1.82f, high, .07f), Wood, .02f);
        }
        mesh.Box(new(-.3f, 1.05f, 1.2f), new(.85f, .5f, .7f), 0xE8C24A, .1f).Box(new(.42f, 1.05f, 1.1f), new(.55f, .6f, .55f), Wood, .04f);
        if (!mesh.CloseUp)
            return;
        foreach (var side in new[] { 1, -1 })
            foreach (var z in new[] { .5f, 1.95f })
                mesh.Box(new(side * .93f, 1, z), new(.07f, .54f, .1f), 0x8A5A30, .02f);
        // Straw doesn't stay where it is put.
        var random = new Random(67);
        for (var i = 0; i < 26; i++)
            using (mesh.At(-.3f + (random.NextSingle() - .5f) * .8f, 1.54f, 1.2f + (random.NextSingle() - .5f) * .66f, random.Next(360), pitch: random.Next(-20, 30)))
                mesh.Box(default, new(.015f, .015f, .22f), 0xF4DC7A);
    }
}
