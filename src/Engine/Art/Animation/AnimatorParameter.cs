namespace Engine;

public enum ParameterKind { Trigger, Bool, Int, Float }

/// <summary>A value by which code steers an animator. A trigger is spent by the transition that it starts.</summary>
public sealed record AnimatorParameter(string Name, ParameterKind Kind, float Default = 0);
