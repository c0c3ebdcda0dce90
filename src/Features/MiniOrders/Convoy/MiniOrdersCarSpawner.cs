using R3;

namespace Features;

/// <summary>Sends the cars of a convoy, one behind the other, until all that were ordered are served. Others keep away from the business meanwhile.</summary>
public sealed class MiniOrdersCarSpawner(MiniOrdersService orders, SCarsSpawner cars, SWaystallBuilding businesses, Linker level)
{
    /// <summary>Metres between two cars of a convoy as they come.</summary>
    const float SpawnGap = 2;

    /// <summary>Loads are smaller on the road than at the gates, to keep clear of what is built above the lots.</summary>
    const float LoadScale = .5f;

    readonly HashSet<TrafficCar> _underway = [];
    TrafficCar? _last;
    StationType? _lockedStation;

    public void OnAwake()
    {
        level.Own(Runtime.Current.Loop.On(Phase.Update, Update, nameof(MiniOrdersCarSpawner)));
        level.Own(Disposable.Create(Release));
    }

    void Update()
    {
        if (orders.ActiveOrder is not { } order)
        {
            Release();
            return;
        }
        // A car that has left without being served is missing, too, and another one comes for it.
        var isMissing = _underway.Count + orders.ServedCars.CurrentValue < order.CarCount;
        if (isMissing || _last is { Station: null })
            Lock(order.TargetStation);
        else
            Release();
        if (isMissing && (_last is null || _last.AllRoadsTravelledDistance >= _last.BackOffset + SpawnGap))
            Send(order);
    }

    void Send(MiniOrder order)
    {
        var company = order.GetCompany();
        if (cars.SpawnOrderCar(company.GetCar(order.TargetStation), order.TargetStation, company.Driver) is not { } car)
            return;
        car.Recolorer.SetColor(company.Paint);
        var load = company.Load.Moving();
        load.Transform.LocalScale = new(LoadScale);
        car.Cargo.AttachItem(load);
        // A load that is too tall for the business shrinks while its car is in there.
        if (!company.FitsInto(order.TargetStation))
            car.MovedToStation.Take(1).Subscribe(_ => Resize(0, Ease.InBack)).AddTo(car.LifetimeDisposables);
        _underway.Add(car);
        _last = car;
        car.CanSpawnNewCar.Take(1).Subscribe(_ =>
        {
            Forget(car);
            Resize(LoadScale, Ease.OutBack);
            orders.ReportCarServed();
        }).AddTo(car.LifetimeDisposables);
        Disposable.Create(() => Forget(car)).AddTo(car.LifetimeDisposables);

        void Resize(float size, Ease ease) => load.ScaleTo(size, .5f).Ease(ease).Link(load);
    }

    void Forget(TrafficCar car)
    {
        _underway.Remove(car);
        if (_last == car)
            _last = null;
    }

    /// <summary>Keeps other cars away from the business, unless it is the only one open to them.</summary>
    void Lock(StationType business)
    {
        if (_lockedStation is not null || !businesses.HasOtherAvailableStation(business))
            return;
        _lockedStation = business;
        businesses.StopSpawnToStation(business);
    }

    void Release()
    {
        if (_lockedStation is { } business)
            businesses.ResumeSpawnToStation(business);
        _lockedStation = null;
    }
}
