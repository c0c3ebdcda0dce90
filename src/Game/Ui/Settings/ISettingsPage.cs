using Engine;
using R3;

namespace Game;

/// <summary>A feature's own page behind the gear. The feature registers it with the level's services.</summary>
public interface ISettingsPage
{
    /// <summary>What can be taken there for nothing. The gear says so.</summary>
    ReadOnlyReactiveProperty<int>? Gifts => null;

    SettingsTab Tab => SettingsTab.Game;

    /// <summary>Its row, the first of its tab, made anew each time the settings open. None while the player can't go there.</summary>
    Node? Build(Kit kit);
}

public enum SettingsTab { Game, Info }

partial class Kit
{
    static readonly TextStyle SettingsText = Letters.Caption(48, Letters.Brown) with { Align = TextAlign.Left };

    /// <summary>Something that can be set, or a way to somewhere.</summary>
    public Image SettingsRow(Sprite icon, string text, params ReadOnlySpan<Node> controls) =>
        Card(132, [Icon(icon, 100), Text(text, SettingsText).Grow(), .. controls]).Grow(0);
}
