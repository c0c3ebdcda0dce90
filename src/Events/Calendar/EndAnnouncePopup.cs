namespace Events;

/// <summary>Says that an event is over, and what it has brought.</summary>
public abstract class EndAnnouncePopup : AnnouncePopup
{
    /// <summary>What all farewells look like, around the event's own picture and results.</summary>
    protected Popup Farewell(Kit kit, string title, HeaderLook look, Node art, params ReadOnlySpan<Node> results)
    {
        var collect = kit.Button(Look.Green, "collect").Sized(917, 190);
        collect.Clicked += CloseClicked;
        return kit.PicturePopup(title, look, art, kit.Tag("announce_over".Localized(), TagLook.Navy), [.. results, collect]).ClosedByBackdrop();
    }
}
