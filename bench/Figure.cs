namespace Bench;

/// <summary>One measured row. Without a goal it is there to compare others with.</summary>
public sealed record Figure(string Name, double Value, string Unit, double? Goal = null)
{
    public bool IsMissed => Value > Goal;

    public override string ToString()
    {
        var goal = Goal is null ? "" : $"goal {Goal,8:0.00}{(IsMissed ? "  MISSED" : "")}";
        return $"{Name,-50} {Value,8:0.00} {Unit,-3} {goal}".TrimEnd();
    }
}
