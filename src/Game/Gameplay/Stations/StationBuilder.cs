using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Opens the businesses on their lots once the level stands.</summary>
public sealed class StationBuilder(ICurrentLevel current, Linker level)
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
        var node = new Node($"{site.Plot.Business}") { business, new BuildingComponent(business, view) };
        node.Transform.LocalPosition = site.Center;
        foreach (var bay in site.Parking.Bays)
        {
            var place = new Node("bay") { new WalkObstacle(ParkedCar) };
            place.Transform.LocalPosition = site.At(bay.X, bay.Z) - site.Center;
            node.Add(place);
        }
        if (business.Activity is not null)
            node.Add(business.Activity);
        current.Level.Node.Add(node);
        if (view is not null)
            foreach (var station in business.Stations)
                Furnish(station, node);
    }

    void Furnish(WaystallStation station, Node business)
    {
        business.Add((station.Bar = CharacterProgressBar.Make(new Kit(), station.Building.Service.Icon)).Node);
        var closed = ClosedPlace.At(station);
        current.Level.Node.Add(closed);
        station.Show = ServiceShow.Make(station);
        if (station.Show is { } show)
            current.Level.Node.Add(show);
        level.Own(station.IsUnlocked.CombineLatest(station.Building.Building.ReactiveCurrentLvl, (isOpen, lvl) => (isOpen, lvl)).Subscribe(place =>
        {
            closed.ActiveSelf = !place.isOpen && place.lvl > 0;
            station.Show?.Node.ActiveSelf = place.isOpen;
        }));
    }
}
