using LiveOps;
using R3;

namespace Events;

/// <summary>
/// The page of the board game: the stage on which its show plays, and the bar with the spin. It knows no rules: the game listens to its buttons, and
/// uses <see cref="Show"/> to act out the results.
/// </summary>
public sealed partial class BoardGameScreen : GamePage
{
    public override string WindowType => "boardgame";

    readonly Subject<(int Number, Rect Place)> _stopClicked = new(), _chestClicked = new(), _roadClicked = new();
    readonly Subject<OfferState> _offerClicked = new();
    Portraits _portraits;
    MAudio _audio;
    MVibration _vibration;
    BoardGameThemeService _themes;
    BoardStage? _stage;

    void Construct(Portraits portraits, MAudio audio, MVibration vibration, BoardGameThemeService themes) => (_portraits, _audio, _vibration, _themes) = (portraits, audio, vibration, themes);

    /// <summary>The player has tapped a stop, a chest or a road. A tip about it belongs beside the given place.</summary>
    public Observable<(int Number, Rect Place)> StopClicked => _stopClicked;
    public Observable<(int Number, Rect Place)> ChestClicked => _chestClicked;
    public Observable<(int Number, Rect Place)> RoadClicked => _roadClicked;

    public Observable<OfferState> OfferClicked => _offerClicked;

    /// <summary>The show on the table that was laid last.</summary>
    public IBoardShow Show => _stage!;
    public KitButton SpinButton => _spin;
    public KitButton BetButton => _bet;

    /// <summary>The button for more fuel.</summary>
    public KitButton FuelButton => _fuel.Plus!;

    public RoundButton RulesButton => _rules;

    /// <summary>The sign that says how far it is to the next chest.</summary>
    public Node? Sign => _stage?.Sign;

    public Node? Wheel => _stage?.Wheel;

    /// <summary>The stop on which the car stands.</summary>
    public Node? Stop => _stage?.Stop;

    /// <summary>The stops that give multipliers, from the car on.</summary>
    public Node[] Multipliers => [.. _stage?.Multipliers ?? []];

    /// <summary>Whoever builds the player's road with him. Null: nobody yet.</summary>
    public Node? Partner => _stage?.Partner;

    /// <summary>All that lies behind the signs. A tap there ends the act that plays.</summary>
    public Node? Room => _stage?.Room;

    protected override SoundRecipe? Song => _themes.CurrentTheme.Song;

    /// <summary>Builds the models of a table.</summary>
    public static object Rehearse(BoardGameTable table) => BoardStage.Rehearse(table);

    /// <summary>Lays a new board with its roads, in place of the old one.</summary>
    public void Lay(BoardGameTable table)
    {
        _place.DestroyChildren();
        _place.Holding(_stage = Make("stage", new BoardStage(table, _portraits)).Fill());
        _stage.Heard += Sound;
        _stage.StopClicked.Subscribe(_stopClicked.OnNext);
        _stage.ChestClicked.Subscribe(_chestClicked.OnNext);
        _stage.RoadClicked.Subscribe(_roadClicked.OnNext);
        var theme = BoardGameSeasonTheme.Of(table.Season);
        (_title.Text, _title.Style) = (theme.Title.Localized(), Letters.Title(120, theme.Ink));
        _frame.Arrange();
    }

    /// <summary>Shows how much fuel comes by itself, and when.</summary>
    public void ShowRefill(int fuel, string time) => _more.Text = "boardgame_fuel_in".Localized(fuel, time);

    /// <param name="cost">What a spin costs with this bet; 0: it is free.</param>
    public void ShowBet(int bet, int cost)
    {
        _bet.Text = $"x{bet}";
        _cost.ShowPrice(cost > 0 ? $"{cost}" : null);
    }

    /// <summary>Sets what the large button does.</summary>
    /// <param name="hasFuel">Otherwise the button is grey, and a tap offers fuel.</param>
    public void ShowTask(BoardTask task, bool hasFuel = true)
    {
        _spin.Look = hasFuel ? Look.Orange : Look.Disabled;
        _spin.Text = (task switch { BoardTask.Spin => "boardgame_spin", BoardTask.Open => "boardgame_open", _ => "boardgame_done" }).Localized();
        (_cost.Node.ActiveSelf, _rest.Node.ActiveSelf) = (task == BoardTask.Spin, task == BoardTask.Nothing);
        // When nothing is left to do, the place of the bet says what happens to the fuel.
        _spin.Interactable = _bet.Node.ActiveSelf = _betHint.Node.ActiveSelf = task != BoardTask.Nothing;
    }

    /// <summary>Shows the values of all stops.</summary>
    public void ShowStops(IReadOnlyList<int> values) => _stage?.ShowStops(values);

    /// <summary>Shows a button for each offer, with the time left.</summary>
    public void ShowOffers(IReadOnlyList<(OfferState Offer, OfferFace Face)> offers)
    {
        if (!_offered.Select(offered => offered.Offer).SequenceEqual(offers.Select(shown => shown.Offer)))
        {
            _offers.DestroyChildren();
            _offered = [.. offers.Select(shown => (shown.Offer, new Kit().RoundEventButton(shown.Face.Icon, shown.Face.Tones)))];
            foreach (var (offer, button) in _offered)
            {
                button.Clicked += () => _offerClicked.OnNext(offer);
                _offers.With(button);
            }
            _frame.Arrange();
        }
        foreach (var (offer, button) in _offered)
            button.TimeLeft = OfferTimerView.TimeLeftOf(offer);
    }

    /// <summary>False while a show plays: then a tap on the bar only ends an act, as one on the board does.</summary>
    public bool IsIdle
    {
        set
        {
            if (_barTaps.Interactable == value)
                return;
            _barTaps.Interactable = _barTaps.BlocksTaps = value;
            // A double tap on the spin mustn't skip it, nor the last tap of an impatient player pay for the next one.
            Runtime.Current.Pointers.LetRest();
        }
    }

    /// <summary>Plays the sound of an empty tank.</summary>
    public void Sputter() => Sound(AudioEvent.BoardGameNotEnoughFuel);

    protected override void OnClosed()
    {
        _place.DestroyChildren();
        _stage = null;
    }

    void Sound(AudioEvent sound)
    {
        _audio.PlaySound(sound);
        VibroEvent? felt = sound switch
        {
            AudioEvent.BoardGameWheelTick => VibroEvent.BoardGameWheelTick,
            AudioEvent.BoardGameCarHop => VibroEvent.BoardGameCarHop,
            AudioEvent.BoardGameMultiplier or AudioEvent.BoardGamePointsFly => VibroEvent.BoardGameReward,
            AudioEvent.BoardGameCheckpointComplete or AudioEvent.BoardGameGrandPrize => VibroEvent.BoardGameCheckpoint,
            _ => null,
        };
        if (felt is { } known)
            _vibration.PlayVibro(known);
    }
}

/// <summary>What the player can do on the board. Nothing: all roads are built.</summary>
public enum BoardTask { Spin, Open, Nothing }
