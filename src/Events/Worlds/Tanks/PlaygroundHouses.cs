namespace Events;

sealed class PlaygroundHouses : IAddsTo<StationType, BuildingModel>
{
    public IReadOnlyDictionary<StationType, BuildingModel> Entries { get; } = new Dictionary<StationType, BuildingModel>
    {
        [StationType.TankShootingRange] = new CorkRange(), [StationType.TankSlalom] = new CrayonSlalom(), [StationType.TankBridge] = new ToyBridge(),
        [StationType.TankLongShot] = new Slingshot(), [StationType.TankIronDrift] = new RecordFloor(), [StationType.TankHellPit] = new HellPit(),
    };
}
