using System.Numerics;
using R3;

namespace Game;

/// <summary>Opens the businesses on their lots once the level stands.</summary>
public sealed class StationBuilder(ICurrentLevel current, LevelBalanceService balance, Linker level)
{
    /// <summary>The ground under a parked car, through which people can't walk.</summary>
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
        if (view is null)
            return;
        view.IsAtWork = () => business.IsServing;
        foreach (var station in business.Stations)
            Furnish(station, node);
    }

    void Furnish(WaystallStation station, Node business)
    {
        business.Add((station.Bar = CharacterProgressBar.Make(new Kit(), station.Building.Service.Icon)).Node);
        current.Level.Node.Add(StationMarker.At(station, StarsFor(station)));
        if ((station.Show = ServiceShow.Make(station)) is not { } show)
            return;
        current.Level.Node.Add(show);
        level.Own(station.IsUnlocked.Subscribe(isOpen => show.Node.ActiveSelf = isOpen));
    }

    /// <summary>The stars that the business has when the place opens.</summary>
    int StarsFor(WaystallStation station) =>
        station.Index < balance.BalanceConfig.Stages.Count
            ? balance.BalanceConfig.StarsConfig.GetCurrentStars(balance.BalanceConfig.Stages[station.Index]) - 1
            : 0;
}
