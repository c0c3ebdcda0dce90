using Gallery;

namespace Events;

/// <summary>The page of the board game at rest, and a whole show with made-up results.</summary>
sealed class BoardGameExhibits : IExhibits
{
    public IEnumerable<Exhibit> List() =>
    [
        GameExhibit.Page<BoardGameScreen>("BoardGameScreen", () => BoardGameScreen.Rehearse(Table), screen => Lay(screen, Table)),
        .. from season in new[] { SeasonType.Halloween, SeasonType.ThanksgivingDay }
           let table = Table with { Season = season }
           select GameExhibit.Page<BoardGameScreen>($"board-game-{season}".ToLowerInvariant(), () => BoardGameScreen.Rehearse(table), screen => Lay(screen, table)),
        GameExhibit.Page<BoardGameScreen>("board-game-roads", () => BoardGameScreen.Rehearse(Crossing), screen => Lay(screen, Crossing)),
        GameExhibit.Show<BoardGameScreen>("board-game-play", Play),
        GameExhibit.Show<BoardGameScreen>("board-game-arrival", Arrive),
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
        screen.ShowRefill(10, "08:30");
        screen.ShowBet(2, 20);
    }

    /// <summary>Something to collect, then miles: the road reaches a chest.</summary>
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
        await show.CashInAsync(160, partner: 20);
        await show.OpenChestAsync(1);
        await show.SpinAsync(StopColor.Lavender);
        screen.IsIdle = true;
    }

    /// <summary>The last miles, and the chest at the end of the road.</summary>
    static async Task Arrive(BoardGameScreen screen)
    {
        Lay(screen, Table with { Player = Table.Player with { Miles = 610 } });
        await screen.Show.GrowAsync(60, partner: 50);
        await screen.Show.OpenChestAsync(2);
    }

    static BoardGameTable Table => new(
        [
            Times(StopColor.Green, 2), Miles(10), Times(StopColor.Blue, 3), Times(StopColor.Lavender, 2), Miles(20), Times(StopColor.Green, 3), Times(StopColor.Lavender, 5),
            Miles(15), Times(StopColor.Blue, 2), Times(StopColor.Green, 4), Miles(25), Times(StopColor.Lavender, 3), Times(StopColor.Blue, 2), Miles(10),
            Times(StopColor.Green, 2), Times(StopColor.Blue, 4),
        ],
        [new(300, ChestModel.Blue, IsOpened: true), new(600, ChestModel.Violet), new(900, ChestModel.Red)])
    {
        Car = 9, Multiplier = 6, Player = new(Cast.June, new(0x7FE0D0, 0x1FA098), 260), Partner = new(Cast.Lily, new(0xFFB4D0, 0xF2558C), 180),
    };

    /// <summary>Three roads: the player's own for now, one that is nearly done, and one that nobody else builds yet.</summary>
    static BoardGameTable Crossing => Table with
    {
        Partner = null, Player = Table.Player with { Miles = 410 }, Played = 0,
        Roads = [new(160, 300, new("Rocket Ray", new() { _avt = "un4", _frm = "diner" })), new(250, 300, new("Mama Jo", new() { _avt = "un9", _frm = "blue" })), new(0, 300, null)],
    };

    static BoardStop Times(StopColor color, int value) => new(color, value, HoldsMiles: false);
    static BoardStop Miles(int value) => new(StopColor.Yellow, value, HoldsMiles: true);
}
