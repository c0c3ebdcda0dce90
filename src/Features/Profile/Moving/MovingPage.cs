namespace Features;

/// <summary>The row of the settings that leads to other machines, where the backend reaches them.</summary>
sealed class MovingPage(IEnumerable<OtherMachines> machines, MUI ui) : ISettingsPage
{
    public SettingsTab Tab => SettingsTab.Info;

    public Node? Build(Kit kit)
    {
        if (machines.Only() is not { IsReached: true })
            return null;
        var button = kit.Button(Look.Blue, "moving_go").Sized(290, 100);
        button.Clicked += () => ui.ShowWindowByFade<MovingPopup>();
        return kit.SettingsRow(Icon.Car, "moving_row", button);
    }
}
