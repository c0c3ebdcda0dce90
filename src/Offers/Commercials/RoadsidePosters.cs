using static Engine.Finish;

namespace Offers;

/// <summary>Commercials by the road. Each covers what is usually on its board.</summary>
static class RoadsidePosters
{
    /// <summary>For both boards of a truck. They lean like the truck's own.</summary>
    public static IReadOnlyList<Mesh> OnTrucks => field ??= Print("poster", (mesh, sign) =>
    {
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .95f, 1.15f, 1.15f, turn: -90 * side))
            using (mesh.At(pitch: 27))
                mesh.Picture(Side.Upright(new(0, .1f, .15f), 3.8f, 1.9f), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
    });

    public static IReadOnlyList<Mesh> OnBillboards => field ??= Print("board", (mesh, sign) =>
        mesh.Picture(Side.Upright(new(0, 3, .15f), 4.6f, 2.1f), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF)));

    static Mesh[] Print(string kind, Action<MeshBuilder, Art.Sign> paste)
    {
        return
        [
            Of("ROY'S TIRES", "NOW ROUND", SignColors.Green), Of("TOILET", "NEXT ONE: 180 MI", SignColors.Purple), Of("DOTTIE'S", "BRING A LADDER", SignColors.Red),
            Of("SUDS & SONS", "CLEANER. SMALLER.", SignColors.Blue), Of("STARLIGHT", "WALLS COST EXTRA", SignColors.Teal), Of("CRANE'S PAWN", "YOU'LL BE BACK", SignColors.Pink),
        ];

        Mesh Of(string name, string line, SignColors colors) => Stages.Model($"{kind} of {name}", mesh => paste(mesh, SignPainter.Paint(3.8f, 1.9f, canvas =>
        {
            SignPainter.Ground(canvas, 190, colors);
            SignPainter.Text(canvas, name, 190, 72, 340, 84, colors);
            SignPainter.Text(canvas, line, 190, 146, 340, 46, colors);
        })));
    }
}
