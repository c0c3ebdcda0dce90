namespace Engine;

/// <summary>Colours that fade into one another, in the order of their places from 0 to 1.</summary>
public sealed class Gradient(params ReadOnlySpan<(float At, Color Color)> stops)
{
    readonly (float At, Color Color)[] _stops = stops.ToArray();

    public Color At(float place)
    {
        if (place <= _stops[0].At)
            return _stops[0].Color;
        for (var i = 1; i < _stops.Length; i++)
            if (place < _stops[i].At)
                return Color.Lerp(_stops[i - 1].Color, _stops[i].Color, (place - _stops[i - 1].At) / (_stops[i].At - _stops[i - 1].At));
        return _stops[^1].Color;
    }
}
