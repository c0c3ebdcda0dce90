using Engine;
using R3;

namespace Game;

/// <summary>A feature's own page behind the gear. It stands above the switches. A feature registers it with the level's services.</summary>
public interface ISettingsPage
{
    /// <summary>What can be taken there for nothing. The gear says so.</summary>
    ReadOnlyReactiveProperty<int> Gifts { get; }

    /// <summary>Its row, made anew each time the settings open. None while the player can't go there.</summary>
    Node? Build(Kit kit);
}
