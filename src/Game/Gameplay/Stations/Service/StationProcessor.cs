using System.Numerics;
using R3;

namespace Game;

/// <summary>Lets a worker serve the car at a place.</summary>
public sealed class StationProcessor(TimeScaleService time, MVisitorPool visitors, StationSounds sounds, IEnumerable<IServiceRush> rushes, Lookout lookout, Linker level)
{
    /// <summary>Metres from a worker's place at which he can still work.</summary>
    const float Reach = .5f;

    /// <summary>The least that a service takes, in seconds, so that one sees it done.</summary>
    const float Moment = .3f;

    /// <summary>Seconds for which a worker expects the next car.</summary>
    const float Patience = 12;

    /// <summary>Metres between drivers who wait at one door.</summary>
    const float Elbow = .6f;

    /// <summary>How many times as long as the straight line a way to rest is at most.</summary>
    const float Detour = 1.6f;

    readonly Subject<TrafficCar> _carServing = new();
    readonly Subject<(WaystallStation Station, TrafficCar Car)> _incomeGranted = new();
    readonly Holds<StationType> _broken = new();
    readonly HashSet<Vector3> _inLine = [];
    readonly List<Vector3> _way = [];
    int _generalRushes;

    /// <summary>A worker has reached a car and begins.</summary>
    public Observable<TrafficCar> CarServing => _carServing;

    /// <summary>A car was served and pays.</summary>
    public Observable<(WaystallStation Station, TrafficCar Car)> IncomeGranted => _incomeGranted;

    /// <summary>
    /// All service at a kind of business stands still until everybody who called this has called <see cref="ResumeCurrentProcessing"/>.
    /// Scenes can send the workers elsewhere meanwhile.
    /// </summary>
    public void BreakCurrentProcessing(StationType type) => _broken.Add(type);

    /// <summary>The workers go back to their places and finish what they had begun.</summary>
    public void ResumeCurrentProcessing(StationType type) => _broken.Remove(type);

    /// <summary>A free worker sets off while the car still drives in. Ends when the car has been served and its driver is back.</summary>
    public async Task Process(WaystallStation station, TrafficCar car, Task arrival)
    {
        var kind = station.Building.Service;
        var ready = SendWorker(station);
        await arrival;
        var site = station.Building.Site;
        var place = kind.Errand is null ? default : LineUp(kind.Errand.Place(site, station.Index), site);
        var visitor = kind.Errand is null ? null : await Come(kind.Errand, place, car, site);
        var worker = await ready;
        _inLine.Remove(place);

        _carServing.OnNext(car);
        car.OnServingStarted();
        await Serve(kind, station, car, worker, visitor);
        _incomeGranted.OnNext((station, car));
        worker.CurrentStation = null;
        GoToRest(worker, station).Detach();
        if (visitor is not null)
            await GoBack(kind.Errand!, visitors.Served(visitor), station, car);
        car.OnServed();
    }

    async Task Serve(ServiceKind kind, WaystallStation station, TrafficCar car, EmployeeInfo worker, CharacterInfo? visitor)
    {
        var duration = station.Building.Building.ProcessingDuration;
        if (IsRushed(station))
            duration = Math.Min(duration, Moment);
        worker.CharacterInfo.Work(kind.Work);
        if (kind.Errand?.Movement is { } movement)
            visitor!.Work(movement);
        else
            visitor?.Node.ActiveSelf = false;
        var service = time.LockStationUI ? null : new Service(car, worker.CharacterInfo, duration / time.TimeScale.CurrentValue);
        if (service is not null)
        {
            station.Show?.Begin(service);
            station.Bar?.Show(station.CarPoint);
            if (kind.Sound is not null)
                sounds.PlayNowAndThen(kind.Sound, station.CarPoint);
        }
        await Work(kind, station, worker, duration);
        if (service is not null)
            station.Show?.End(service);
        station.Bar?.Hide();
        visitor?.Node.ActiveSelf = true;
    }

