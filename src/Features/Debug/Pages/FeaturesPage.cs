using LiveOps;

namespace Features;

/// <summary>Opens features long before their time.</summary>
sealed class FeaturesPage(FeatureGates gates, FeatureStateRepository remote) : IDebugPage
{
    const string Ending = "_from";

    public string Name => "Features";

    public IEnumerable<DebugCommand> More => from name in Names select new DebugCommand($"Open {name}", "", null, _ =>
    {
        gates.Of(name).Open();
        return gates.Of(name).State.CurrentValue;
    });

    IEnumerable<string> Names =>
        from key in remote.Keys where key.EndsWith(Ending, StringComparison.Ordinal) select key[..^Ending.Length].Replace('_', '-');

    [DebugAction("Open all")]
    void OpenAll()
    {
        foreach (var name in Names)
            gates.Of(name).Open();
    }
}
