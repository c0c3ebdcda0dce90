namespace Engine;

/// <summary>The way to another state, open when all its conditions hold.</summary>
public sealed class AnimatorTransition(string to, params AnimatorCondition[] when)
{
    public string To => to;
    public IReadOnlyList<AnimatorCondition> When => when;

    /// <summary>The state from which it leads; any, if none is named.</summary>
    public string? From { get; init; }

    /// <summary>Only once the state has played to its end.</summary>
    public bool AtEnd { get; init; }

    /// <summary>Seconds in which one pose turns into the other.</summary>
    public float Fade { get; init; } = .2f;

    internal AnimatorState Target { get; set; }
    internal int[] Parameters { get; set; }

    internal bool IsOpen(AnimatorState from, bool ended, AnimatorValues values)
    {
        if (From is null ? AtEnd && from == Target : From != from.Name)
            return false;
        if (AtEnd && !ended)
            return false;
        for (var i = 0; i < when.Length; i++)
            if (!when[i].Holds(values[Parameters[i]]))
                return false;
        return true;
    }
}

/// <summary>A parameter between two bounds, both included.</summary>
public readonly record struct AnimatorCondition(string Parameter, float Min, float Max)
{
    /// <summary>A trigger or flag that is set.</summary>
    public static AnimatorCondition On(string parameter) => new(parameter, 1, 1);
    public static AnimatorCondition Off(string parameter) => new(parameter, 0, 0);
    public static AnimatorCondition Is(string parameter, int value) => new(parameter, value, value);

    internal bool Holds(float value) => value >= Min && value <= Max;
}
