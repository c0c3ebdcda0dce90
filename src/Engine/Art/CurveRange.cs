namespace Engine;

/// <summary>A range between two numbers or two curves, in which each particle has its own place. A plain number is a range without width.</summary>
public readonly struct CurveRange
{
    readonly float _low, _high;
    readonly Curve? _lowCurve, _highCurve;

    public CurveRange(float low, float high) => (_low, _high) = (low, high);
    public CurveRange(Curve low, Curve high) => (_lowCurve, _highCurve) = (low, high);

    /// <param name="time">From 0 to 1, along the curves.</param>
    /// <param name="blend">From 0 to 1, from the lower to the upper end.</param>
    public float At(float time, float blend) => float.Lerp(_lowCurve?.At(time) ?? _low, _highCurve?.At(time) ?? _high, blend);

    public static implicit operator CurveRange(float value) => new(value, value);
    public static implicit operator CurveRange((float Low, float High) ends) => new(ends.Low, ends.High);
    public static implicit operator CurveRange(Curve curve) => new(curve, curve);
}
