namespace Events;

/// <summary>Says that the mine is closed: Clem in it by night.</summary>
public sealed class GoldRushClosingPopup : ClosingPopup
{
    public override string WindowType => "HybridEndAnnouncePopup";

    protected override EventDefinition Event => GoldRushGame.Definition;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Mountain, "gold_rush_closing", new(0x6A4420, 0x35200E), 0x2A1608));

    static ModelView Mountain()
    {
        var stage = new MineStage();
        stage.Build(new(4, [.. new[] { BlockKind.Gold, BlockKind.Dirt, BlockKind.Slate, BlockKind.Gold, BlockKind.Crystal, BlockKind.Dirt, BlockKind.Gold, BlockKind.Slate, BlockKind.Slate }
            .Select((kind, index) => new MineCell(kind, IsDug: index is 1 or 4 or 5))]));
        stage.Mine.Find("board")?.Destroy();
        stage.Miner.Node.ActiveSelf = false;
        var place = WorkPlace.Of(stage.Field, new(1, 0), new(2, 0)).Place;
        stage.Scene.Add(new Guest(Miner.Look, Mood.Asleep, "Sleep").Person.At(place.X, place.Y, place.Z + .1f).Turned(172).Scaled(Physique.Scale));
        var lamp = place + new System.Numerics.Vector3(.5f, 1.4f, 1.5f);
        return new(stage.Scene)
        {
            Pitch = 7, Width = 9.3f, Middle = new(.35f, -1.24f, 0),
            Lighting = ClosingTime.Night(new NearLamp(lamp, 4.8f, new(3.1f, 2f, 1f)), new NearLamp(new(-1.4f, -4.4f, 2), 4.4f, new(.5f, 1.3f, 2.4f))),
        };
    }
}
