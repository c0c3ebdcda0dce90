namespace Game;

/// <summary>Shows what there is to win. A tap on a card tells more.</summary>
public sealed class RewardsPreviewPopup : ModeledWindow<RewardsScreenModel>
{
    const int MostColumns = 3;
    const float CardSize = 290;

    Popup _popup;
    GridLayout _cards;
    KitButton _ok;

    protected override Node Build(Kit kit) => _popup = kit.Popup("", HeaderLook.Purple,
        _cards = kit.Grid(MostColumns, CardSize, CardSize),
        _ok = kit.Button(Look.Green, "ok")).ClosedByBackdrop();

    protected override void OnAwakeInner() => _ok.Clicked += CloseClicked;

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Title.SetText(Model.Title);
        var cards = Model.Rewards.AsCards().Select(reward => new Kit().RewardPreview(reward, CardSize).Node).ToArray();
        _cards.Gap = new(34);
        _cards.Columns = Math.Clamp(cards.Length, 1, MostColumns);
        _cards.With(cards);
    }

    protected override void OnClosed()
    {
        base.OnClosed();
        _cards.Node.DestroyChildren();
    }
}
