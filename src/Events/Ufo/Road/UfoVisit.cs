using System.Numerics;

namespace Events;

/// <summary>The visitors over the campaign's road. They take customers' cars on their way out, and cars that only drive by, and pay the player for each.</summary>
sealed class UfoVisit(OperationDesk desk, Infos infos) : TimedOperation(Trip, desk)
{
    /// <summary>How near to a place a car has to be to be taken, in metres.</summary>
    const float Reach = 2.5f;

    static readonly OperationPlan Trip = new("ufo_road", PrefKeys.SpaceInvadersVaultCard, UfoKeys.OnTheRoad, PrefKeys.SpaceInvadersZoomedOnLevel, InvestorsACar: .015)
    {
        Report = "ufo_card_activation",
    };

    /// <summary>Only made for players whom the visitors can visit.</summary>
    RoadSaucer? _saucer;

    /// <summary>The lanes of cars that only drive by, and the places on both sides where they are taken.</summary>
    (SideLaneTraffic Passing, Vector3[] Places)[] _lanes = [];

    protected override Vector3 Place => Level.Map.Anchors.UfoZoomPoint;

    public override void OnAwake()
    {
        if (IsThere)
            _saucer = RoadSaucer.Create(Level);
        base.OnAwake();
    }

    public override Node Guest(Kit kit, OperationState state) => state == OperationState.Running
        ? Node.Ui("saucer").With(kit.Icon(UfoIcons.Saucer, 360).At(Corner.Center))
        : Make("guests", new CloseCompany(Visitors.AtHome(kit, isAsleep: state == OperationState.Resting), 270, .62f, LightOf(state))).Node;

    public override Node Vehicle() => Make("saucer", new ModelView(Stages.Model("tour bus", TourBus.Build).Placed(roll: -3))
    {
        Lighting = LightOf(OperationState.Resting), Pitch = 7, Width = 7.6f, Middle = new(0, .4f, 0), Detail = 1.5f,
    }).Node;

    protected override void Show(bool isAtWork)
    {
        if (isAtWork)
        {
            _saucer ??= RoadSaucer.Create(Level);
            _lanes = [.. Level.Node.All<SideLaneTraffic>().Select(passing => (passing, Enum.GetValues<RoadSide>().Select(Level.Map.Anchors.UfoStealPoint).ToArray()))];
        }
        // Behind a scene, their time runs on. Then nobody should see them leave.
        _saucer?.Show(isAtWork, atOnce: !isAtWork && State.CurrentValue == OperationState.Running);
    }

    protected override void Watch()
    {
        if (_saucer is not { IsThere: true } saucer)
            return;
        var anchors = Level.Map.Anchors;
        foreach (var business in infos.All<WaystallBuilding>())
            Take(saucer, business.CarsMovingOut, anchors.UfoStealPoint(business.Site));
        foreach (var (passing, places) in _lanes)
            foreach (var place in places)
                Take(saucer, passing.Cars, place);
    }

    /// <summary>Takes the cars near a place. They are seen again with their next customers.</summary>
    void Take(RoadSaucer saucer, IEnumerable<TrafficCar> cars, Vector3 from)
    {
        foreach (var car in cars)
        {
            var place = car.MovableTransform.Position;
            if (!car.MovableTransform.Node.ActiveSelf || Vector3.DistanceSquared(place, from) > Reach * Reach)
                continue;
            saucer.Lift(car);
            car.Vanish();
            Pay(place, place);
        }
    }
}
