namespace Game;

/// <summary>Something to do in the debug menu.</summary>
/// <param name="Takes">What has to be entered for it, if anything: an <c>int</c>, a <c>double</c> or a <c>string</c>.</param>
/// <param name="Run">What it returns is shown beside the label.</param>
public sealed record DebugCommand(string Label, string ToolTip, Type? Takes, Func<object?, object?> Run)
{
    /// <summary>What can be slid in place of a field. Run, the command goes back to the usual value.</summary>
    public DebugRange? Range { get; init; }

    public static DebugCommand Of(string label, Action run, string toolTip = "") => new(label, toolTip, null, _ =>
    {
        run();
        return null;
    });

    /// <param name="run">Gets what was entered.</param>
    public static DebugCommand Of<T>(string label, Action<T> run, string toolTip = "") => new(label, toolTip, typeof(T), entered =>
    {
        run((T)entered!);
        return null;
    });

    public static DebugCommand Slide(string label, DebugRange range, string toolTip = "") => Of(label, () => range.Set(range.Usual), toolTip) with { Range = range };
}

/// <summary>A number that can be tried out between two others.</summary>
public sealed record DebugRange(float Min, float Max, float Usual, Func<float> Get, Action<float> Set);
