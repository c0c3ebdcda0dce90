using Engine;
using R3;

namespace Game;

/// <summary>Lets a worker serve the car at a place.</summary>
public sealed class StationProcessor(TimeScaleService time, Linker level)
{
    readonly Subject<TrafficCar> _carServing = new();
    readonly Subject<(WaystallStation Station, TrafficCar Car)> _incomeGranted = new();

    /// <summary>A worker has reached a car and begins.</summary>
    public Observable<TrafficCar> CarServing => _carServing;

    /// <summary>A car was served and pays.</summary>
    public Observable<(WaystallStation Station, TrafficCar Car)> IncomeGranted => _incomeGranted;

    /// <summary>Ends when the car has been served.</summary>
    public async Task Process(WaystallStation station, TrafficCar car)
    {
        var worker = await FindWorker(station);
        await worker.CharacterInfo.GoTo(station.WorkerPoint, station.LookPoint, level.Token);

        _carServing.OnNext(car);
        car.OnServingStarted();
        worker.CharacterInfo.Work("ProcessGas");
        await time.ScaledDelay(station.Building.Building.ProcessingDuration, level.Token);
        car.OnServed();
        _incomeGranted.OnNext((station, car));

        worker.CurrentStation = null;
        worker.CharacterInfo.GoTo(worker.ChillPoint, station.CarPoint, level.Token).Detach();
    }

    async Task<EmployeeInfo> FindWorker(WaystallStation station)
    {
        EmployeeInfo? worker = null;
        await Wait.Until(() => (worker = station.Building.UniqueEmployees.Find(employee => employee.CurrentStation is null)) is not null, level.Token);
        worker!.CurrentStation = station;
        return worker;
    }
}
