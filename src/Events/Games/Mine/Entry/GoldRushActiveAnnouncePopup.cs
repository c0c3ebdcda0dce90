namespace Events;

/// <summary>Invites the player to the mine: the mountain from close by, with Clem in it.</summary>
public sealed class GoldRushActiveAnnouncePopup : ActiveAnnouncePopup
{
    GoldMine _mine;

    void Construct(GoldMine mine) => _mine = mine;

    protected override Node Build(Kit kit) => Poster(kit, new(Mountain, new(0x5A3AA8, 0xFFA45A), new(0xB8641E, 0x6A2E0C), 0x5A2408,
        "mine_title", "gold_rush_invitation", "announce_enter")
    {
        PrizesTitle = "gold_rush_prizes", Prizes = EventPoster.Best(kit, "mine_title", _mine.Numbers.Prizes),
    });

    static ModelView Mountain()
    {
        var stage = new MineStage();
        stage.Build(new(4, [.. new[] { BlockKind.Gold, BlockKind.Dirt, BlockKind.Slate, BlockKind.Gold, BlockKind.Crystal, BlockKind.Dirt, BlockKind.Gold, BlockKind.Slate, BlockKind.Slate }
            .Select((kind, index) => new MineCell(kind, IsDug: index is 1 or 5))]));
        stage.Miner.Stand(WorkPlace.Of(stage.Field, new(1, 0), new(2, 0)));
        // The mine's own sign is left out, since the title says the same.
        stage.Mine.Find("board")?.Destroy();
        return new(stage.Scene) { Pitch = 7, Width = 6.4f, Middle = new(-.4f, -1.45f, 0), Lighting = Lighting.GoldenHour };
    }
}
