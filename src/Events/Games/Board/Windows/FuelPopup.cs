namespace Events;

/// <summary>Offers ways to more fuel.</summary>
public sealed class FuelPopup : Window, IPartOf<BoardGameScreen>
{
    static readonly Tones Ground = new(0xFFC24A, 0xE8781A);

    BoardGameFuel _fuel;
    OffersService _offers;
    Label _quests, _wait;
    ListRow _paying, _offered;

    void Construct(BoardGameFuel fuel, OffersService offers) => (_fuel, _offers) = (fuel, offers);

    protected override Node Build(Kit kit)
    {
        var back = kit.Button(Look.Green, "got_it").Large();
        back.Clicked += CloseByFade;
        return kit.PicturePopup("boardgame_fuel", HeaderLook.Gold, kit.Person(Cast.Gus, "Explain"), kit.Tag("boardgame_fuel_tag".Localized(), TagLook.Brown),
            _paying = kit.ListRow(BoardIcons.Canister, Ground, "boardgame_fuel_quests".Localized(BoardGameFuel.ForQuest), null, _quests = kit.Hint("")),
            kit.ListRow(Icon.Clock, Ground, "boardgame_fuel_refill".Localized(BoardGameFuel.Refill), null, _wait = kit.Hint("")),
            _offered = kit.OfferRow(_offers, RoadTrip.Definition, RewardId.Fuel, this, BoardIcons.Canister, Ground, "boardgame_fuel_truck"),
            back).ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _quests.Text = "boardgame_fuel_today".Localized(_fuel.QuestsLeft);
        _offered.Node.ActiveSelf = _offers.Find(RoadTrip.Definition, RewardId.Fuel) is not null;
        _paying.State = _fuel.QuestsLeft > 0 ? RowState.Ready : RowState.Done;
    }

    protected override void OnUpdate()
    {
        var text = "boardgame_fuel_wait".Localized(_fuel.Left.FormatTimeEV4Max2());
        if (_wait.Text != text)
            _wait.Text = text;
    }
}
