namespace Events;

/// <summary>The card table as a page.</summary>
sealed class CardMadnessGameScreen : Window
{
    public override string WindowType => "CardMadnessGameScreen";
    public override bool IsFullScreen => true;

    public CardTable Table { get; private set; }

    protected override Node Build(Kit kit) => Table = kit.CardTable();

    protected override void OnAwakeInner() => Table.Close.Clicked += CloseByFade;

    protected override void OnClosed() => Table.Clear();
}
