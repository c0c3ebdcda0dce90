using LiveOps;
using R3;

namespace Events;

// What the player does there.
partial class RoadTrip
{
    static readonly Tones PlayerColors = new(0x7FE0D0, 0x1FA098), PartnerColors = new(0xFFB4D0, 0xF2558C);

    /// <summary>What lies on the page.</summary>
    (int Road, BoardGameBalanceData? Numbers) _laid;

    public override bool IsIdle { get => base.IsIdle; protected set => Page.IsIdle = base.IsIdle = value; }

    BoardGameScreen Page => Desk.Ui.GetWindow<BoardGameScreen>();

    BoardGameTable Table => _trip.Lay(miles => new(FaceOf(_profile.PublicProfile.CurrentValue._avt), PlayerColors, miles), Show) with { Season = _seasons.Shown.CurrentValue };

    protected override Task ArriveAsync(BoardGameScreen page, CancellationToken token)
    {
        _companions.FollowAsync(Event, token).Detach();
        _triggers.Tell(TriggerType.EventOpen, new(Definition.ExternalId, 1));
        return LayAsync(page, token);
    }

    protected override async Task RefreshAsync(BoardGameScreen page, CancellationToken token)
    {
        await LetPartnerBuildAsync(page, token);
        if (_laid != (_trip.Road, _trip.Numbers))
            await LayAsync(page, token);
        Refresh(page);
    }

    protected override IDisposable Listen(BoardGameScreen page, CancellationToken token) => new CompositeDisposable(
        page.SpinButton.Clicks.Subscribe(_ => Wish(GoOnAsync)),
        page.BetButton.Clicks.Subscribe(_ => RaiseBet(page)),
        page.FuelButton.Clicks.Subscribe(_ => ShowFuel()),
        page.RulesButton.Clicks.Subscribe(_ => Desk.Ui.ShowWindowByFade<BoardGameInfoPopup>(WindowOpenSource.Manual)),
        Observable.FromEvent<Action<int, Rect>, (int Stop, Rect Place)>(next => (stop, place) => next((stop, place)), on => page.StopClicked += on, off => page.StopClicked -= off)
            .Subscribe(asked => _tips.ShowTip(_trip.Numbers.Stops[asked.Stop].HoldsMiles ? "bg_bubble_pointcell" : "bg_bubble_multipliercell", asked.Place)),
        Observable.FromEvent<Action<int, Rect>, (int Chest, Rect Place)>(next => (chest, place) => next((chest, place)), on => page.ChestClicked += on, off => page.ChestClicked -= off)
            .Subscribe(asked => Ask(_trip.ChestAt(asked.Chest), asked.Place)));

    /// <summary>Lays the board and the road on which the player is now.</summary>
    async Task LayAsync(BoardGameScreen page, CancellationToken token)
    {
        page.Lay(Table);
        Refresh(page);
        if (_trip.IsNew)
            await page.Show.OpenAsync(token);
        _laid = (_trip.Road, _trip.Numbers);
    }

    /// <summary>Whoever has built on while the player was away shows it now.</summary>
    async Task LetPartnerBuildAsync(BoardGameScreen page, CancellationToken token)
    {
        if (_trip.Partner is { } partner && !page.HasPartner)
            page.ShowPartner(Show(partner));
        var built = _trip.Built;
        if (_trip.LetPartnerBuild() is not (> 0 and var miles))
            return;
        ReportRoad(built);
        await page.Show.GrowAsync(0, miles, token);
    }

    void Refresh(BoardGameScreen page)
    {
        page.ShowBet(_trip.Bet, _trip.SpinCost);
        page.ShowStops([.. _trip.ShownStops.Select(stop => stop.Value)]);
        page.ShowRefill(BoardGameFuel.Refill, _refill.Left.FormatTimeEV4Max2());
        page.ShowTask(_trip.IsOver ? BoardTask.Nothing : _trip.MilesLeft > 0 ? BoardTask.Spin : BoardTask.Open);
    }

    async Task GoOnAsync(CancellationToken token)
    {
        var lacking = _trip.SpinCost - _fuel.CurrentAmount;
        if (_trip.MilesLeft == 0)
            await StepAsync(token);
        else if (!await SpinAsync(token) && lacking > 0)
        {
            _triggers.TellLacked(RewardId.Fuel, lacking);
            ShowFuel();
        }
    }

    void RaiseBet(BoardGameScreen page)
    {
        if (_trip.Multiplier > 0)
            _tips.ShowTip("bg_bubble_stackinfo", page.BetButton.Rect);
        else
            _trip.RaiseBet();
        Refresh(page);
    }

    void Ask(int chest, Rect place)
    {
        if (_trip.Ready.Contains(chest))
            Wish(token => OpenAsync(chest, token));
        else if (_trip.IsOpen(chest))
            _tips.ShowTip("bg_bubble_claimreward", place);
        else
            _chests.ShowPopup(BoardGameProgress.Chests[chest]);
    }

    void ShowFuel() => Desk.Ui.ShowWindowByFade<FuelPopup>(WindowOpenSource.Manual);

    static RoadBuilder Show(Companion partner) => new(FaceOf(partner.Face), PartnerColors, partner.Miles);
    static PersonLook FaceOf(string avatar) => Avatars.Of(avatar).Look;
}
