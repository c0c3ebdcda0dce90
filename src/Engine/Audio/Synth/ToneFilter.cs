namespace Engine;

/// <summary>Lets a part of the frequencies through. Its corner may move while it works.</summary>
public sealed class ToneFilter(double resonance = .7)
{
    double _band, _low, _corner, _g;

    /// <summary>What lies below the corner.</summary>
    public double Low(double input, double corner)
    {
        Step(input, corner);
        return _low;
    }

    /// <summary>What lies around the corner; the higher the resonance, the closer.</summary>
    public double Band(double input, double corner)
    {
        Step(input, corner);
        return _band / resonance;
    }

    /// <summary>What lies above the corner.</summary>
    public double High(double input, double corner)
    {
        Step(input, corner);
        return input - _band / resonance - _low;
    }

    void Step(double input, double corner)
    {
        if (corner != _corner)
            (_corner, _g) = (corner, Math.Tan(Math.PI * Math.Min(corner, Sound.Rate * .45) / Sound.Rate));
        var g = _g;
        var high = (input - (1 / resonance + g) * _band - _low) / (1 + g * (g + 1 / resonance));
        var band = g * high + _band;
        var low = g * band + _low;
        _band = g * high + band;
        _low = g * band + low;
    }
}
