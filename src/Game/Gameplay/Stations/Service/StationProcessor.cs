using Engine;
using R3;

namespace Game;

/// <summary>Lets a worker serve the car at a place.</summary>
public sealed class StationProcessor(TimeScaleService time, MVisitorPool visitors, Linker level)
{
    readonly Subject<TrafficCar> _carServing = new();
    readonly Subject<(WaystallStation Station, TrafficCar Car)> _incomeGranted = new();

    /// <summary>A worker has reached a car and begins.</summary>
    public Observable<TrafficCar> CarServing => _carServing;

    /// <summary>A car was served and pays.</summary>
    public Observable<(WaystallStation Station, TrafficCar Car)> IncomeGranted => _incomeGranted;

    /// <summary>Ends when the car has been served and its driver is back.</summary>
    public async Task Process(WaystallStation station, TrafficCar car)
    {
        var kind = ServiceKind.Of(station.Building.Station.Type);
        var coming = kind.Errand is { } errand ? Come(errand, station, car) : null;
        var worker = await FindWorker(station);
        await worker.CharacterInfo.GoTo(kind.WorkerPoint(station), station.CarPoint, level.Token);
        var visitor = coming is null ? null : await coming;

        _carServing.OnNext(car);
        car.OnServingStarted();
        await Serve(kind, station, car, worker, visitor);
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
        station.Show?.Begin(car, duration / time.TimeScale.CurrentValue);
        station.Bar?.Show(car.MovableTransform.Position, duration / time.TimeScale.CurrentValue);
        await time.ScaledDelay(duration, level.Token);
        station.Bar?.Hide();
        station.Show?.End(car);
        visitor?.Node.ActiveSelf = true;
        _incomeGranted.OnNext((station, car));
    }

    async Task<CharacterInfo> Come(Errand errand, WaystallStation station, TrafficCar car)
    {
        var visitor = await visitors.GetOut(car);
        visitor.Style = errand.Coming;
        var place = errand.Place(station.Building.Site, station.Index);
        await visitor.GoTo(place, place - System.Numerics.Vector3.UnitZ, level.Token);
        return visitor;
    }

    async Task GoBack(Errand errand, CharacterInfo visitor, TrafficCar car)
    {
        visitor.Style = errand.Leaving;
        await visitor.GoTo(MVisitorPool.Door(car), null, level.Token);
        await visitors.GetIn(visitor, car);
    }

    async Task<EmployeeInfo> FindWorker(WaystallStation station)
    {
        EmployeeInfo? worker = null;
        await Wait.Until(() => (worker = station.Building.UniqueEmployees.Find(employee => employee.CurrentStation is null)) is not null, level.Token);
        worker!.CurrentStation = station;
        return worker;
    }
}
