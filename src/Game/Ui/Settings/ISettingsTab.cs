using Engine;
using R3;

namespace Game;

/// <summary>A feature's tab in the settings. The feature registers it with the level's services.</summary>
public interface ISettingsTab
{
    /// <summary>The key of the tab's name.</summary>
    string Name { get; }

    /// <summary>The number of gifts and news on the tab, which its badge shows.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    /// <summary>The part of that number that the button of the settings shows. It leaves out what has a button of its own on the main screen.</summary>
    ReadOnlyReactiveProperty<int> GearNews => News;

    /// <summary>Called each time the settings open.</summary>
    Node Build(Kit kit);
}
