using System.Numerics;

namespace Engine;

/// <summary>What a tween needs to know about its kind of value.</summary>
sealed record Arithmetic<T>(Func<T, T, double, T> Between)
{
    /// <summary>Goes on beyond both ends for progress below 0 and above 1.</summary>
    public static readonly Arithmetic<T> Default = (Arithmetic<T>)(Find() ??
        throw new NotSupportedException($"A tween can't change a {typeof(T).Name}; let it change a number that your setter turns into one."));

    static object? Find() => default(T) switch
    {
        float => new Arithmetic<float>((a, b, t) => (float)(a + (b - (double)a) * t)),
        double => new Arithmetic<double>((a, b, t) => a + (b - a) * t),
        int => new Arithmetic<int>((a, b, t) => (int)Math.Round(a + (b - (double)a) * t)),
        Vector2 => new Arithmetic<Vector2>((a, b, t) => a + (b - a) * (float)t),
        Vector3 => new Arithmetic<Vector3>((a, b, t) => a + (b - a) * (float)t),
        Vector4 => new Arithmetic<Vector4>((a, b, t) => a + (b - a) * (float)t),
        Color => new Arithmetic<Color>((a, b, t) => Color.Lerp(a, b, (float)t)),
        Quaternion => new Arithmetic<Quaternion>((a, b, t) => Quaternion.Slerp(a, b, (float)t)),
        _ => null,
    };
}
