using System.Numerics;
using R3;

namespace Events;

/// <summary>Puts the season's decorations on the level. Those of a business are shown once it is built.</summary>
sealed class SeasonalDecor(SeasonService seasons, ICurrentLevel current, MLevelStats stats, Linker life)
{
    readonly CompositeDisposable _businesses = life.Own(new CompositeDisposable());
    Node? _decor;

    public void OnAwake()
    {
        if (current.Level.IsDressed)
            life.Own(seasons.Shown.Subscribe(Dress));
    }

    void Dress(SeasonType season)
    {
        _businesses.Clear();
        _decor?.Destroy();
        _decor = null;
        if (!SeasonLook.All.TryGetValue(season, out var look))
            return;
        _decor = Make(current.Level.Map, look, out var parts);
        foreach (var (site, part) in parts)
            stats.Stats.GetStat(site.Plot.Business).UpgradedLevelNumber.Subscribe(level => part.ActiveSelf = level > 0).AddTo(_businesses);
        current.Level.Node.Add(_decor);
        foreach (var house in current.Level.Node.All<BuildingView>().ToArray())
        {
            var roof = new Node("roof") { new RoofDecor(house, look.Roofs[house.Site.Number % look.Roofs.Count]) };
            house.Node.Add(roof);
            _businesses.Add(Disposable.Create(roof.Destroy));
        }
    }

    /// <param name="parts">The decoration beside each business.</param>
    public static Node Make(LevelMap map, SeasonLook look, out IReadOnlyList<(Site Site, Node Part)> parts)
    {
        var decor = new Node("season");
        var middle = map.Anchors.Seasonal.Position;
        decor.Add(look.Centerpiece.Standing().At(middle.X, 0, middle.Z).Scaled(1.35f));
        foreach (var z in map.Lamps)
            decor.Add(look.Lamp.Standing().At(map.Road.X(z) + RoadCourse.HalfWidth - .5f, 4.5f, z));
        // The decorations stand in the strip south of each lot. The first lot has its stage there.
        parts = [.. from site in map.Sites.Skip(1)
            let place = site.At(-.9f, Lot.Front + .95f, 0)
            where new[] { -2, 0, 2 }.All(step => map.IsOpenLand(place.X + step, place.Z, .5f))
            select (site, Stand(map, place, look.Businesses[site.Number % look.Businesses.Count]))];
        foreach (var (_, part) in parts)
            decor.Add(part);
        return decor;
    }

    static Node Stand(LevelMap map, Vector3 place, Prop prop) => prop.Standing().At(place.X, Math.Max(0, GroundView.Height(map, place.X, place.Z)), place.Z);
}
