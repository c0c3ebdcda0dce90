namespace Offers;

/// <summary>The face of a meter: what it pays a day, in a ring with a part for each day.</summary>
static class PassDial
{
    public static Node Build(Kit kit, DailyPass pass, int daysDone, float size)
    {
        var dial = Node.Ui("dial").Sized(size, size).With(
            Picture(Ring(pass.Days, daysDone), size, size).Fill(), kit.Icon(Icon.Gem, size * .38f).At(Corner.Top, 0, -size * .12f),
            kit.Value($"{pass.Daily[0].ForLater().GetIntAmount()}", Letters.Outlined(size * .28f, 0x123C8A)).Sized(size * .7f, size * .32f).At(Corner.Center, 0, -size * .11f),
            kit.Text("pass_a_day", Letters.Value(size * .11f, 0x123C8A)).Sized(size * .5f, size * .14f).At(Corner.Bottom, 0, size * .12f));
        return dial;
    }

    static Sprite Ring(int days, int done) => new($"{done} of {days} days", new(300, 300, canvas =>
    {
        canvas.Fill(Shape.Circle(150, 150, 146), 0xFFFFFF, 0xDCEBFF);
        var step = 360f / days;
        for (var i = 0; i < days; i++)
        {
            // Short parts need wider gaps between them, or they run together.
            var gap = step * (days > 10 ? .45f : .15f);
            var (sinA, cosA) = MathF.SinCos(float.DegreesToRadians(i * step + gap / 2));
            var (sinB, cosB) = MathF.SinCos(float.DegreesToRadians((i + 1) * step - gap / 2));
            using var arc = Shape.Path($"M{150 + sinA * 130} {150 - cosA * 130} A130 130 0 0 1 {150 + sinB * 130} {150 - cosB * 130}");
            canvas.Line(arc, 20, i < done ? 0x2FB53Au : 0x8FC4F4u);
        }
    }));
}
