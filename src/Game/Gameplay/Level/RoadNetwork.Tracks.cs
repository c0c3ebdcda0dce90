using System.Numerics;

namespace Game;

// Tracks leave a lot on its far side, and meet the road across the place of the neighbouring one.
partial class RoadNetwork
{
    /// <summary>From the middle of a lot away from the road: where a track begins to bend, and how wide it swings out.</summary>
    const float FarSide = -8, Swing = 5;

    const float RunUp = 3, Roadside = 7.1f;

    /// <summary>Cars come to their places over a pit, and from behind.</summary>
    void AddJump(Site site)
    {
        var flow = new Vector3(0, 0, site.Flow);
        var landing = Waiting - RunUp - CarStunts.JumpLength;
        var runUp = new TravelPathParameter(Note(Across(site, site.Entry, Waiting, Waiting - RunUp)));
        var around = new TravelPathParameter(Note(Bend(site, landing, site.Entry, site.WayIn).Straight(site.At(FarSide, site.WayIn)).Done()));
        site.Track = [Across(site, site.Entry, Roadside, landing), around.Path, Across(site, site.WayIn, FarSide, -Lot.Width / 2)];
        site.Spots = [.. site.Spots.Zip(site.Parking.Bays, (spot, bay) => spot with
        {
            ToActivity = [runUp],
            ToStation = [around,
                new(Note(new PathPen(site.At(FarSide, site.WayIn), -Away(site)).Straight(site.At(bay.X - BayTurn, site.WayIn)).To(spot.Car, flow).Done()))],
        })];
    }

    /// <summary>Served cars take a round before they leave.</summary>
    void AddTrack(Site site, Exit exit, List<TravelPathParameter> onwards)
    {
        var end = site.At(Waiting - RunUp, site.Exit);
        var round = new TravelPathParameter(Note(Bend(site, FarSide, site.WayOut, site.Exit).Straight(end).Done()));
        var wayOut = Join(new PathPen(end, -Away(site)).Straight(site.At(Lot.Width / 2 + .9f, site.Exit)), site, exit);
        site.Track = [Across(site, site.WayOut, -Lot.Width / 2, FarSide), round.Path, Across(site, site.Exit, Waiting - RunUp, Roadside)];
        site.Spots = [.. site.Spots.Zip(site.Parking.Bays, (spot, bay) => spot with
        {
            ToActivity = [new(Note(Leave(site, bay, -1).Straight(site.At(FarSide, site.WayOut)).Done())), round],
            FromStation = [.. wayOut, .. onwards],
        })];
    }

    static BezierPath Across(Site site, float z, float from, float to) =>
        new PathPen(site.At(from, z), site.At(to, z) - site.At(from, z)).Straight(site.At(to, z)).Done();

    /// <summary>Half a circle that brings a car, which drives away from the road, back towards it.</summary>
    static PathPen Bend(Site site, float x, float from, float to) => new PathPen(site.At(x, from), Away(site))
        .To(site.At(x - Swing, (from + to) / 2), new(0, 0, site.Flow)).To(site.At(x, to), -Away(site));
}
