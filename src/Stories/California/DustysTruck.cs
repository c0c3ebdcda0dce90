using static Engine.Finish;

namespace Stories;

/// <summary>Black with oil on its way down, pink and shining on its way up, and a little shorter after each wash.</summary>
sealed class DustysTruck(bool isWashed) : StockCarModel(isWashed ? "washed truck" : "oily truck")
{
    public static readonly CarKind Oily = new(new DustysTruck(isWashed: false)), Washed = new(new DustysTruck(isWashed: true));

    float Length => isWashed ? 2.2f : 4.4f;

    protected override CarShape Shape => CarShape.Truck with { Length = (.9f - Length, 2.6f), Axles = (1.6f - Length * .8f, 1.65f) };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        var mesh = car.Mesh;
        var middle = Length / 2 - .8f;
        Finish box = Satin(isWashed ? 0xFFE0F0 : 0x3A3248), edge = Satin(isWashed ? 0xFF8AC0 : 0x241C30);
        mesh.Box(new(0, .9f, middle), new(2.3f, 2.5f, Length), box, .16f).Box(new(0, .8f, middle), new(2.36f, .34f, Length + .04f), edge, .06f)
            .Box(new(0, 3.2f, middle), new(2.36f, .24f, Length + .04f), edge, .06f);
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * .85f, .95f, middle + Length / 2), new(.34f, .16f, .08f), Lamp(0xFF2A2A), .02f);
        if (isWashed)
            return;
        // Oil comes out at every seam.
        Finish oil = Satin(0x15101E);
        for (var i = 0; i < 11; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var (z, fall) = (middle - Length / 2 + .2f + i * .4f, .5f + .9f * MathF.Abs(MathF.Sin(i * 2.3f + side)));
                mesh.Tube([new(side * 1.08f, 3.44f, z), new(side * 1.2f, 3.3f, z), new(side * 1.2f, 3.3f - fall, z)], .13f, oil, .09f, 8)
                    .Ball(new(side * 1.2f, 3.28f - fall, z), new(.12f, .17f, .13f), oil, 2);
            }
    }
}
