namespace Engine;

/// <summary>How scrolled content moves along one axis, between 0 and the end of its range.</summary>
static class ScrollMotion
{
    /// <summary>The share of the speed that is left after a second.</summary>
    const float Drag = .135f;
    const float SpringTime = .1f;

    /// <summary>The share of the finger's way that the content follows just beyond an end.</summary>
    const float Give = .55f;

    /// <summary>Without a finger it runs on, and springs back from beyond its ends.</summary>
    public static float Run(float offset, ref float velocity, float range, float seconds)
    {
        var end = Math.Clamp(offset, 0, range);
        if (offset != end)
            return Spring(offset, end, ref velocity, seconds);
        velocity *= MathF.Pow(Drag, seconds);
        if (MathF.Abs(velocity) < 4)
            velocity = 0;
        return offset + velocity * seconds;
    }

    /// <summary>Beyond an end the content follows the finger less and less.</summary>
    public static float Stretched(float offset, float range, float window)
    {
        var end = Math.Clamp(offset, 0, range);
        var over = MathF.Abs(offset - end);
        return end + MathF.Sign(offset - end) * (1 - 1 / (over * Give / window + 1)) * window;
    }

    /// <summary>Where the finger would be that holds the content here.</summary>
    public static float Unstretched(float offset, float range, float window)
    {
        var end = Math.Clamp(offset, 0, range);
        var share = Math.Min(.95f, MathF.Abs(offset - end) / window);
        return end + MathF.Sign(offset - end) * (1 / (1 - share) - 1) / Give * window;
    }

    /// <summary>A spring that doesn't swing, exact for steps of any length.</summary>
    static float Spring(float from, float to, ref float velocity, float seconds)
    {
        const float strength = 2 / SpringTime;
        var way = from - to;
        var push = (velocity + strength * way) * seconds;
        var fade = MathF.Exp(-strength * seconds);
        velocity = (velocity - strength * push) * fade;
        var rest = (way + push) * fade;
        if (MathF.Abs(rest) > .5f || MathF.Abs(velocity) > 20)
            return to + rest;
        velocity = 0;
        return to;
    }
}
