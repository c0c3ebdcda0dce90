namespace Events;

/// <summary>Dolly on her drum, and five ducks who want to get to the other side, always.</summary>
static class DuckCrossing
{
    const int Ducks = 5;

    /// <summary>The height of the drum on which Dolly stands, to look down on tanks.</summary>
    const float Drum = 1.2f;

    static readonly Sign Stop = SignPainter.Paint(1.06f, .6f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Toy.Red.Color));
        SignPainter.Text(canvas, "STOP", 53, 31, 100, 52, SignColors.Red);
    });

    public static readonly Prop Board = new("stop sign", mesh => mesh
        .Tube([new(0, 0, 0), new(0, 1.5f, 0)], .05f, 0xFFFFFF, sides: 6)
        .Panel(Side.Upright(new(0, 1.4f, .02f), 1.24f, 1.24f), 0xFFFFFF, .62f).Panel(Side.Upright(new(0, 1.46f, .04f), 1.12f, 1.12f), Toy.Red, .56f)
        .Picture(Side.Upright(new(0, 1.7f, .08f), 1.06f, .6f), Stop.UpperLeft, Stop.LowerRight, Finish.Sign(0xFFFFFF)));

    public static readonly Prop Model = new("duck crossing", mesh =>
    {
        for (var i = -4; i <= 4; i++)
            mesh.Flat(Side.Lying(new(i * .82f, GroundMarks.OnRoad, 0), .5f, 2.6f), i % 2 == 0 ? 0xFFFFFF : 0xFFCB3A);
        for (var i = 0; i < 4; i++)
            mesh.Cylinder(new(0, .05f + i * Drum / 4, -2.8f), .5f, Drum / 4, i % 2 == 0 ? Toy.Red : Toy.Cream, sides: 16, bevel: .05f, cap: Toy.Cream);
    })
    {
        Life = () =>
        {
            Node[] ducks = [.. Enumerable.Range(0, Ducks).Select(i => new Node("duck") { Animals.Duck.Moving().Scaled(i == 0 ? 1.9f : 1.1f) }.Turned(-90))];
            var dolly = Habit.Of(PlaygroundHosts.Dolly, "HandWavingShort", 9).At(0, Drum + .05f, -2.8f).Turned(180).Scaled(Physique.Scale * 1.7f);
            var board = Board.Moving().At(.9f, Drum + 1.3f, -2.6f).Scaled(1.35f);
            return [new Node("crossing") { new DuckWalk(ducks, board), ducks }, dolly, board];
        },
    };
}
