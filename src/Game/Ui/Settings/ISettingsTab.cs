using R3;

namespace Game;

/// <summary>A feature's tab in the settings. The feature registers it with the level's services.</summary>
public interface ISettingsTab
{
    /// <summary>The key of the tab's name.</summary>
    string Name { get; }

    /// <summary>The number of gifts and news on the tab. Its badge shows them, and the button of the settings counts them too.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>Called each time the settings open.</summary>
    Node Build(Kit kit);
}
