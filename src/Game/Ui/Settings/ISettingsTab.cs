using Engine;
using R3;

namespace Game;

/// <summary>A tab of the settings that belongs to a feature, which registers it with the level's services.</summary>
public interface ISettingsTab
{
    /// <summary>The key of what it is called.</summary>
    string Name { get; }

    /// <summary>Gifts and news that wait there. The tab says how many.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>The gear says the same, but for what has a button of its own beside the road.</summary>
    ReadOnlyReactiveProperty<int> GearNews => News;

    /// <summary>Called each time the settings open.</summary>
    Node Build(Kit kit);
}
