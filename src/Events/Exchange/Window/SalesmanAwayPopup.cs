namespace Events;

/// <summary>Says that there is no exchange in this run.</summary>
public sealed class SalesmanAwayPopup : Window
{
    protected override Node Build(Kit kit)
    {
        var ok = kit.Button(Look.Green, "got_it").Large();
        ok.Clicked += CloseByFade;
        return kit.Popup("exchange_away", Make("beach", Deckchairs.View(), 960, 460), kit.Paragraph("exchange_away_text"), ok).ClosedByBackdrop();
    }
}
