using R3;

namespace Features;

/// <summary>Leads from the settings to other machines, where the backend reaches them.</summary>
sealed class MovingRow(LiveOpsService online, MUI ui) : ISettingsRow
{
    public ReadOnlyReactiveProperty<int> News { get; } = new ReactiveProperty<int>();
    public bool IsRare => true;

    public Node? Build(Kit kit) => online is { IsActive: true, IsHosted: true }
        ? SettingsPopup.Link(kit, Icon.Car, "moving_row", "settings_open", _ => ui.ShowWindowByFade<MovingPopup>())
        : null;
}
