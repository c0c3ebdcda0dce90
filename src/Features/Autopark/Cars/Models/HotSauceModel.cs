using static System.MathF;
using static Engine.Finish;
using static Art.Shell;
using static Art.Trimmings;

namespace Features;

/// <summary>A hot rod with twelve inches of blower, and flames where other cars have manners.</summary>
sealed class HotSauceModel() : ShowCarModel("Hot Sauce",
    new ShowWheel(1.32f, .89f, .4f, .28f) { Wall = Tyre, Disc = Black, Cap = Yellow, Spokes = 5 },
    new(-1.25f, .9f, .47f, .38f) { Wall = Tyre, Disc = Black, Cap = Yellow, Spokes = 5 })
{
    static readonly Finish Red = Lacquer(0xD8222C), Orange = Lacquer(0xFF7A12), Yellow = Lacquer(0xFFD02E), Tyre = 0x24252C;

    static readonly Shell Body = new()
    {
        Rear = -2.1f, Nose = 2.1f, Round = .3f, EndWidth = .93f, EndHeight = .8f,
        Width = Line((-2.1f, .97f), (-1.3f, 1.08f), (-.2f, 1), (1.3f, 1.04f), (2.1f, .96f)),
        Sill = Line((-2.1f, .44f), (-1.7f, .32f), (1.7f, .3f), (2.1f, .34f)),
        Shoulder = Line((-2.1f, .9f), (-1.3f, .86f), (0, .78f), (1.3f, .8f), (2.1f, .74f)),
        Fender = Line((-2.1f, 1.06f), (-1.3f, 1.06f), (-.3f, .98f), (1.3f, .98f), (1.8f, .92f), (2.1f, .84f)),
        Ridge = Line((-2.1f, 1.04f), (-1.3f, 1.03f), (0, 1), (1.2f, 1.03f), (1.8f, .96f), (2.1f, .88f)),
        Arches = [(-1.25f, .45f, .55f), (1.32f, .39f, .48f)],
    };

    /// <summary>How far up the body each tongue lies, how wide it is, and how far back it reaches.</summary>
    static readonly (float Up, float Half, float End)[] Tongues =
        [(.75f, .42f, .55f), (1.55f, .48f, -.35f), (2.35f, .4f, .15f), (3.05f, .34f, -.1f), (3.75f, .38f, .62f), (4.5f, .34f, .8f)];

    private protected override void Dress(MeshBuilder mesh)
    {
        Body.Skin(mesh, new(Widest, Red, 4), new(FenderTop, Red, 4), new(Middle, Red, 6));
        // The yellow flames lie in the orange ones.
        Flames(mesh, Orange, 0, .006f);
        Flames(mesh, Yellow, .34f, .011f);
        Body.Door(mesh, -.75f, .45f, Red);
        mesh.Belly(-1.9f, 1.9f, .8f);
        mesh.Cabin(.98f, 1.45f, 1, (-1.55f, .5f), (-.8f, -.12f), .2f, Red, Red, (.22f, .5f), (.55f, .9f));
        mesh.Grille(2.08f, .62f, 1.3f, .2f, 4);
        mesh.Bumper(2.16f, .52f, .98f, -1);
        foreach (var side in new[] { 1, -1 })
        {
            mesh.HeadLamp(new(side * .74f, .68f, -2.06f), .13f);
            mesh.Box(new(side * .62f, .78f, 2.1f), new(.5f, .16f, .08f), Lamp(0xF0281E), .04f);
            // Pipes along the sill.
            mesh.Tube([new(side * .95f, .52f, -.85f), new(side * 1.06f, .3f, -.6f), new(side * 1.08f, .27f, .4f), new(side * 1.12f, .27f, .62f)], .07f, Chrome,
                sides: mesh.Steps(10, 3, 3));
        }
        mesh.Box(new(0, 1.2f, 1.98f), new(1.9f, .07f, .36f), Red.Shade(.85f), .03f);
        Blower(mesh);
        if (!mesh.CloseUp)
            return;
        Body.Lips(mesh, Red.Shade(.8f), .03f);
        foreach (var side in new[] { 1, -1 })
            mesh.Box(new(side * .7f, 1, 1.95f), new(.07f, .22f, .2f), Red.Shade(.7f));
    }

    static void Flames(MeshBuilder mesh, Finish finish, float shrink, float lift)
    {
        foreach (var (up, half, tip) in Tongues)
        {
            var end = tip + shrink * .8f;
            Body.Patch(mesh, finish, end, 2.02f, ahead => up - Spread(ahead), ahead => Min(Middle, up + Spread(ahead)), 18, 2, lift);

            float Spread(float ahead) => half * (1 - shrink) * Pow(Math.Clamp((ahead - end) / 1.3f, 0, 1), .75f) * (1 + .16f * Sin(ahead * 6));
        }
    }

    /// <summary>The blower, which stands out of the bonnet and breathes.</summary>
    static void Blower(MeshBuilder mesh)
    {
        mesh.Box(new(0, .98f, -1.15f), new(.52f, .2f, .78f), Chrome, .05f).Box(new(0, 1.16f, -1.15f), new(.6f, .13f, .7f), DarkChrome, .04f)
            .Box(new(0, 1.31f, -1.2f), new(.66f, .2f, .48f), Chrome, .07f, new(1.1f, 1.1f));
        if (!mesh.CloseUp)
            return;
        for (var rib = 0; rib < 5; rib++)
            mesh.Box(new(0, 1.17f, -1.43f + rib * .14f), new(.63f, .14f, .05f), Chrome, .02f);
        foreach (var x in new[] { -.2f, 0, .2f })
            using (mesh.At(x, 1.43f, -1.47f, pitch: 90))
                mesh.Cylinder(default, .085f, .05f, Yellow, sides: 16);
    }
}
