using R3;

namespace Game;

/// <summary>A row of the settings that leads to a feature's own page. The feature registers it with the level's services.</summary>
public interface ISettingsRow
{
    /// <summary>The number of gifts on the page. The button of the settings shows it.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>Whether the row is seldom needed. It stands on the second tab then, beside codes and purchases.</summary>
    bool IsRare => false;

    /// <summary>Made anew each time the settings open. None while the player can't go there.</summary>
    Node? Build(Kit kit);
}
