namespace Events;

/// <summary>Asks players who leave the last trade with coins in their pockets whether they are sure.</summary>
public sealed class LastTradePopup : QuestionPopup
{
    public override string WindowType => "LastChancePopup";

    protected override Node Build(Kit kit) => kit.PicturePopup("exchange_quit", HeaderLook.Red, kit.Person(Cast.Lily, "Thinking"), kit.Tag("exchange_last".Localized(), TagLook.Navy),
        kit.Paragraph("exchange_quit_text"), Answers(kit, "exchange_stay", "exchange_go")).ClosedByBackdrop();
}
