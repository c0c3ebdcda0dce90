using R3;

namespace Events;

/// <summary>
/// The button of the race: shows the player's place and the time left, and afterwards his prize. It appears with the player's first trophy, which
/// flies to it.
/// </summary>
sealed class GeneralLeaderboardButton(GeneralRace race, RaceFinish finish, RewardAnimator flights, MUI ui, Linker level) : ISideButton
{
    readonly OpenEventButton _button = new(GameScreenScrollElementType.GeneralLeaderboard, new(0xB98AFF, 0x6E42D8), (race.Event, () => Icon.Trophy));
    Image _place;
    int _arrived;

    public GameScreenScrollElementType Type => _button.Type;
    public FeatureGate Gate => race.Event.Gate;
    public RoundButton Button => _button.Button;

    public RoundButton Build(Kit kit)
    {
        var button = _button.Build(kit).With(_place = kit.RouteShield("", 74).At(Corner.TopLeft, Corner.Center, 16, -16));
        var number = _place.Node.All<Label>().Single();
        _button.Clicked += () => Enter().Detach();
        button.Own(race.Board.Results.State.Subscribe(state =>
            (_button.HasPrize, _button.IsCounting) = (state == ResultState.Ready, state == ResultState.Counting)));
        button.Own(race.Board.Place.CombineLatest(race.Board.Results.State, (place, result) => result == ResultState.None ? place : 0).Subscribe(place =>
        {
            _place.Node.ActiveSelf = place > 0;
            number.Text = $"{place}";
        }));
        // In a new race, the first trophy opens the way.
        button.Own(race.Event.State.CombineLatest(race.Event.IsJoined, race.Tokens.Balance, race.Board.Results.State,
            (state, isIn, trophies, result) => state == CalendarEventState.Active && !isIn && trophies == 0 && result == ResultState.None)
            .Subscribe(isBarred => _button.IsBarred = isBarred));
        return button;
    }

    public void OnAwake()
    {
        var isKnown = PrefsManager.GetBool(GeneralLeaderboardKeys.GeneralLeaderboardFirstEventTutorialEnded);
        level.Own(race.Tokens.Balance.CombineLatest(race.Board.Results.State, (amount, result) => isKnown || amount > 0 || result != ResultState.None)
            .Where(isWanted => isWanted).Take(1).Subscribe(_ => level.Own(ui.GetWindow<GameScreen>().ColumnOf(Type).Add(this))));
        level.Own(race.Tokens.Added.Subscribe(amount => _arrived += amount));
        Show().Detach();
    }

    /// <summary>Shows the player where the race is, and what he needs for it.</summary>
    public async Task ShowWay()
    {
        await ui.GetWindow<GameScreen>().ColumnOf(Type).Focus(Type, level.Token);
        await Enter();
    }

    Task Enter() => race.Board.Results.State.CurrentValue == ResultState.None ? race.Enter(Button.Rect) : finish.Show(race.Board);

    /// <summary>Lets new trophies fly to the button, as soon as no window covers it.</summary>
    async Task Show()
    {
        while (!level.Token.IsCancellationRequested)
        {
            await Wait.Until(() => _arrived > 0 && _button.Button is { Node.IsActive: true } && ui.OpenedWindows is [.., GameScreen], level.Token);
            var style = FlyAnimationParams.Of(RewardAnimationSpeed.Quest);
            var count = style.GetFlyAmount(_arrived / 4);
            _arrived = 0;
            await flights.Fly(Icon.Trophy, count, ui.GetWindow<GameScreen>().Node, Button.Rect, style, () => Button.Picture.PunchScale(.2f, .15f, 1).Unscaled());
        }
    }
}
