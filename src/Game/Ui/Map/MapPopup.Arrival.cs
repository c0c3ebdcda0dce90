using System.Numerics;

namespace Game;

// When the map opens at a new stop for the first time, the car drives there. The sheet is pulled off the place, and a coyote is caught peeping.
partial class MapPopup
{
    const float Begin = .35f, Drive = 1.1f, Pull = .45f, Shock = .6f, Hop = .45f;

    void Arrive()
    {
        var isNew = CurrentStop > 0 && PrefsManager.GetInt(MapKeys.MapSeenLevel) < _stats.LevelNumber;
        PrefsManager.SetInt(MapKeys.MapSeenLevel, _stats.LevelNumber);
        if (!isNew)
            return;
        var (sheet, thing) = (StateTable.SheetOver(_map, PlanOf(CurrentStop), CurrentStop), Thing(CurrentStop));
        _table.Add(sheet);
        var (lookout, home, watch) = (Lookout(CurrentStop), _coyote.Transform.LocalPosition, _coyote.Transform.LocalRotation);
        Put(_coyote, lookout, thing);
        var show = new Sequence(this).Unscaled().Link(_table)
            .Insert(Begin, DriveHere())
            .Append(_car.RotateLocalTo(_car.Transform.LocalRotation, .2f))
            .Join(Tween.Between(0, 1, Pull, share => StateTable.Pull(sheet, thing, share), sheet))
            .Join(Jump(lookout, lookout))
            .Join(_coyote.RotateLocalTo(Rotations.Yaw(180), .12f));
        show.Call(Begin + Drive + Pull, sheet.Destroy);
        show.Insert(Begin + Drive + Shock, Jump(lookout, home)).Append(_coyote.RotateLocalTo(watch, .15f));
        Put(_car, StateTable.Way(_map, CurrentStop)[0], StateTable.Way(_map, CurrentStop)[1]);
    }

    /// <summary>Drives along the road, and then to the car's parking place.</summary>
    Tween DriveHere()
    {
        var (way, aside) = (StateTable.Way(_map, CurrentStop), _car.Transform.LocalPosition - StateTable.At(_map.Stops[CurrentStop]));
        return Tween.Between(0, way.Count - 1, Drive, at =>
        {
            var step = Math.Min((int)at, way.Count - 2);
            var place = Vector3.Lerp(way[step], way[step + 1], at - step) + Vector3.Lerp(aside * Vector3.UnitY, aside, at / (way.Count - 1));
            Put(_car, place, place + way[step + 1] - way[step]);
        }, _car).Ease(Ease.InOutSine);
    }

    Tween Jump(Vector3 from, Vector3 to) => Tween.Between(0, 1, Hop, share =>
        _coyote.Transform.LocalPosition = Vector3.Lerp(from, to, share) + Vector3.UnitY * (MathF.Sin(share * MathF.PI) * .5f), _coyote);

    static void Put(Node thing, Vector3 place, Vector3 sight) =>
        (thing.Transform.LocalPosition, thing.Transform.LocalRotation) = (place, Rotations.Yaw(Facing(place, sight)));
}
