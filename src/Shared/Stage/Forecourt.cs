using R3;

namespace Shared;

/// <summary>What scenes do to the traffic and to a business: cars wait, work rests. Each result gives that back when it is disposed.</summary>
public sealed class Forecourt(
    SWaystallBuilding visits, SCarsSpawner spawner, StationProcessor processor, SStationIncome income, Infos infos, ICurrentLevel current, Linker level)
{
    /// <summary>Seconds in which the player can take the money of served cars himself.</summary>
    const double Patience = 4;

    const float BrakingTime = .9f;

    /// <summary>No new customers come, except for the scene's own, and nobody drives through the picture.</summary>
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

    /// <summary>Of those who only drive by, no more come. A truck that has to wait would stand in the picture.</summary>
    public IDisposable Clear()
    {
        var passing = current.Level.Get<SideLaneTraffic>();
        passing?.CanSpawn = false;
        return Disposable.Create(() => passing?.CanSpawn = true);
    }

    /// <summary>Somebody who comes in addition to the usual customers.</summary>
    public TrafficCar Invite(CarKind kind, WaystallBuilding business) => spawner.SpawnOrderCar(kind, business.Station.Type)!;

    /// <summary>
    /// Ends when the last customers have left a closed business. They don't go before somebody has taken their money, and nothing
    /// tells the player to.
    /// </summary>
    /// <param name="guests">Those who may stay.</param>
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

    /// <summary>A served car that the scene has kept pays, and drives off.</summary>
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
    /// For a scene that plays on the road: nobody new comes, and the others drive on unseen. They can't vanish before the player's eyes,
    /// so it takes a cut or a card.
    /// </summary>
    public IDisposable HideTraffic() => KeepOff(car => car.MovableTransform.Node.ActiveSelf = false, car => car.MovableTransform.Node.ActiveSelf = true);

    /// <summary>Everybody brakes where he is, in full view, and waits. Nobody new comes.</summary>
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

    /// <summary>The workers drop what they are doing and are the scene's to send. Afterwards they find their own way back.</summary>
    public IDisposable BreakWork(WaystallBuilding business, out IReadOnlyList<CharacterInfo> crew)
    {
        var workers = business.UniqueEmployees.FindAll(worker => worker.IsUnpacked.Value);
        crew = [.. workers.Select(worker => worker.CharacterInfo)];
        processor.BreakCurrentProcessing(business.Station.Type);
        // They arrive where they stand rather than stop, or the service would wait for their arrival for ever.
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
