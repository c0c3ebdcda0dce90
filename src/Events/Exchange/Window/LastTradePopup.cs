namespace Events;

/// <summary>Asks whoever leaves the last trade with coins in his pocket whether somebody else may spend them.</summary>
public sealed class LastTradePopup : QuestionPopup
{
    protected override Node Build(Kit kit) => kit.PicturePopup("exchange_quit", HeaderLook.Red, kit.Person(Cast.Lily, "Thinking"), kit.Tag("exchange_last".Localized(), TagLook.Navy),
        kit.Paragraph("exchange_quit_text"), Answers(kit, "exchange_stay", "exchange_go")).ClosedByBackdrop();
}
