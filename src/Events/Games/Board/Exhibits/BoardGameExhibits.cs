using Gallery;
using LiveOps;
using Offers;

namespace Events;

/// <summary>The page of the board game, and a show with made-up results.</summary>
sealed class BoardGameExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        GameExhibit.Page<BoardGameScreen>("BoardGameScreen", () => Prepare(Table), screen => Lay(screen, Table)),
        .. from season in new[] { SeasonType.Halloween, SeasonType.ThanksgivingDay }
           let table = Table with { Season = season }
           select GameExhibit.Page<BoardGameScreen>($"board-game-{season}".ToLowerInvariant(), () => Prepare(table), screen => Lay(screen, table)),
        GameExhibit.Page<BoardGameScreen>("board-game-ready", () => Prepare(Reached), screen =>
        {
            Lay(screen, Reached);
            screen.ShowTask(BoardTask.Open);
        }),
        GameExhibit.Page<BoardGameScreen>("board-game-empty", () => Prepare(Table), screen =>
        {
            Lay(screen, Table);
            screen.ShowTask(BoardTask.Spin, hasFuel: false);
        }),
        GameExhibit.Page<BoardGameScreen>("board-game-done", () => Prepare(Reached), screen =>
        {
            Lay(screen, Reached);
            screen.ShowTask(BoardTask.Nothing);
        }),
        GameExhibit.Page<BoardGameScreen>("board-game-first", () => Prepare(First), screen => Lay(screen, First)),
        GameExhibit.Show<BoardGameScreen>("board-game-play", Play),
        GameExhibit.Show<BoardGameScreen>("board-game-roads", Change),
        GameExhibit.Show<BoardGameScreen>("board-game-arrival", Arrive),
        .. from season in new[] { SeasonType.Halloween, SeasonType.ThanksgivingDay }
           from shown in new (string Name, Action<MUI> Open)[]
           {
               ("invitation", ui => ui.ShowWindowByFade<BoardGameActiveAnnouncePopup>().Init(() => 345_600, popup => popup.CloseByFade())),
               ("soon", ui => ui.ShowWindowByFade<BoardGameComingSoonPopup>().Initialize(() => 40_000)),
               ("rules", ui => ui.ShowWindowByFade<BoardGameInfoPopup>()),
               ("offer", ui => ui.ShowModeledWindowByFade<BoardgamePopup, OfferPopupModel>(new(Truck))),
               ("luggage", ui => ui.ShowModeledWindowByFade<ThreeBundlePopup, OfferPopupModel>(new(Pack))),
           }
           select new LevelExhibit("games", $"{season}-{shown.Name}".ToLowerInvariant(), level =>
           {
               level.Get<SeasonService>().Begin(season);
               shown.Open(level.Get<MUI>());
           }),
        WindowExhibit.Of<BoardGameInfoPopup>(), WindowExhibit.Of<FuelPopup>(),
        WindowExhibit.Of<BoardGameComingSoonPopup>((popup, _) =>
        {
            popup.Initialize(() => 40_000);
            popup.OpenByFade();
        }),
        WindowExhibit.Of<BoardGameActiveAnnouncePopup>((popup, _) =>
        {
            popup.Init(() => 345_600, popup => popup.CloseByFade());
            popup.OpenByFade();
        }),
    ];

    static void Lay(BoardGameScreen screen, BoardGameTable table)
    {
        screen.Lay(table);
        screen.ShowRefill(BoardGameFuel.Refill, "08:30");
        screen.ShowBet(2, 20);
        screen.ShowOffers([(Pack, new(Icon.Chest, new(0x8AD4FF, 0x2A7ADC))), (Truck, new(Icon.Pump, new(0xFF8A5A, 0xD23A2E)))]);
    }

    /// <summary>Builds the models before the page opens.</summary>
    static object Prepare(BoardGameTable table) => (BoardGameScreen.Rehearse(table), Pack, Truck);

    /// <summary>A multiplier and then miles, with which the roads reach a chest.</summary>
    static async Task Play(BoardGameScreen screen)
    {
        Lay(screen, Table);
        var show = screen.Show;
        screen.IsIdle = false;
        await show.OpenAsync();
        await show.SpinAsync(StopColor.Blue);
        await show.HopAsync(3);
        await show.MultiplyAsync(8);
        await show.SpinAsync(StopColor.Yellow);
        await show.HopAsync(1);
        await show.CashInAsync(160);
        await show.TakeChestAsync(2);
        await show.SpinAsync(StopColor.Lavender);
        screen.IsIdle = true;
    }

    /// <summary>A partner comes for the last road, others build, and the player moves there.</summary>
    static async Task Change(BoardGameScreen screen)
    {
        Lay(screen, Table);
        var met = Roads(0, 170, 250, 0).With(2, new(20, 300, new("Nelly", new() { _avt = "un12" })));
        await screen.Show.CatchUpAsync(met);
        await screen.Show.CatchUpAsync(met with { Played = 2 });
    }

    /// <summary>The last miles, and the grand prize.</summary>
    static async Task Arrive(BoardGameScreen screen)
    {
        Lay(screen, Table with { Roads = Roads(0, 240, 300, 300), Chests = [.. Table.Chests.Select(chest => chest with { IsOpened = chest.Number < 5 })] });
        await screen.Show.CashInAsync(60);
        await screen.Show.TakeChestAsync(5);
    }

    /// <summary>A table with three roads: the player's own, one that is nearly finished, and one without a partner.</summary>
    static BoardGameTable Table => new(
        [
            Times(StopColor.Green, 2), Miles(10), Times(StopColor.Blue, 3), Times(StopColor.Lavender, 2), Miles(20), Times(StopColor.Green, 3), Times(StopColor.Lavender, 5),
            Miles(15), Times(StopColor.Blue, 2), Times(StopColor.Green, 4), Miles(25), Times(StopColor.Lavender, 3), Times(StopColor.Blue, 2), Miles(10),
            Times(StopColor.Green, 2), Times(StopColor.Blue, 4),
        ],
        [
            new(0, 2, ChestModel.Wooden, IsOpened: true), new(1, 4, ChestModel.Blue, IsOpened: true), new(2, 6, ChestModel.Wooden), new(3, 8, ChestModel.Violet),
            new(4, 10, ChestModel.Blue), new(5, 12, ChestModel.Red),
        ], Roads(0, 160, 250, 0)) { Car = 9, Multiplier = 6, Player = Cast.June };

    /// <summary>The table at the beginning of a run.</summary>
    static BoardGameTable First => Table with { Roads = Roads(0, 0, 0, 0), Multiplier = 0, Chests = [.. Table.Chests.Select(chest => chest with { IsOpened = false })] };

    static BoardGameTable Reached => Table with { Roads = Roads(1, 230, 240, 170) };

    static BoardRoads Roads(int played, params int[] miles) => new(
    [
        new(miles[0], 300, new("Rocket Ray", new() { _avt = "un4", _frm = "diner" })), new(miles[1], 300, new("Mama Jo", new() { _avt = "un9", _frm = "blue" })), new(miles[2], 300, null),
    ], played);

    static OfferState Pack => SampleOffer.Of("[BoardGame]_Pack");
    static OfferState Truck => SampleOffer.Of("[BoardGame]_Single");

    static BoardStop Times(StopColor color, int value) => new(color, value, HoldsMiles: false);
    static BoardStop Miles(int value) => new(StopColor.Yellow, value, HoldsMiles: true);
}
