namespace Game;

/// <summary>Turns plain numbers into amounts of money.</summary>
public static class SafeDoubleExt
{
    public static SafeDouble AsSafeDouble(this double value) => new(value);
    public static SafeDouble AsSafeDouble(this float value) => new(value);
    public static SafeDouble AsSafeDouble(this int value) => new(value);
}
