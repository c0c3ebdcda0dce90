namespace Game;

/// <summary>Something to do in the debug menu.</summary>
/// <param name="Takes">What has to be entered for it, if anything: an <c>int</c>, a <c>double</c> or a <c>string</c>.</param>
/// <param name="Run">What it returns is shown beside the label.</param>
public sealed record DebugCommand(string Label, string ToolTip, Type? Takes, Func<object?, object?> Run)
{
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
}
