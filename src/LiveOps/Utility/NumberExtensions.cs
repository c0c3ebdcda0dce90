namespace LiveOps;

/// <summary>Compares prices and scores without minding the last digits.</summary>
public static class NumberExtensions
{
    public static bool AlmostEquals(this float first, float second, float tolerance = 0.0001f) => MathF.Abs(first - second) < tolerance;

    public static bool AlmostEquals(this double first, double second, double tolerance = 0.000001) => Math.Abs(first - second) < tolerance;
}
