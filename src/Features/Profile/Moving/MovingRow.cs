using R3;

namespace Features;

/// <summary>Leads from the settings to other machines, where the backend reaches them.</summary>
sealed class MovingRow(IEnumerable<OtherMachines> machines, MUI ui) : ISettingsRow
{
    public ReadOnlyReactiveProperty<int> News { get; } = new ReactiveProperty<int>();
    public bool IsRare => true;

    public Node? Build(Kit kit) => machines.Only() is { IsReached: true }
        ? SettingsPopup.Link(kit, Icon.Car, "moving_row", "settings_open", _ => ui.ShowWindowByFade<MovingPopup>())
        : null;
}
