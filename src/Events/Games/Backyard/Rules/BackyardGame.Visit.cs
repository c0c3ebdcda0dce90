using R3;

namespace Events;

// What the player sees and does there.
partial class BackyardGame
{
    /// <summary>What Victor says after each chest.</summary>
    static readonly string[] Thanks = ["backyard_thanks_0", "backyard_thanks_1", "backyard_thanks_2", "backyard_thanks_3", "backyard_thanks_3"];

    /// <summary>The number of the visit in which the next bed is being laid; 0 when none is.</summary>
    int _movingIn;

    /// <summary>More shovels were offered since the last one was used.</summary>
    bool _isOffered;

    /// <summary>The page waits for the player.</summary>
    public override bool IsIdle => Turns == 0 && !IsMovingOn;

    bool IsMovingOn => _movingIn == Visit;

    /// <summary>No other window lies over the garden.</summary>
    bool IsLookedAt => Desk.Ui.OpenedWindows[^1] == Page;

    int NextChest => _digs.Chests.CurrentValue % Savings.All.Count;

    Backyard Garden => Page.Garden;

    PlayerDialogueScreen Talk => Desk.Ui.GetWindow<PlayerDialogueScreen>();

    protected override async Task ArriveAsync(BackyardScreen page, CancellationToken token)
    {
        _movingIn = Visit;
        Lay();
        ReportStart();
        await WelcomeAsync(page, token);
        StayIn(Visit);
        ExplainStone();
    }

    protected override Task RefreshAsync(BackyardScreen page, CancellationToken token)
    {
        Refresh();
        return Task.CompletedTask;
    }

    /// <summary>The next bed is laid, and can be dug.</summary>
    void StayIn(int visit)
    {
        if (_movingIn == visit)
            _movingIn = 0;
    }

    void ReportStart()
    {
        if (!_digs.IsOver && !_digs.Level.HasChest && _digs.TryMarkStart())
            _reports.SendBonus("started");
    }

    /// <summary>Hits don't wait for each other: several can be playing at once.</summary>
    protected override IDisposable Listen(BackyardScreen page, CancellationToken token) => new CompositeDisposable(
        page.Garden.Tapped.Subscribe(cell => Tap(cell, token)),
        page.SavingsTapped.Subscribe(ShowChest),
        page.Garden.ChestTapped.Where(_ => !_digs.IsOver).Subscribe(_ => ShowChest(NextChest)),
        page.ShovelsButton.Clicks.Merge(page.MoreShovelsButton.Clicks).Subscribe(_ => OfferShovels(WindowOpenSource.Manual)),
        page.QuestsTab.Clicks.Subscribe(_ => Desk.Ui.GetWindow<EventQuestsPopup>().Open(Jobs)),
        page.ShopTab.Clicks.Subscribe(_ => Desk.Ui.GetWindow<ExchangeWindow>().Open(Exchange)),
        page.InfoButton.Clicks.Subscribe(_ => Desk.Ui.ShowWindowByFade<BackyardRules>(WindowOpenSource.Manual)),
        page.SkipButton.Clicks.Subscribe(_ => SkipAsync(token).Detach()),
        Jobs.Ready.Subscribe(ready => page.QuestsTab.Badge.Count = ready),
        Exchange.Changed.Prepend(default(Unit)).Subscribe(_ => page.ShopTab.Badge.Count = Exchange.Goods.Count(Exchange.CanBuy)));

    void Tap(Cell cell, CancellationToken token)
    {
        if (IsMovingOn)
            Garden.Skip();
        else if (_digs.Field[cell] == Turf.Dug)
            return;
        else if (_shovels.HasBalance)
            DigAsync(cell, token).Detach();
        else
            OfferShovels();
    }

    void OfferShovels(WindowOpenSource? source = null)
    {
        _isOffered = true;
        Desk.Ui.ShowWindowByFade<ShovelsPopup>(source);
    }

    /// <summary>Shows the garden as it is saved.</summary>
    void Lay()
    {
        var (field, level) = (_digs.Field, _digs.Level);
        Garden.Show(field, ChestOf(level), WantedIn(level),
            [.. _digs.Treasures.Where(treasure => level.IsWanted(treasure.What) && field.IsFree(treasure.Lying)).Select(treasure => treasure.What.Relic)]);
        if (_digs.IsOver)
            Garden.ShowEnd();
        Refresh();
    }

    void Refresh()
    {
        Page.Next = _digs.IsOver ? Savings.All.Count : NextChest;
        Page.Stage = (_digs.Stage + 1, _digs.Numbers.Stages);
        Page.HasPresents = !IsMovingOn && !_digs.IsOver && !_digs.Level.HasChest;
        Page.ShopTab.Node.ActiveSelf = HasShop;
        Page.Video = _stall.Videos.Left > 0 ? (_terms.PictureOf(ShovelStall.Placement), $"+{ShovelStall.Video.Amount}") : null;
    }

