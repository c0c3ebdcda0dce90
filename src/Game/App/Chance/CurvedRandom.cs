namespace Game;

/// <summary>Draws numbers that come the more often the higher a curve from 0 to 1 stands over them.</summary>
public sealed class CurvedRandom
{
    const int Samples = 256;

    readonly float[] _sums = new float[Samples];

    public CurvedRandom(Curve density)
    {
        var sum = 0f;
        for (var i = 0; i < Samples; i++)
            _sums[i] = sum += MathF.Max(0, density.At(i / (Samples - 1f)));
    }

    /// <summary>Between both ends; evenly where the curve is nowhere above 0.</summary>
    public float Range(float min, float max)
    {
        var random = Runtime.Current.Random;
        if (_sums[^1] <= 0)
            return random.Range(min, max);
        var target = random.Range(0f, _sums[^1]);
        var next = Array.FindIndex(_sums, sum => sum >= target);
        var before = next == 0 ? 0 : _sums[next - 1];
        var place = next == 0 ? 0 : next - 1 + (target - before) / (_sums[next] - before);
        return float.Lerp(min, max, place / (Samples - 1));
    }
}
