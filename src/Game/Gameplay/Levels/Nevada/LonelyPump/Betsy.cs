using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>Betsy, the one pump. She has stood here since before the road had a number.</summary>
static class Betsy
{
    static readonly Finish Red = Satin(0xE8402F), Cream = 0xFFF8E4, Rust = 0x9A5030, Dark = 0x2B2C33, Pink = 0xFF5C94;

    static readonly Prop Body = new("betsy", mesh =>
    {
        mesh.Box(default, new(1.35f, .22f, 1.05f), 0x8A93A6).Box(new(0, .2f, 0), new(1.15f, 1.3f, .85f), Red, .2f)
            .Box(new(0, 1.35f, 0), new(1.5f, 1.45f, 1), Red, .42f);
        mesh.Panel(Side.Upright(new(0, .72f, .425f), .8f, .46f), Cream, .1f);
        for (var i = -1; i <= 1; i++)
            mesh.Panel(Side.Upright(new(i * .2f, .82f, .44f), .13f, .26f), Dark, .03f);
        mesh.Panel(Side.Upright(new(-.3f, .28f, .425f), .4f, .3f), Rust, .12f).Panel(Side.Upright(new(-.1f, 1.22f, .425f), .5f, .1f), Rust)
            .Rock(new(-.55f, 2.62f, .15f), new(.3f, .12f, .3f), Rust, 3).Rock(new(.74f, 1.7f, 0), new(.06f, .3f, .3f), Rust, 5);
        Face(mesh);
        mesh.Cylinder(new(0, 2.74f, 0), .3f, .16f, Cream, sides: 12);
        using (mesh.At(0, 3.38f, 0, pitch: 24))
            Heart(mesh);
        Flower(mesh, new(.5f, 2.85f, .2f));
        // One hand on her hip.
        mesh.Tube([new(.55f, 1.2f, .1f), new(.78f, 1.1f, .3f), new(.8f, .75f, .5f), new(.45f, .55f, .55f)], .085f, Dark)
            .Box(new(.36f, .42f, .52f), new(.22f, .42f, .2f), 0xFFC62E, .05f);
    });

    /// <summary>Shines over the heart on her sign while that beats faster.</summary>
    static readonly Prop LitHeart = new("lit heart", mesh => mesh.Extrude(HeartShape, .24f, .3f, Neon(0xFF3C5C), .02f));

    /// <summary>Betsy among her flowers. She sways, for she hums.</summary>
    public static readonly Prop Corner = new("betsy's corner", mesh =>
    {
        foreach (var (x, z, size) in new[] { (-.75f, .5f, .42f), (.1f, .75f, .34f), (-.6f, -.4f, .4f) })
            Plants.Flowers(Pink).AddTo(mesh, x, z, x * 90, size);
    })
    {
        Life = () => [Body.Moving().Swaying(Vector3.UnitZ, 3, 2.4f)],
    };

    static Vector2[] HeartShape => [new(0, -.3f), new(.3f, .04f), new(.27f, .2f), new(.14f, .25f), new(0, .13f), new(-.14f, .25f), new(-.27f, .2f), new(-.3f, .04f)];

    /// <summary>Betsy's answer to whoever speaks to her: her heart beats three times. Ends with the last beat.</summary>
    /// <param name="level">The level on which Betsy stands.</param>
    public static async Task Answer(Node level, CancellationToken token)
    {
        if (level.Find(Body.Name) is not { } betsy)
            return;
        var heart = LitHeart.Moving().At(0, 3.38f).Turned(0, 24);
        betsy.Add(heart);
        try
        {
            for (var beat = 0; beat < 3; beat++)
            {
                Fx.Play(level, Fx.Pop(Icon.Heart, .9f, 1.6f), heart.Transform.ToWorld(new(beat * .4f - .4f, .5f, .4f)));
                await heart.ScaleTo(1.9f, .16f).From(Vector3.One).Ease(Ease.OutQuad).Link(heart).Wait(token);
                await heart.ScaleTo(1, .34f).Ease(Ease.OutQuad).Link(heart).Wait(token);
            }
        }
        finally
        {
            heart.Destroy();
        }
    }

    static void Face(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .33f, 2.2f, .42f), new(.32f, .36f, .2f), 0xFFFFFF)
                .Ball(new(side * .29f + .04f, 2.24f, .58f), new(.17f, .22f, .09f), 0x1B2545, 1)
                .Ball(new(side * .29f + .1f, 2.36f, .66f), new(.065f), 0xFFFFFF, 0)
                .Ball(new(side * .53f, 1.8f, .45f), new(.14f, .1f, .08f), 0xFFA08A, 0);
        mesh.Tube([new(-.24f, 1.78f, .5f), new(-.1f, 1.67f, .53f), new(.1f, 1.67f, .53f), new(.24f, 1.78f, .5f)], .05f, 0x5A1A18, sides: 4);
    }

    static void Heart(MeshBuilder mesh) => mesh
        .Extrude(Disc(.62f), -.16f, .14f, Red, .06f).Extrude(Disc(.48f), .1f, .18f, Cream, .03f)
        .Extrude(HeartShape, .16f, .23f, Red, .02f);

    static Vector2[] Disc(float radius) => [.. Ring.Circle(0, radius, 18).Select(point => new Vector2(point.X, point.Z))];

    static void Flower(MeshBuilder mesh, Vector3 place)
    {
        foreach (var petal in Ring.Circle(0, .17f, 5))
            mesh.Ball(place + petal, new(.12f), Pink, 0);
        mesh.Ball(place + new Vector3(0, .09f, 0), new(.1f), 0xFFE27A, 0);
    }
}
