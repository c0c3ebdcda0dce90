using Engine;
using R3;

namespace Game;

/// <summary>A tab of the settings that belongs to a feature, which registers it with the level's services.</summary>
public interface ISettingsTab
{
    /// <summary>The key of what it is called.</summary>
    string Name { get; }

    /// <summary>Gifts and news that wait there. The tab and the gear both say how many.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>Called each time the settings open.</summary>
    Node Build(Kit kit);
}