    /// <summary>Time counts only while nothing keeps the worker from his work.</summary>
    async Task Work(ServiceKind kind, WaystallStation station, EmployeeInfo worker, float duration)
    {
        var (clock, worked, rush) = (Runtime.Current.Clock, 0f, _generalRushes);
        while (worked < duration - 1e-4f)
        {
            station.IsServing = true;
            await Wait.Until(() => IsBroken(station) || WorkOn(), level.Token);
            station.IsServing = false;
            if (!IsBroken(station))
                continue;
            await GoToWork(station, worker);
            worker.CharacterInfo.Work(kind.Work);
        }

        bool WorkOn()
        {
            worked = _generalRushes > rush ? duration : worked + clock.Delta * time.TimeScale.CurrentValue;
            station.Bar?.Progress = worked / duration;
            return worked >= duration - 1e-4f;
        }
    }

    /// <summary>Sends the worker to his place until he is there, even if a scene leads him somewhere else on the way.</summary>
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

    bool IsRushed(WaystallStation station)
    {
        var rush = rushes.Select(owned => owned.Roll(station)).DefaultIfEmpty().Max();
        if (rush == ServiceRush.All)
            _generalRushes++;
        return rush != ServiceRush.None;
    }

    bool IsBroken(WaystallStation station) => _broken.Contains(station.Building.Station.Type);

    /// <summary>Drivers who find their door taken wait beside it, until a worker has time for them.</summary>
    Vector3 LineUp(Vector3 place, Site site)
    {
        while (!_inLine.Add(place))
            place.X += site.ToRoad * Elbow;
        return place;
    }

    async Task<CharacterInfo> Come(Errand errand, Vector3 place, TrafficCar car, Site site)
    {
        var visitor = await visitors.GetOut(car, site);
        visitor.Style = errand.Coming;
        if (errand.Coming == WalkStyle.Carry)
            car.Cargo.ReleaseItem();
        await visitor.GoTo(place, place - Vector3.UnitZ, level.Token);
        return visitor;
    }

    async Task GoBack(Errand errand, CharacterInfo visitor, WaystallStation station, TrafficCar car)
    {
        visitor.Style = errand.Leaving;
        visitor.Node.Get<ToolBelt>()?.Burden = errand.Gain?.Mesh;
        await visitor.GoTo(MVisitorPool.Door(car, station.Building.Site), null, level.Token);
        if (errand.Leaving == WalkStyle.Carry)
            car.Cargo.AddBox(errand.Gain);
        await visitors.GetIn(visitor, car, station.Building.Site);
    }

    /// <summary>The worker waits at his post for the next car, and crosses the way of cars only when none comes. A scene that needs him sends him to rest itself.</summary>
    async Task GoToRest(EmployeeInfo worker, WaystallStation station)
    {
        worker.CharacterInfo.Rest();
        var (clock, idle) = (Runtime.Current.Clock, 0f);
        await Wait.Until(() => !worker.IsFree || (idle += clock.Delta * time.TimeScale.CurrentValue) > Patience, level.Token);
        if (worker.IsFree && !IsBroken(station) && CanRest(worker, station.Building))
            await worker.CharacterInfo.GoTo(worker.ChillPoint, station.CarPoint, level.Token);
    }

    /// <summary>Whether the worker can go to his resting place: no colleague stands there, and he needn't walk around all cars.</summary>
    bool CanRest(EmployeeInfo worker, WaystallBuilding business)
    {
        var (from, to) = (worker.Transform.Position, worker.ChillPoint);
        return !business.UniqueEmployees.Exists(other => other != worker && Vector3.Distance(other.Transform.Position, to) < Reach)
            && Runtime.Current.Ground.FindPath(from, to, _way)
            && _way.Zip(_way.Skip(1), Vector3.Distance).Sum() < Detour * Vector3.Distance(from, to) + Reach;
    }

    async Task<EmployeeInfo> SendWorker(WaystallStation station)
    {
        var worker = await FindWorker(station);
        if (lookout.IsCrossing(worker.CharacterInfo))
            await Wait.Until(() => !lookout.IsCrossing(worker.CharacterInfo), level.Token);
        await GoToWork(station, worker);
        return worker;
    }

    async Task<EmployeeInfo> FindWorker(WaystallStation station)
    {
        EmployeeInfo? worker = null;
        await Wait.Until(() => (worker = station.Building.FindFreeWorker(station)) is not null, level.Token);
        worker!.CurrentStation = station;
        return worker;
    }
}