    /// <summary>Plays the owners' welcome on the first visit of a run, and the landing of each new chest.</summary>
    async Task WelcomeAsync(BackyardScreen page, CancellationToken token)
    {
        if (_digs.IsOver || _digs.IsSeen)
            return;
        var isWelcomed = PrefsManager.GetBool(BackyardKeys.Opened);
        if (_talks is null || isWelcomed && !_digs.IsFirst)
        {
            PrefsManager.Together(() =>
            {
                _digs.MarkSeen();
                PrefsManager.SetBool(BackyardKeys.Opened, true);
            });
            await Garden.ArriveAsync(token);
            return;
        }
        // Whoever leaves in the middle hears the rest next time: a talk is over when he has read all of it.
        using (page.HideHands())
        {
            await Garden.MeetAsync(token);
            if (!isWelcomed)
            {
                using (page.Darken(Talk))
                    await _talks.WelcomeAsync(token);
                PrefsManager.SetBool(BackyardKeys.Opened, true);
            }
            await Garden.BreakGroundAsync(token);
        }
        await Wait.UnscaledSeconds(BackyardScreen.HandsTime, token);
        await _talks.AddAsync(token);
        _digs.MarkSeen();
    }

    async Task ShowAsync(Hit hit, string? remark, CancellationToken token)
    {
        await Garden.DigAsync(hit.Cell, token);
        if (VictorsRemarks.To(hit) is { } news && (remark is not null || news != BackyardNews.Missed))
            Garden.ReactAsync(news, remark, token).Detach();
        await Task.WhenAll(hit.Found.Select(treasure => Garden.FindAsync(treasure.Lying, token)));
        if (hit.Done is null)
            return;
        // The shows of earlier hits are played to their end first.
        await Wait.Until(() => Turns == 1, token);
        await Garden.UncoverAsync(token);
        foreach (var treasure in hit.Rest)
            await Garden.FindAsync(treasure.Lying, token);
        await Garden.UnlockAsync(token);
        if (hit.Done.MainReward is not null)
            await Garden.OpenChestAsync(token);
    }

    /// <summary>After a bed: Victor says something about his chest, and the next bed is laid.</summary>
    async Task GoOnAsync(DiggingLevelConfig last, CancellationToken token)
    {
        Refresh();
        if (_digs.IsOver)
        {
            if (_talks is not null)
                using (Page.Darken(Talk))
                    await _talks.EndAsync(token);
            await Garden.EndAsync(token);
            await Wait.Until(() => IsLookedAt, token);
            Desk.Ui.ShowWindowByFade<GardenDonePopup>();
            return;
        }
        if (last.HasChest)
            await Garden.ReactAsync(BackyardNews.ChestOpened, Thanks[(_digs.Chests.CurrentValue - 1) % Thanks.Length], token);
        await LayNextAsync(token);
    }

    async Task LayNextAsync(CancellationToken token)
    {
        _digs.MarkSeen();
        ReportStart();
        Refresh();
        await Garden.NextFieldAsync(_digs.Field, ChestOf(_digs.Level), WantedIn(_digs.Level), token);
        StayIn(Visit);
        Refresh();
        ExplainStone();
    }

    /// <summary>Leaves a bed of presents for the next bed.</summary>
    async Task SkipAsync(CancellationToken token)
    {
        if (IsMovingOn || _digs.IsOver || _digs.Level.HasChest)
            return;
        var visit = _movingIn = Visit;
        try
        {
            Refresh();
            // What he has just found comes first.
            Garden.Skip();
            await Wait.Until(() => Turns == 0, token);
            _reports.SendBonus("skip");
            _digs.GoOn();
            await LayNextAsync(token);
        }
        finally
        {
            StayIn(visit);
        }
    }

    /// <summary>The player has no shovels left: Victor is delighted, and a popup offers more, unless the player has seen it or is in another window.</summary>
    async Task RunOutAsync(CancellationToken token)
    {
        Garden.ReactAsync(BackyardNews.OutOfShovels, null, token).Detach();
        await Wait.UnscaledSeconds(.8, token);
        if (!_shovels.HasBalance && !_isOffered && IsLookedAt)
            OfferShovels();
    }

    /// <summary>Explains stone with a tip, at the first one that the player meets.</summary>
    void ExplainStone()
    {
        var field = _digs.Field;
        if (PrefsManager.GetBool(BackyardKeys.StoneExplained) || field.FromMiddle.Where(cell => field[cell] is Turf.Stone or Turf.CrackedStone).Cast<Cell?>().FirstOrDefault() is not { } stone)
            return;
        PrefsManager.SetBool(BackyardKeys.StoneExplained, true);
        _tips.ShowTip("backyard_stone", Garden[stone].Rect);
    }

    void ShowChest(int place)
    {
        // Otherwise the chest that was just won would open over the list.
        if (IsMovingOn)
            Garden.Skip();
        else
            Desk.Ui.GetWindow<RewardsPreviewPopup>().OpenByFade(new(Savings.All[place].Name, _loot.GetListedRewards((LootBoxType.victor_chest_1 + place).GetBoxData())));
    }

    static IReadOnlyList<Relic> WantedIn(DiggingLevelConfig level) => level.Mode == DiggingModeType.DetailedReward ? [.. level.Items.Where(level.IsWanted).Select(item => item.Relic)] : [];

    static ChestModel? ChestOf(DiggingLevelConfig level) => level.MainReward is { } chest ? BaseLootBoxConfig.Find(chest)!.Look.Model : null;
}
