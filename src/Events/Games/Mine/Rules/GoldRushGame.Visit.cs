using LiveOps;
using R3;

namespace Events;

// What the player does there.
partial class GoldRushGame
{
    static readonly RewardedPlacement Sooner = new("gold_rush_rewarded_time", AdViewType.GoldRushDiggingRewardedTime);

    const string Stone = "mine_shell";

    /// <summary>With less time left than this, no commercial is offered, since it would take longer than that.</summary>
    static readonly TimeSpan TooShort = TimeSpan.FromSeconds(15);

    /// <summary>Because of which lack of drills each offer was shown, by the offer's id.</summary>
    readonly Dictionary<string, (string Cause, int Drills)> _lacks = [];

    /// <summary>An offer that has begun because of the last block.</summary>
    OfferState? _surprise;

    protected override async Task ArriveAsync(MineScreen page, CancellationToken token)
    {
        _mine.Enter();
        // It may still be open from the last visit.
        page.Bubble.Close();
        page.Show.HasPass = _mine.HasPass;
        page.Show.Show(_mine.Field, _mine.Miner);
        Refresh(page);
        if (_mine.IsNew)
            await page.Show.RideAsync(token);
        // In the lesson, June points out the first block. A quick player has chosen his own.
        if (Runtime.Current.Ui.Admits is null && page.Bubble.Block is null && _mine.Call is (MineCall.Dig or MineCall.BuyPass) && _mine.Next is { } next)
            Point(page, next);
    }

    protected override async Task RefreshAsync(MineScreen page, CancellationToken token)
    {
        var next = page.Bubble.Block;
        // The player may have chosen the next block while the miner was busy.
        if (await TakeOutAsync(token) && page.Bubble.Block is null && next is { } chosen && !_mine.Field[chosen].IsDug)
            Point(page, chosen);
        Refresh(page);
        if (_surprise is not { } offer || _mine.IsFresh)
            return;
        _surprise = null;
        if (offer.IsPopupPending && Desk.Offers.Running.Contains(offer))
            Show(offer, "surprise", 0);
    }

    protected override IDisposable Listen(MineScreen page, CancellationToken token)
    {
        var bubble = page.Bubble;
        return new CompositeDisposable(
            page.BlockTapped.Subscribe(block => Point(page, block)),
            bubble.Start.Clicks.Subscribe(_ => Wish(bubble, DigAsync)),
            bubble.Drill.Clicks.Subscribe(_ => Wish(bubble, FinishAsync)),
            bubble.Pass.Clicks.Merge(page.PassButton.Clicks).Subscribe(_ => Desk.Ui.ShowWindowByFade<GoldPassPopup>(WindowOpenSource.Manual)),
            Observable.FromEvent(on => bubble.Video.Earned += on, off => bubble.Video.Earned -= off).Subscribe(_ =>
            {
                if (_mine.Digging is not { } block)
                    return;
                _mine.Hurry();
                // The next commercial only waits for the pause to end.
                bubble.Video.Unlock();
                Report("dig_accelerated", block, bubble.Video.IsFree ? "bigboss_free" : "rw");
                Refresh(page);
            }),
            page.DrillsButton.Clicks.Merge(page.Drills.Plus!.Clicks).Subscribe(_ => ShowDrills()),
            page.TradeButton.Clicks.Subscribe(_ => Desk.Ui.GetWindow<ExchangeWindow>().Open(Exchange)),
            page.InfoButton.Clicks.Subscribe(_ => Desk.Ui.ShowWindowByFade<MineInfoPopup>(WindowOpenSource.Manual)),
            page.NextButton.Clicks.Subscribe(_ => Wish(GoDownAsync)));
    }

    void Wish(BlockBubble bubble, Func<Cell, CancellationToken, Task> wish)
    {
        if (bubble.Block is { } block)
            Wish(token => wish(block, token));
    }

    /// <summary>Opens the bubble for a block. There is none for stones.</summary>
    void Point(MineScreen page, Cell block)
    {
        var (field, known) = (_mine.Field, page.Bubble.Block);
        // While prizes still fly, he can already choose the next one.
        if (Turns > 0 && page.Show.IsPlaying)
        {
            page.Show.Skip();
            return;
        }
        if (known is not null)
            page.Bubble.Close();
        // During the lesson, June explains everything.
        if (known == block || field[block].IsDug || WhyNot(block) is not null && Runtime.Current.Ui.Admits is not null)
        {
            Refresh(page);
            return;
        }
        if (field[block].Kind.StaysPut())
            // If a reward can be seen in the stone, it is named, too.
            _tips.ShowTip(string.Join('\n', _mine[block].Prizes.Select(prize => RewardLooks.Of(prize).Name).Append(Stone).Select(line => line.Localized())), page.PlaceOf(block));
        else
            page.Bubble.Open(block, NameOf(field[block].Kind).Localized(), $"{_mine[block].Nuggets}", _mine[block].Things);
        Refresh(page);
    }

    /// <summary>Why the miner can't dig a block now; null if he can.</summary>
    string? WhyNot(Cell block) => _mine.Field[block].Kind.StaysPut() ? Stone
        : !MinePlan.CanReach(_mine.Field, block) ? "mine_no_way"
        : _mine.Field[block].Kind != BlockKind.Pass && (_mine.Digging ?? block) != block ? "mine_busy"
        : null;

