namespace Game;

/// <summary>
/// A page of the debug menu. Each feature registers its own with <c>Lazy&lt;XDebugPage&gt;(typeof(IDebugPage))</c> in the level's scope: a class
/// whose tagged methods give, skip, start or end something. A method takes nothing, or one <c>int</c>, <c>double</c>, <c>string</c> or
/// <c>bool</c>, which the menu lets one enter. What it returns is shown beside its name.
/// </summary>
public interface IDebugPage
{
    string Name { get; }

    /// <summary>What is known only while the game runs, such as one command for each scene that the level has.</summary>
    IEnumerable<DebugCommand> More => [];
}

/// <summary>Puts a method on its page of the debug menu.</summary>
/// <param name="toolTip">What it does, where the label doesn't say it all.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DebugActionAttribute(string label, string toolTip = "") : Attribute
{
    public string Label => label;
    public string ToolTip => toolTip;
}
