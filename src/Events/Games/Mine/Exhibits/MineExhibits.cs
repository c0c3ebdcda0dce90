using Events;

namespace Gallery;

/// <summary>The mine in all its states, and a whole show.</summary>
sealed class MineExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        GameExhibit.Page<MineScreen>("gold-rush", () => MineScreen.Rehearse(SampleMines.Begun), Rest),
        Begin("gold-rush-new", SampleMines.New, new(0, -1)),
        Offer("gold-rush-dig", bubble => [bubble.Start, bubble.Drill]),
        Offer("gold-rush-locked", bubble => [bubble.Pass]),
        Offer("gold-rush-far", bubble => []),
        Offer("gold-rush-busy", bubble => [], "mine_busy"),
        Begin("gold-rush-deep", SampleMines.Deep, new(1, 5)),
        Begin("gold-rush-ended", SampleMines.Ended, new(2, 5)),
        WindowExhibit.Of<GoldPassPopup>(), Later<DrillsPopup>(), Later<LeaveMinePopup>(), WindowExhibit.Of<MineInfoPopup>(),
        WindowExhibit.Of<GoldRushComingSoonPopup>((popup, _) =>
        {
            popup.Initialize(() => 40_000);
            popup.OpenByFade();
        }),
        WindowExhibit.Of<GoldRushActiveAnnouncePopup>((popup, _) =>
        {
            popup.Init(() => 345_600, popup => popup.CloseByFade());
            popup.OpenByFade();
        }),
        GameExhibit.Show<MineScreen>("gold-rush-ride", screen =>
        {
            Begin(screen, SampleMines.Deep, new(1, 5));
            return screen.Show.RideAsync();
        }),
        GameExhibit.Show<MineScreen>("gold-rush-play", Play),
    ];

    /// <summary>A window as it is after some time in the mine, since nothing is sold for money at first.</summary>
    static Exhibit Later<T>() where T : Window => WindowExhibit.Of<T>((popup, level) =>
    {
        level.Get<GoldMine>().Enter(TimeSpan.FromHours(1));
        popup.OpenByFade();
    });

    static Exhibit Begin(string name, MineField mine, Cell miner) => GameExhibit.Page<MineScreen>(name, () => MineScreen.Rehearse(mine), screen => Begin(screen, mine, miner));

    /// <summary>A block that isn't being dug, with the buttons that are offered, or why there are none.</summary>
    static Exhibit Offer(string name, Func<BlockBubble, IReadOnlyList<KitButton>> offered, string why = "mine_no_way") => GameExhibit.Page<MineScreen>(name, () => MineScreen.Rehearse(SampleMines.Begun), screen =>
    {
        Begin(screen, SampleMines.Begun, new(1, 2));
        screen.Bubble.Open(SampleMines.Vein, "mine_gold".Localized(), "15", new(RewardId.CurrencyGoldNugget, RewardType.Currency, 15), new(RewardId.CurrencyGem, RewardType.Currency, 5));
        screen.Bubble.DrillPrice.Text = "7/5";
        screen.Bubble.Tell(300d.FormatTimeEV4Max2(), 0);
        screen.Bubble.Refuse(why);
        screen.Bubble.Offer(offered(screen.Bubble));
    });

    static void Begin(MineScreen screen, MineField mine, Cell miner)
    {
        screen.Trades.Text = "2";
        screen.Show.Show(mine, miner);
    }

    static void Rest(MineScreen screen)
    {
        Begin(screen, SampleMines.Begun, new(1, 2));
        Dig(screen, SampleMines.Vein, .62f, 84);
    }

    static void Dig(MineScreen screen, Cell block, float done, double minutes)
    {
        screen.Show.Dig(block, done);
        screen.Bubble.Open(block, "mine_gold".Localized(), "120");
        screen.Bubble.DrillPrice.Text = "7/4";
        screen.Bubble.Offer(screen.Bubble.Video.Button, screen.Bubble.Drill);
        screen.Bubble.OfferVideo(new("gold_rush_rewarded_time", AdViewType.GoldRushDiggingRewardedTime), "-30m", TimeSpan.Zero);
        screen.Bubble.Tell((minutes * 60).FormatTimeEV4Max2(), done);
    }

    /// <summary>A whole show, at the pace of the game: the ride, a walk, digging, drilling, and the next mine.</summary>
    static async Task Play(MineScreen screen)
    {
        var show = screen.Show;
        Begin(screen, SampleMines.Begun, new(2, 0));
        await show.RideAsync();
        await Wait.UnscaledSeconds(.5);
        await show.WalkAsync(SampleMines.Vein);
        for (var minute = 0; minute < 6; minute++)
        {
            Dig(screen, SampleMines.Vein, minute / 5f, 6 - minute);
            await Wait.UnscaledSeconds(1.2);
        }
        screen.Bubble.Close();
        (screen.Timer.Block, screen.Timer.Text) = (SampleMines.Vein, 12d.FormatTimeEV4Max2());
        await Wait.UnscaledSeconds(1.2);
        screen.Timer.Block = null;
        screen.Found = 15;
        await show.BreakAsync(SampleMines.Vein);
        await show.WalkAsync(SampleMines.Gem);
        await show.DrillAsync(SampleMines.Gem);
        await show.DrillAsync(new(2, 3));
        await show.DrillAsync(new(2, 4));
        var last = SampleMines.Begun.Last;
        await show.WalkAsync(last);
        show.Dig(last, .6f);
        await Wait.UnscaledSeconds(2.5);
        await show.BreakAsync(last);
        screen.NextButton.Node.ActiveSelf = true;
        await Wait.UnscaledSeconds(1.5);
        screen.NextButton.Node.ActiveSelf = false;
        await show.LeaveAsync(SampleMines.New);
    }
}
