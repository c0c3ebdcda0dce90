using LiveOps;
using R3;

namespace Events;

// What the player does there.
partial class RoadTrip
{
    /// <summary>The numbers of the board that is shown. A server may send others while it is open.</summary>
    BoardGameBalanceData? _laid;

    public override bool IsIdle { get => base.IsIdle; protected set => Page.IsIdle = base.IsIdle = value; }

    /// <summary>All roads are built, and all chests are open.</summary>
    bool HasArrived => _trip.MilesLeft == 0 && !_trip.Ready.Any();

    BoardGameScreen Page => Desk.Ui.GetWindow<BoardGameScreen>();

    BoardGameTable Table => new(_trip.ShownStops, _trip.AllChests, _trip.Roads)
    {
        Car = _trip.Car, Multiplier = _trip.Multiplier, Season = _themes.Season, Player = Avatars.Of(_profile.PublicProfile.CurrentValue._avt).Look,
    };

    /// <summary>The backend's offers for this game.</summary>
    IEnumerable<OfferState> Offers => Desk.Offers.Running.Where(offer => offer.Group.EventExternalId == Definition.ExternalId);

    protected override async Task ArriveAsync(BoardGameScreen page, CancellationToken token)
    {
        _companions.FollowAsync(Event, token).Detach();
        _triggers.Tell(TriggerType.EventOpen, new(Definition.ExternalId, 1));
        Lay(page);
        if (_trip.IsNew)
            await page.Show.OpenAsync(token);
        // During the lesson, no offer opens.
        if (Runtime.Current.Ui.Admits is null && Offers.FirstOrDefault(offer => offer is { IsPopupPending: true, Offer.Layout: OfferLayout.ThreeBundlePopup }) is { } unseen)
            Desk.Offers.Show(unseen);
    }

    protected override async Task RefreshAsync(BoardGameScreen page, CancellationToken token)
    {
        if (_laid != _trip.Numbers)
            Lay(page);
        _trip.LetPartnersBuild();
        await page.Show.CatchUpAsync(_trip.Roads, token);
        Refresh(page);
    }

    protected override IDisposable Listen(BoardGameScreen page, CancellationToken token) => new CompositeDisposable(
        page.SpinButton.Clicks.Subscribe(_ =>
        {
            // The player needn't wait until the partners have built.
            page.Show.Skip();
            Wish(GoOnAsync);
        }),
        page.BetButton.Clicks.Subscribe(_ => RaiseBet(page)),
        page.FuelButton.Clicks.Subscribe(_ => ShowFuel()),
        page.RulesButton.Clicks.Subscribe(_ => Desk.Ui.ShowWindowByFade<BoardGameInfoPopup>(WindowOpenSource.Manual)),
        page.StopClicked.Subscribe(asked => _tips.ShowTip(_trip.Numbers.Stops[asked.Number].HoldsMiles ? "bg_bubble_pointcell" : "bg_bubble_multipliercell", asked.Place)),
        page.ChestClicked.Subscribe(asked => Ask(asked.Number, asked.Place)),
        page.RoadClicked.Subscribe(asked => GoTo(asked.Number, asked.Place)),
        page.OfferClicked.Subscribe(Desk.Offers.Show));

    void Lay(BoardGameScreen page)
    {
        page.Lay(Table);
        _laid = _trip.Numbers;
        Refresh(page);
    }

    void Refresh(BoardGameScreen page)
    {
        page.ShowBet(_trip.Bet, _trip.SpinCost);
        page.ShowStops([.. _trip.ShownStops.Select(stop => stop.Value)]);
        page.ShowRefill(BoardGameFuel.Refill, _refill.Left.FormatTimeEV4Max2());
        var task = HasArrived ? BoardTask.Nothing : _trip.Ready.Any() ? BoardTask.Open : BoardTask.Spin;
        page.ShowTask(task, hasFuel: task != BoardTask.Spin || AreSpinsFree || _fuel.CurrentAmount >= _trip.SpinCost);
        page.ShowOffers([.. Offers.Select(offer => (offer, Desk.Offers.ControllerOf(offer)!.GetFace(offer)))]);
    }

    /// <summary>Does what the large button says. If the player can't afford his bet, he is offered fuel.</summary>
    async Task GoOnAsync(CancellationToken token)
    {
        var lacking = _trip.SpinCost - _fuel.CurrentAmount;
        if (await StepAsync(token) || lacking <= 0)
            return;
        Page.Sputter();
        _triggers.TellLacked(RewardId.Fuel, lacking);
        ShowFuel();
    }

    /// <summary>Moves the player to the road of a partner, or tells him why he can't build there.</summary>
    void GoTo(int road, Rect place)
    {
        if (_trip.Roads.All[road].Partner is null)
            _tips.ShowTip("boardgame_waiting_companions", place);
        else if (!_trip.Choose(road))
            _tips.ShowTip("boardgame_stage_max_reached", place);
        else
        {
            _tips.ShowTip("bg_bubble_roadsectorinfo".Localized(_trip.Roads.All[road].Missing.First()), place);
            Wish(_ => Task.CompletedTask);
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

    /// <summary>Offers more fuel, unless the player has no use for it.</summary>
    void ShowFuel()
    {
        if (HasArrived)
            _tips.ShowTip("boardgame_fuel_rest", Page.FuelButton.Rect);
        else
            Desk.Ui.ShowWindowByFade<FuelPopup>(WindowOpenSource.Manual);
    }
}
