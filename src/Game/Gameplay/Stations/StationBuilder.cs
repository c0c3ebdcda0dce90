using System.Numerics;
using Engine;

namespace Game;

/// <summary>Opens the businesses on their lots once the level stands.</summary>
public sealed class StationBuilder(ICurrentLevel current)
{
    /// <summary>What a parked car keeps people from walking through.</summary>
    static readonly Vector2 ParkedCar = new(1.8f, 4.6f);

    public void OnAwake()
    {
        var views = current.Level.Node.All<BuildingView>().ToDictionary(view => view.Site);
        foreach (var site in current.Level.Sites)
            Open(site, views.GetValueOrDefault(site));
    }

    void Open(Site site, BuildingView? view)
    {
        var business = new WaystallBuilding(site);
        var node = new Node($"{site.Plot.Business}") { business, new BuildingComponent(business, view), new WalkableArea(new Vector2(Lot.Width, Lot.Back + Lot.Front)) };
        node.Transform.LocalPosition = site.Center;
        foreach (var bay in site.Parking.Bays)
        {
            var place = new Node("bay") { new WalkObstacle(ParkedCar) };
            place.Transform.LocalPosition = site.At(bay.X, bay.Z) - site.Center;
            node.Add(place);
        }
        current.Level.Node.Add(node);
        if (view is null)
            return;
        foreach (var station in business.Stations)
        {
            if ((station.Show = ServiceShow.Make(station)) is { } show)
                current.Level.Node.Add(show);
            node.Add((station.Bar = CharacterProgressBar.Make(new Kit(), ServiceKind.Of(site.Plot.Business.Type).Icon)).Node);
        }
    }
}
