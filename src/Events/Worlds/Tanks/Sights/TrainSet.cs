namespace Events;

/// <summary>A toy train around the barracks. It is always quiet there: nap time.</summary>
static class TrainSet
{
    const float Radius = 4.2f, Round = 13;

    static readonly Prop Locomotive = new("locomotive", mesh => mesh
        .Box(new(0, .2f, 0), new(.95f, .3f, 1.7f), Toy.Red, .06f).Tube([new(0, .85f, -.75f), new(0, .85f, .3f)], .4f, Toy.Red, sides: 12)
        .Box(new(0, .5f, .52f), new(.95f, 1.05f, .62f), Toy.Blue, .06f)
        .Box(new(0, 1.52f, .52f), new(1.1f, .14f, .8f), Toy.Yellow, .04f).Cylinder(new(0, 1.15f, -.5f), .14f, .45f, Toy.Yellow, .22f, 10));

    public static readonly Prop Model = new("train set", mesh =>
    {
        for (var i = 0; i < 26; i++)
            using (mesh.At(turn: i * 360 / 26f))
                mesh.Flat(Side.Lying(new(0, .03f, Radius), .28f, 1.3f), Toy.Wood);
        GroundMarks.Rings(0x8A90A0, .12f, Radius - .35f, Radius + .35f).AddTo(mesh, 0, 0, y: .05f);
        mesh.Extrude([new(-1.9f, 0), new(1.9f, 0), new(0, 2.6f)], -1.7f, 1.5f, Toy.Green, .05f)
            .Extrude([new(-.75f, 0), new(.75f, 0), new(0, 1.9f)], 1.5f, 1.53f, 0x2B3A24, 0)
            .Tube([new(0, 2.5f, 1.5f), new(0, 3.5f, 1.5f)], .05f, 0xFFFFFF, sides: 5)
            .Board(SignPainter.Word("NAP TIME", 2.6f, .7f, SignColors.Green), 0, 2.6f, 1.56f, Toy.Cream, .1f, legs: false);
    })
    {
        Life = () =>
        [
            new Node("train") { Locomotive.Moving().Circling(new(Radius), Round), Wagon(Toy.Yellow, 1), Wagon(Toy.Blue, 2), Wagon(Toy.Mint, 3) }.At(0, .06f),
        ],
    };

    /// <summary>A wagon with a duck for a passenger.</summary>
    static Node Wagon(Finish paint, int place) => new Prop("wagon", mesh =>
    {
        mesh.Box(new(0, .2f, 0), new(.95f, .55f, 1.25f), paint, .07f);
        Animals.Duck.AddTo(mesh, 0, 0, 0, .95f, .66f);
    }).Moving().Circling(new(Radius), Round, behind: place * 23);
}