    void Refresh(MineScreen page)
    {
        if (page.Show.HasPass != _mine.HasPass)
        {
            page.Show.HasPass = _mine.HasPass;
            page.Show.Show(_mine.Field, _mine.Miner);
            page.Celebrate();
            // The bubble at a golden frame is still that of a locked block.
            if (page.Bubble.Block is { } framed && _mine[framed].NeedsPass)
            {
                page.Bubble.Close();
                Point(page, framed);
            }
        }
        page.PassButton.Node.ActiveSelf = !_mine.HasPass;
        page.TradeButton.Interactable = IsTradeOpen;
        page.Trades.Count = IsTradeOpen ? Exchange.Goods.Count(Exchange.CanBuy) : 0;
        page.NextButton.Node.ActiveSelf = _mine.CanLeave && !page.Show.IsPlaying;
        page.Timer.Block = _mine.Digging == page.Bubble.Block ? null : _mine.Digging;
        if (_mine.Digging is { } digging)
        {
            page.Timer.Text = _mine.Left.FormatTimeEV4Max2();
            if (Turns == 0)
                page.Show.Dig(digging, _mine.Done);
        }
        if (page.Bubble.Block is not { } block)
            return;
        if (_mine.Field[block].IsDug)
            page.Bubble.Close();
        else
            Refresh(page.Bubble, block);
    }

    void Refresh(BlockBubble bubble, Cell block)
    {
        var isDigging = block == _mine.Digging;
        bubble.Tell(isDigging ? _mine.Left.FormatTimeEV4Max2() : ((double)_mine.WorkOf(block).Seconds).FormatTimeEV4Max2(), isDigging ? _mine.Done : 0);
        bubble.DrillPrice.Text = $"{_drills.CurrentAmount}/{_mine.PriceOf(block)}";
        if (WhyNot(block) is { } why)
            bubble.Refuse(why);
        else if (_mine[block].NeedsPass && !_mine.HasPass)
            bubble.Offer(bubble.Pass);
        else if (!isDigging)
            bubble.Offer(bubble.Start, bubble.Drill);
        else if (_mine.VideosLeft == 0 || _mine.Left < TooShort)
            bubble.Offer(bubble.Drill);
        else
        {
            bubble.Offer(bubble.Video.Button, bubble.Drill);
            bubble.OfferVideo(Sooner, $"-{Math.Min(_mine.Left.TotalSeconds, _mine.Numbers.VideoSeconds).FormatTimeBig()}", _mine.VideoPause);
        }
    }

    async Task FinishAsync(Cell block, CancellationToken token)
    {
        var lacking = _mine.PriceOf(block) - _drills.CurrentAmount;
        if (await DrillAsync(block, token) || lacking <= 0)
            return;
        Tell(TriggerType.DrillDeficit, lacking, _mine[block].NeedsPass ? 1 : 0);
        if (!_mine.IsFresh && Desk.Offers.Find(Definition, RewardId.CurrencyDrill) is { IsPopupPending: true } offer)
            Show(offer, _mine[block].NeedsPass ? "vip" : "common", lacking);
        else if (_mine.Plan.Number == 0 && !_mine.HasPass)
            Desk.Ui.ShowWindowByFade<GoldPassPopup>(WindowOpenSource.Manual);
        else
            ShowDrills();
    }

    void Show(OfferState offer, string cause, int lacking)
    {
        _lacks[offer.Id] = (cause, lacking);
        ReportLack("impression", offer.BundleStates[0]);
        Desk.Offers.Show(offer);
    }

    static bool IsOwn(OfferState offer) => offer.Group.EventExternalId == Definition.ExternalId;

    /// <summary>Goes to the next mine. What is left in this one is lost, so the player is asked first.</summary>
    async Task GoDownAsync(CancellationToken token)
    {
        if ((_mine.Leftovers > 0 || _mine.HasLocked) && !await Desk.Ui.ShowWindowByFade<LeaveMinePopup>(WindowOpenSource.Manual).AskAsync(token))
            return;
        Page.NextButton.Node.ActiveSelf = false;
        Page.Bubble.Close();
        await LeaveAsync(token);
    }

    /// <summary>Writes to the event log what an offer does for a player who lacks drills.</summary>
    void ReportLack(string action, BundleState bundle)
    {
        if (_lacks.TryGetValue(bundle.OfferState.Id, out var lack))
            Event.Report("gold_rush_drill_deficit",
                ("action_type", action), ("cause", lack.Cause), ("bundle_id", bundle.Id), ("balance", _drills.CurrentAmount), ("deficit", lack.Drills), ("level", _mine.Plan.Number));
    }

    void ShowDrills() => Desk.Ui.ShowWindowByFade<DrillsPopup>(WindowOpenSource.Manual);

    static string NameOf(BlockKind kind) => kind switch
    {
        BlockKind.Dirt => "mine_dirt", BlockKind.Slate => "mine_slate", BlockKind.Crystal => "mine_crystal", BlockKind.Gold => "mine_gold", _ => "mine_locked",
    };
}
