using R3;

namespace Shared;

/// <summary>What scenes do to the traffic and to a business: cars wait, work rests. Disposing a result undoes it.</summary>
public sealed class Forecourt(
    SWaystallBuilding visits, SCarsSpawner spawner, StationProcessor processor, SStationIncome income, MVisitorPool drivers, Infos infos, ICurrentLevel current, Linker level)
{
    /// <summary>Seconds in which the player can take the money of served cars himself.</summary>
    const double Patience = 4;

    const float BrakingTime = .9f;

    /// <summary>No new customers come, except for the scene's own, and nobody drives past.</summary>
    public IDisposable Close(WaystallBuilding business)
    {
        visits.StopSpawnToStation(business.Station.Type);
        var road = Clear();
        return Disposable.Create(() =>
        {
            road.Dispose();
            visits.ResumeSpawnToStation(business.Station.Type);
        });
    }

    /// <summary>Whether somebody is driving by.</summary>
    public bool IsPassed => current.Level.Get<SideLaneTraffic>() is { Cars.Count: > 0 };

    /// <summary>Stops sending cars that only drive past. A truck that has to wait would stand in the picture.</summary>
    public IDisposable Clear()
    {
        var passing = current.Level.Get<SideLaneTraffic>();
        passing?.CanSpawn = false;
        return Disposable.Create(() => passing?.CanSpawn = true);
    }

    /// <summary>Sends a car for the scene, in addition to the usual customers.</summary>
    public TrafficCar Invite(CarKind kind, WaystallBuilding business) => spawner.SpawnOrderCar(kind, business.Station.Type)!;

    /// <summary>
    /// Waits until the last customers have left a closed business. They only go once somebody has taken their money, and nothing tells the
    /// player to do so, so it is taken for him.
    /// </summary>
    /// <param name="guests">How many may stay.</param>
    public async Task Empty(WaystallBuilding business, int guests, CancellationToken token)
    {
        while (business.Visitors > guests)
        {
            await Wait.Seconds(Patience, token);
            income.CollectSafeForTutorial(business);
        }
        await Wait.Until(() => business.CarsMovingOut.All(car => car.IsBackOnLane), token);
    }

    /// <summary>No car drives on to a place, and none leaves one unless it is <see cref="SendOff">sent off</see>.</summary>
    public IDisposable HoldCars(WaystallBuilding business)
    {
        var type = business.Station.Type;
        var held = business.Stations.Select(station => station.CurrentCar).OfType<TrafficCar>().ToList();
        visits.StopQueue(type);
        held.ForEach(car => car.LockMotionFromStation());
        return Disposable.Create(() =>
        {
            held.ForEach(car => car.UnlockMotionFromStation());
            visits.LaunchQueue(type);
        });
    }

    /// <summary>Takes the money of a served car that the scene has kept, and lets it drive off.</summary>
    public void Release(WaystallBuilding business, TrafficCar car)
    {
        income.CollectSafeForTutorial(business);
        car.UnlockMotionFromStation();
    }

    /// <summary>
    /// Lets a served car go once the way out is free, and stops it where the scene wants it.
    /// It waits for <see cref="TrafficCar.ReturnMotion"/>.
    /// </summary>
    public async Task SendOff(WaystallBuilding business, TrafficCar car, Func<bool> isThere, CancellationToken token)
    {
        await Wait.Until(() => business.CarsMovingOut.All(other => other.IsBackOnLane), token);
        Release(business, car);
        await Wait.Until(() => car.IsBackOnLane || car.CurrentRoadType == TrafficRoadType.FromStation && isThere(), token);
        car.ForceStop();
    }

    /// <summary>
    /// For scenes that play on the road: no new cars come, and the others drive on unseen, as do drivers on foot. The player shouldn't see them
    /// vanish, so this takes a cut or a title card.
    /// </summary>
    public IDisposable HideTraffic()
    {
        var road = KeepOff(car => car.MovableTransform.Node.ActiveSelf = false, car => car.MovableTransform.Node.ActiveSelf = true);
        drivers.AreSeen = false;
        return Disposable.Create(() =>
        {
            drivers.AreSeen = true;
            road.Dispose();
        });
    }

    /// <summary>Lets every car brake where it is, in full view, and wait. No new ones come.</summary>
    public IDisposable StopTraffic()
    {
        var braking = new Dictionary<TrafficCar, Tween>();
        return KeepOff(
            car => braking[car] = Tween.Between(1, .02f, BrakingTime, speed => car.LocalMaxSpeedCoefficient = speed, car).Link(car.Node).OnComplete(car.ForceStop),
            car =>
            {
                braking[car].Kill();
                car.LocalMaxSpeedCoefficient = 1;
                car.ReturnMotion();
            });
    }

    /// <summary>Lets the workers drop what they are doing, so that the scene can send them. Afterwards they find their own way back.</summary>
    public IDisposable BreakWork(WaystallBuilding business, out IReadOnlyList<CharacterInfo> crew)
    {
        var workers = business.UniqueEmployees.FindAll(worker => worker.IsUnpacked.Value);
        crew = [.. workers.Select(worker => worker.CharacterInfo)];
        processor.BreakCurrentProcessing(business.Station.Type);
        // Workers get a way to where they stand. If they only stopped, the service would wait for their arrival for ever.
        foreach (var worker in crew)
            worker.GoTo(worker.Transform.Position, null, level.Token).Detach();
        return Disposable.Create(() =>
        {
            processor.ResumeCurrentProcessing(business.Station.Type);
            foreach (var worker in workers.Where(worker => worker.Exists()))
            {
                worker.CharacterInfo.Style = WalkStyle.Walk;
                if (worker.CurrentStation is null)
                    worker.CharacterInfo.GoTo(worker.ChillPoint, null, level.Token).Detach();
            }
        });
    }

    IDisposable KeepOff(Action<TrafficCar> take, Action<TrafficCar> giveBack)
    {
        TrafficCar[] cars = [.. infos.All<TrafficCar>().Concat(current.Level.Get<SideLaneTraffic>()?.Cars ?? []).Distinct()];
        var road = Clear();
        spawner.StopSpawn();
        Array.ForEach(cars, take);
        return Disposable.Create(() =>
        {
            foreach (var car in cars.Where(car => car.Exists()))
                giveBack(car);
            road.Dispose();
            spawner.ResumeSpawn();
        });
    }
}
