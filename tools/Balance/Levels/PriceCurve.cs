namespace Balance;

/// <summary>Prices that follow c + a·e^(b·level).</summary>
readonly record struct PriceCurve(double A, double B, double C)
{
    public double this[int level] => Math.Round(C + A * Math.Exp(B * level));

    public double[] Numbers => [A, B, C];

    /// <summary>The curve through three points, each a level and its price.</summary>
    public static PriceCurve Through((int Level, double Price) first, (int Level, double Price) second, (int Level, double Price) third)
    {
        var ratio = (third.Price - second.Price) / (second.Price - first.Price);
        var b = Bisection.Find(1e-4, 1,
            b => (Math.Exp(b * third.Level) - Math.Exp(b * second.Level)) / (Math.Exp(b * second.Level) - Math.Exp(b * first.Level)) < ratio);
        return Through(first, second, b);
    }

    /// <summary>The curve through two points that bends by so much. The less it does, the dearer is what lies between.</summary>
    public static PriceCurve Through((int Level, double Price) first, (int Level, double Price) second, double b)
    {
        var a = (second.Price - first.Price) / (Math.Exp(b * second.Level) - Math.Exp(b * first.Level));
        return new(Digits(a), Math.Round(b, 5), Digits(first.Price - a * Math.Exp(b * first.Level)));
    }

    static double Digits(double value) => double.Parse(value.ToString("G5"));
}
