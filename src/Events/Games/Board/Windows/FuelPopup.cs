namespace Events;

/// <summary>Tells who has run dry where more fuel comes from.</summary>
public sealed class FuelPopup : Window, IPartOf<BoardGameScreen>
{
    static readonly Tones Ground = new(0xFFC24A, 0xE8781A);

    BoardGameFuel _fuel;
    Label _quests, _wait;
    ListRow _paying;

    void Construct(BoardGameFuel fuel) => _fuel = fuel;

    protected override Node Build(Kit kit)
    {
        var back = kit.Button(Look.Green, "got_it").Large();
        back.Clicked += CloseByFade;
        return kit.PicturePopup("boardgame_fuel", HeaderLook.Gold, kit.Person(Cast.Gus, "Explain"), kit.Tag("boardgame_fuel_tag".Localized(), TagLook.Brown),
            _paying = kit.ListRow(BoardIcons.Canister, Ground, "boardgame_fuel_quests".Localized(BoardGameFuel.ForQuest), null, _quests = kit.Hint("")),
            kit.ListRow(Icon.Clock, Ground, "boardgame_fuel_refill".Localized(BoardGameFuel.Refill), null, _wait = kit.Hint("")),
            back).ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _quests.Text = "boardgame_fuel_today".Localized(_fuel.QuestsLeft);
        _paying.State = _fuel.QuestsLeft > 0 ? RowState.Ready : RowState.Done;
    }

    protected override void OnUpdate()
    {
        var text = "boardgame_fuel_wait".Localized(_fuel.Left.FormatTimeEV4Max2());
        if (_wait.Text != text)
            _wait.Text = text;
    }
}
