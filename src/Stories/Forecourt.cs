using R3;

namespace Stories;

/// <summary>What scenes do to a business: its cars wait, its work rests. Each result gives that back when it is disposed.</summary>
public sealed class Forecourt(SWaystallBuilding visits, StationProcessor processor, SStationIncome income, Linker level)
{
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

    /// <summary>
    /// Lets a served car go once the way out is free, and stops it where the scene wants it.
    /// It waits for <see cref="TrafficCar.ReturnMotion"/>.
    /// </summary>
    public async Task SendOff(WaystallBuilding business, TrafficCar car, Func<bool> isThere, CancellationToken token)
    {
        await Wait.Until(() => business.CarsMovingOut.All(other => other.IsBackOnLane), token);
        income.CollectSafeForTutorial(business);
        car.UnlockMotionFromStation();
        await Wait.Until(() => car.IsBackOnLane || car.CurrentRoadType == TrafficRoadType.FromStation && isThere(), token);
        car.ForceStop();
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
}
