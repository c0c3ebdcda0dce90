namespace Game;

/// <summary>Something to do in the debug menu.</summary>
/// <param name="Takes">The type of the value that has to be entered: an <c>int</c>, a <c>double</c>, a <c>string</c>, or null for none.</param>
/// <param name="Run">Runs the command. The menu shows the result beside the label.</param>
public sealed record DebugCommand(string Label, string ToolTip, Type? Takes, Func<object?, object?> Run)
{
    /// <summary>If set, the menu shows a slider instead of a field. Running the command sets the usual value.</summary>
    public DebugRange? Range { get; init; }

    public static DebugCommand Of(string label, Action run, string toolTip = "") => new(label, toolTip, null, _ =>
    {
        run();
        return null;
    });

    /// <param name="run">Called with the entered value.</param>
    public static DebugCommand Of<T>(string label, Action<T> run, string toolTip = "") => new(label, toolTip, typeof(T), entered =>
    {
        run((T)entered!);
        return null;
    });

    public static DebugCommand Slide(string label, DebugRange range, string toolTip = "") => Of(label, () => range.Set(range.Usual), toolTip) with { Range = range };
}

/// <summary>A number that can be tried out between two others.</summary>
public sealed record DebugRange(float Min, float Max, float Usual, Func<float> Get, Action<float> Set);
