namespace Events;

/// <summary>The event is over while the player is in its level. Every way out of this window leads home.</summary>
public sealed class LevelEventTimeoutScreen : Window
{
    LevelEvent _event;
    MSceneLoader _levels;

    void Construct(LevelEvents events, MSceneLoader levels) => (_event, _levels) = (events.Here!, levels);

    protected override Node Build(Kit kit)
    {
        var home = kit.Button(Look.Green, "event_home").Sized(917, 190);
        home.Clicked += CloseClicked;
        return kit.PicturePopup(_event.Look.NameKey, HeaderLook.Blue, kit.Photo(_event.Visitor, 420), kit.Tag("announce_over".Localized(), TagLook.Navy),
            kit.Paragraph("event_over_here"), home);
    }

    protected override void CloseClicked() => _levels.ReturnFromLevelEventLevel();
}
