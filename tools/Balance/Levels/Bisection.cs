namespace Balance;

/// <summary>Finds the number from which on a condition no longer holds.</summary>
static class Bisection
{
    public static double Find(double low, double high, Func<double, bool> isBelow, int steps = 60)
    {
        for (var i = 0; i < steps; i++)
        {
            var middle = (low + high) / 2;
            if (isBelow(middle))
                low = middle;
            else
                high = middle;
        }
        return (low + high) / 2;
    }
}
