using static Engine.Finish;

namespace Art;

/// <summary>Carries nothing but a billboard, which leans like a roof so that it is read from above too.</summary>
sealed class AdTruckModel() : StockCarModel("ad truck")
{
    static readonly Sign Slogan = SignPainter.Word("EAT!", 1.9f, .95f, SignColors.Orange);

    protected override CarShape Shape => new()
    {
        HalfWidth = 1.1f, Length = (-3.2f, 2.6f), Belt = 1.15f, Roof = 2.05f, Wedge = 0, Lean = .06f,
        Cabin = (.95f, 2.3f), Top = (1.02f, 1.9f), WheelRadius = .45f, Axles = (-2, 1.65f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Accent, (.14f, .86f));
        var mesh = car.Mesh;
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .95f, Shape.Belt, 1.15f, turn: -90 * side))
            using (mesh.At(pitch: 27))
            {
                mesh.Box(new(0, 0, -.06f), new(4, 2.1f, .12f), Satin(0xFFFFFF));
                mesh.Picture(Side.Upright(new(0, .1f, .012f), 3.8f, 1.9f), Slogan.UpperLeft, Slogan.LowerRight, Finish.Sign(0xFFFFFF));
            }
        for (var lamp = 0; lamp < 4; lamp++)
            mesh.Ball(new(0, 3.08f, lamp * 1.1f - .5f), new(.16f), Lamp(0xFFE27A), 0);
    }
}
