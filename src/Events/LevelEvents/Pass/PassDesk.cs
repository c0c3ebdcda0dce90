namespace Events;

/// <summary>Opens the screen of a pass.</summary>
public sealed class PassDesk(MUI ui)
{
    /// <summary>The pass whose screen opens next.</summary>
    internal EventPass? Shown { get; private set; }

    public PassScreen Show(EventPass pass)
    {
        Shown = pass;
        return ui.ShowWindowByFade<PassScreen>();
    }
}
