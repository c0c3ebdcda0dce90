namespace Engine;

/// <summary>States of which one plays at a time, the first one to begin with.</summary>
public sealed class AnimatorLayer(string name, IReadOnlyList<AnimatorState> states, IReadOnlyList<AnimatorTransition> transitions)
{
    public IReadOnlyList<AnimatorState> States => states;

    /// <summary>The first one whose conditions hold is taken.</summary>
    public IReadOnlyList<AnimatorTransition> Transitions => transitions;

    /// <summary>The joints that this layer moves; all if none are named.</summary>
    public IReadOnlyList<string> Joints { get; init; } = [];

    internal AnimatorState Find(string state) =>
        states.FirstOrDefault(candidate => candidate.Name == state) ?? throw new ArgumentException($"{name} has no state {state}.");
}

/// <summary>Something that a figure does. Without a motion it leaves the joints to the layers below.</summary>
public sealed record AnimatorState(string Name, Motion? Motion = null)
{
    public float Speed { get; init; } = 1;

    /// <summary>A parameter that multiplies the speed.</summary>
    public string? SpeedBy { get; init; }

    internal float SpeedFor(AnimatorValues values) => SpeedBy is null ? Speed : Speed * values[SpeedBy];
}
