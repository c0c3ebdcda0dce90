using Engine;
using R3;

namespace Game;

/// <summary>The way to a feature's own page, above the switches of the settings. A feature registers it with the level's services.</summary>
public interface ISettingsRow
{
    /// <summary>What can be taken there for nothing. The gear says how much.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>Made anew each time the settings open. None while the player can't go there.</summary>
    Node? Build(Kit kit);
}
