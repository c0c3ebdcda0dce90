using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Lets a worker serve the car at a place.</summary>
public sealed class StationProcessor(TimeScaleService time, MVisitorPool visitors, Linker level)
{
    /// <summary>Metres from a worker's place at which he can still work.</summary>
    const float Reach = .5f;

    readonly Subject<TrafficCar> _carServing = new();
    readonly Subject<(WaystallStation Station, TrafficCar Car)> _incomeGranted = new();
    readonly HashSet<StationType> _broken = [];

    /// <summary>A worker has reached a car and begins.</summary>
    public Observable<TrafficCar> CarServing => _carServing;

    /// <summary>A car was served and pays.</summary>
    public Observable<(WaystallStation Station, TrafficCar Car)> IncomeGranted => _incomeGranted;

    /// <summary>All service at a kind of business stands still until <see cref="ResumeCurrentProcessing"/>. Scenes can send the workers elsewhere meanwhile.</summary>
    public void BreakCurrentProcessing(StationType type) => _broken.Add(type);

    /// <summary>The workers go back to their places and finish what they had begun.</summary>
    public void ResumeCurrentProcessing(StationType type) => _broken.Remove(type);

    /// <summary>A free worker sets off while the car still drives in. Ends when the car has been served and its driver is back.</summary>
    public async Task Process(WaystallStation station, TrafficCar car, Task arrival)
    {
        var kind = station.Building.Service;
        var ready = SendWorker(station);
        await arrival;
        var visitor = kind.Errand is null ? null : await Come(kind.Errand, station, car);
        var worker = await ready;

        _carServing.OnNext(car);
        car.OnServingStarted();
        await Serve(kind, station, car, worker, visitor);
        _incomeGranted.OnNext((station, car));
        worker.CurrentStation = null;
        worker.CharacterInfo.GoTo(worker.ChillPoint, station.CarPoint, level.Token).Detach();
        if (visitor is not null)
            await GoBack(kind.Errand!, visitor, car);
        car.OnServed();
    }

    async Task Serve(ServiceKind kind, WaystallStation station, TrafficCar car, EmployeeInfo worker, CharacterInfo? visitor)
    {
        var duration = station.Building.Building.ProcessingDuration;
        worker.CharacterInfo.Work(kind.Work);
        if (kind.Errand?.Movement is { } movement)
            visitor!.Work(movement);
        else
            visitor?.Node.ActiveSelf = false;
        if (!time.LockStationUI)
        {
            station.Show?.Begin(car, duration / time.TimeScale.CurrentValue);
            station.Bar?.Show(car.MovableTransform.Position, duration / time.TimeScale.CurrentValue);
        }
        await Work(kind, station, worker, duration);
        station.Show?.End(car);
        station.Bar?.Hide();
        visitor?.Node.ActiveSelf = true;
    }

    /// <summary>Time counts only while nothing keeps the worker from his work.</summary>
    async Task Work(ServiceKind kind, WaystallStation station, EmployeeInfo worker, float duration)
    {
        var (clock, worked) = (Runtime.Current.Clock, 0f);
        while (worked < duration - 1e-4f)
        {
            await Wait.Until(() => IsBroken(station) || (worked += clock.Delta * time.TimeScale.CurrentValue) >= duration - 1e-4f, level.Token);
            if (!IsBroken(station))
                continue;
            await GoToWork(station, worker);
            worker.CharacterInfo.Work(kind.Work);
        }
    }

    /// <summary>A scene may lead him somewhere else on the way, so he goes until he is there.</summary>
    async Task GoToWork(WaystallStation station, EmployeeInfo worker)
    {
        var place = station.WorkerPoint;
        do
        {
            if (IsBroken(station))
                await Wait.Until(() => !IsBroken(station), level.Token);
            await worker.CharacterInfo.GoTo(place, station.CarPoint, level.Token);
        }
        while (IsBroken(station) || Vector3.Distance(worker.Transform.Position, place) > Reach);
    }

    bool IsBroken(WaystallStation station) => _broken.Contains(station.Building.Station.Type);

    async Task<CharacterInfo> Come(Errand errand, WaystallStation station, TrafficCar car)
    {
        var visitor = await visitors.GetOut(car);
        visitor.Style = errand.Coming;
        var place = errand.Place(station.Building.Site, station.Index);
        await visitor.GoTo(place, place - Vector3.UnitZ, level.Token);
        return visitor;
    }

    async Task GoBack(Errand errand, CharacterInfo visitor, TrafficCar car)
    {
        visitor.Style = errand.Leaving;
        await visitor.GoTo(MVisitorPool.Door(car), null, level.Token);
        await visitors.GetIn(visitor, car);
    }

    async Task<EmployeeInfo> SendWorker(WaystallStation station)
    {
        var worker = await FindWorker(station);
        await GoToWork(station, worker);
        return worker;
    }

    async Task<EmployeeInfo> FindWorker(WaystallStation station)
    {
        EmployeeInfo? worker = null;
        await Wait.Until(() => (worker = station.Building.FindFreeWorker()) is not null, level.Token);
        worker!.CurrentStation = station;
        return worker;
    }
}
