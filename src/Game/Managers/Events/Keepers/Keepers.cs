using R3;

namespace Game;

/// <summary>Each business of an event has its manager's face above it, and a row for him in its window. Both lead to him.</summary>
sealed class Keepers(ICurrentLevel current, MManagersInventory inventory, LevelBalanceService balance, MUI ui) : IBuildingRow
{
    public Keeper Of(StationId station)
    {
        var type = ManagersConfig.GetCorrespondingType(station.Type);
        return new(current.Level.BuildingOf(station), inventory.AllCards.First(card => card.HasStationType(type)),
            balance.ManagerBalance.GetCurrentAutomatisationParameters(station.Type, renovated: false).Level + 1);
    }

    public KeeperPopup Visit(Keeper keeper) => ui.ShowModeledWindowByFade<KeeperPopup, Keeper>(keeper);

    public Node Build(Kit kit, StationId station) => kit.KeeperRow(Of(station));

    internal void OnAwake()
    {
        foreach (var business in current.Level.Node.All<BuildingComponent>().ToArray())
        {
            var keeper = Of(business.Station);
            var face = new Kit().KeeperFace(keeper);
            face.Clicked += () => Visit(keeper);
            var sign = WorldSign.Of(WorldObjectRenderType.HandCollectionUi, face);
            sign.Place = LotSigns.Manager(business.Business.Site);
            sign.Node.Add(new ManagerSignPlace(business.Business, sign));
            business.Node.Add(sign.Node);
            business.Own(business.Building.ReactiveCurrentLvl.Subscribe(_ => sign.Node.ActiveSelf = business.Building.IsOpen));
        }
    }
}
