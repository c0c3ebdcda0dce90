namespace Game;

/// <summary>
/// A page of the debug menu. Each feature registers its own with <c>Lazy&lt;XDebugPage&gt;(typeof(IDebugPage))</c> in the level's scope. Its commands
/// are methods with a <see cref="DebugActionAttribute"/>. They take nothing, or one <c>int</c>, <c>double</c>, <c>string</c> or <c>bool</c>, which can
/// be entered in the menu. The menu shows the result beside the command.
/// </summary>
public interface IDebugPage
{
    string Name { get; }

    /// <summary>Commands that depend on the running game, such as one for each scene of the level.</summary>
    IEnumerable<DebugCommand> More => [];
}

/// <summary>Makes a method a command of its debug page.</summary>
/// <param name="toolTip">What the command does, if the label isn't enough.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DebugActionAttribute(string label, string toolTip = "") : Attribute
{
    public string Label => label;
    public string ToolTip => toolTip;
}
