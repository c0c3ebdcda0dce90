namespace Events;

/// <summary>Tells the player that a game has closed because its event is over.</summary>
public sealed class GameOverPopup : Window
{
    protected override Node Build(Kit kit)
    {
        var ok = kit.Button(Look.Green, "got_it").Large();
        ok.Clicked += CloseByFade;
        return kit.PicturePopup("game_over", HeaderLook.Blue, kit.Person(Cast.Lily, "Thinking"), kit.Tag("announce_over".Localized(), TagLook.Navy),
            kit.Paragraph("game_over_text"), ok).ClosedByBackdrop();
    }
}
