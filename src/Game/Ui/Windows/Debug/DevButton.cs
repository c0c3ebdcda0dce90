namespace Game;

partial class Kit
{
    /// <summary>Opens a debug menu. Players never see it: it is hidden until the menu's tools show it.</summary>
    public RoundButton DevButton(MUI ui, IDebugMenu menu)
    {
        var button = RoundButton(Game.Icon.Wrench);
        button.Clicked += () => ui.ShowModeledWindow<DebugPopUp, IDebugMenu>(menu);
        button.Node.ActiveSelf = false;
        return button;
    }
}
