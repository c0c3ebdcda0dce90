using System.Globalization;

namespace Game;

/// <summary>
/// An amount of money, always finite: whatever would give infinity or no number fails at once instead of spreading through
/// the economy and the saves.
/// </summary>
public readonly struct SafeDouble : IEquatable<SafeDouble>, IComparable<SafeDouble>, IFormattable
{
    // More digits show the noise of binary fractions: 0.1 + 0.2 has to read 0.3.
    const string GeneralFormat = "G15";

    readonly double _value;

    /// <exception cref="ArgumentException">The value is not finite.</exception>
    public SafeDouble(double value) =>
        _value = CheckValueForSafety(value) ? value : throw new ArgumentException("Invalid value");

    /// <summary>The smallest amount above nothing.</summary>
    public static SafeDouble Epsilon => new(double.Epsilon);

    public static SafeDouble Zero => default;
    public static SafeDouble One => new(1);
    public static SafeDouble Default => default;

    public static bool CheckValueForSafety(double value) => double.IsFinite(value);

    public double GetValue() => _value;

    /// <summary>The whole part of the amount. Beyond the range of an int it is the nearest int.</summary>
    public int AsInt() => (int)Math.Clamp(_value, int.MinValue, int.MaxValue);

    /// <summary>How far the amount lies on the way from a to b: 0 at a, 1 at b.</summary>
    public SafeDouble InvLerp(SafeDouble a, SafeDouble b) => (this - a) / (b - a);

    public static SafeDouble operator +(SafeDouble a, SafeDouble b) => new(a._value + b._value);
    public static SafeDouble operator -(SafeDouble a, SafeDouble b) => new(a._value - b._value);
    public static SafeDouble operator *(SafeDouble a, SafeDouble b) => new(a._value * b._value);
    public static SafeDouble operator /(SafeDouble a, SafeDouble b) => new(a._value / b._value);
    public static SafeDouble operator -(SafeDouble a) => new(-a._value);

    public static bool operator <(SafeDouble a, SafeDouble b) => a._value < b._value;
    public static bool operator >(SafeDouble a, SafeDouble b) => a._value > b._value;
    public static bool operator <=(SafeDouble a, SafeDouble b) => a._value <= b._value;
    public static bool operator >=(SafeDouble a, SafeDouble b) => a._value >= b._value;
    public static bool operator ==(SafeDouble a, SafeDouble b) => a._value == b._value;
    public static bool operator !=(SafeDouble a, SafeDouble b) => a._value != b._value;

    public static SafeDouble Abs(SafeDouble amount) => new(Math.Abs(amount._value));
    public static SafeDouble Max(SafeDouble a, SafeDouble b) => a > b ? a : b;
    public static SafeDouble Min(SafeDouble a, SafeDouble b) => a < b ? a : b;

    /// <summary>To the nearest whole number; halves go to the even one.</summary>
    public static SafeDouble Round(SafeDouble amount) => new(Math.Round(amount._value));

    public static SafeDouble Truncate(SafeDouble amount) => new(Math.Truncate(amount._value));
    public static SafeDouble Pow(double x, double y) => new(Math.Pow(x, y));

    public bool Equals(SafeDouble other) => _value == other._value;
    public override bool Equals(object? other) => other is SafeDouble amount && Equals(amount);
    public override int GetHashCode() => _value.GetHashCode();
    public int CompareTo(SafeDouble other) => _value.CompareTo(other._value);

    /// <summary>Up to 15 digits, with a point whatever the system's language.</summary>
    public override string ToString() => ToString(null, CultureInfo.InvariantCulture);

    public string ToString(string? format, IFormatProvider? provider = null) =>
        _value.ToString(string.IsNullOrEmpty(format) ? GeneralFormat : format, provider ?? CultureInfo.InvariantCulture);
}
