namespace Events;

/// <summary>Where passes are looked at, and sold.</summary>
public sealed class PassDesk(MUI ui)
{
    /// <summary>Whose screen is put up next.</summary>
    internal EventPass? Shown { get; private set; }

    public PassScreen Show(EventPass pass)
    {
        Shown = pass;
        return ui.ShowWindowByFade<PassScreen>();
    }
}
