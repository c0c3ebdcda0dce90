using System.Numerics;
using Engine;

namespace Game;

/// <summary>Opens the businesses on their lots once the level stands.</summary>
public sealed class StationBuilder(ICurrentLevel current)
{
    public void OnAwake()
    {
        var isSeen = current.Level.Node.All<BuildingView>().Any();
        foreach (var site in current.Level.Sites)
        {
            var building = new WaystallBuilding(site);
            var business = new Node($"{site.Plot.Business} business") { building, new WalkableArea(new Vector2(Lot.Width, Lot.Back + Lot.Front)) };
            business.Transform.LocalPosition = site.Center;
            foreach (var bay in site.Parking.Bays)
                business.Add(Standing(bay, site));
            current.Level.Node.Add(business);
            if (isSeen)
                foreach (var station in building.Stations)
                    if ((station.Show = ServiceShow.Make(station)) is { } show)
                        current.Level.Node.Add(show);
        }
    }

    /// <summary>People walk around the cars.</summary>
    static Node Standing(Bay bay, Site site)
    {
        var place = new Node("bay") { new WalkObstacle(new Vector2(1.8f, 4.6f)) };
        place.Transform.LocalPosition = site.At(bay.X, bay.Z) - site.Center;
        return place;
    }
}
