using Engine;
using Game;
using R3;

namespace Robot;

/// <summary>Sends every car to a business, serves it for some seconds and lets it go: all that the traffic needs of the other side.</summary>
public sealed class SimpleBusinesses : BaseSystem, ICarRouter
{
    readonly ICurrentLevel _level;
    readonly List<TrafficCar> _unassigned = [];
    Business[] _businesses = [];

    public SimpleBusinesses(Infos infos, Linker lifetime, ICurrentLevel level) : base(infos, lifetime)
    {
        _level = level;
        Follow<TrafficCar>(_unassigned.Add);
        lifetime.Own(Runtime.Current.Loop.On(Phase.Update, Update, nameof(SimpleBusinesses)));
    }

    public float ServiceTime { get; set; } = 5;
    public int Served { get; private set; }

    /// <summary>Visitors who are on the level and don't leave yet.</summary>
    public int Present => _unassigned.Count + _businesses.Sum(business => business.Cars);
    public IReadOnlyList<Business> All => _businesses;

    public StationType GetPredefinedStationType() => Choose()?.Site.Plot.Business.Type ?? _businesses[0].Site.Plot.Business.Type;

    protected override void OnSystemEnable() => _businesses = [.. _level.Level.Sites.Select(site => new Business(site))];

    void Update()
    {
        for (var i = 0; i < _unassigned.Count; i++)
        {
            if (Choose(_unassigned[i]) is not { } business)
                continue;
            var car = _unassigned[i];
            _unassigned.RemoveAt(i--);
            business.Cars++;
            car.SetStation(business);
            car.AddTravelPath(business.Site.Queue, TrafficRoadType.Queue);
            car.RoadEnded.Take(1).Subscribe(_ => business.Waiting.Enqueue(car));
        }
        foreach (var business in _businesses)
            if (business.Waiting.Count > 0 && Array.IndexOf(business.Taken, false) is >= 0 and var spot)
                Serve(business, business.Waiting.Dequeue(), spot).Detach();
    }

    Business? Choose(TrafficCar? car = null) => _businesses
        .Where(business => business.IsOpen && business.Cars < business.Taken.Length + 1 && car?.Kind.CanMoveTo(business.Site.Plot.Business.Type) != false)
        .MinBy(business => business.Cars / (float)business.Taken.Length);

    async Task Serve(Business business, TrafficCar car, int spot)
    {
        business.Taken[spot] = true;
        car.SetStationIndex(spot);
        car.OnMovedToStation(business);
        await Drive(car, business.Site.Spots[spot].ToStation, TrafficRoadType.ToStation);
        car.OnServingStarted();
        await Wait.Seconds(ServiceTime, Lifetime.Token);
        await Wait.Until(() => business.IsOpen, Lifetime.Token);
        car.OnServed();
        Served++;
        business.Taken[spot] = false;
        await Wait.Seconds(car.Kind.AfterServingDelay, Lifetime.Token);
        business.Cars--;
        car.OnLeaving();
        await Drive(car, business.Site.Spots[spot].FromStation, TrafficRoadType.FromStation);
        car.OnDone();
    }

    async Task Drive(TrafficCar car, IReadOnlyList<TravelPathParameter> road, TrafficRoadType type)
    {
        var ended = car.RoadEnded.FirstAsync(Lifetime.Token);
        car.AddTravelPath(road, type);
        await ended;
    }

    public sealed class Business(Site site) : ICarDestination
    {
        public Site Site => site;
        public StationId Station => site.Plot.Business;
        public bool RepairedOnStart => false;
        public bool LeftBubble => false;

        /// <summary>While it is closed nobody is sent here, and those who are here aren't served.</summary>
        public bool IsOpen { get; set; } = true;
        public bool[] Taken { get; } = new bool[site.Spots.Count];
        public Queue<TrafficCar> Waiting { get; } = [];

        /// <summary>On their way, waiting or being served.</summary>
        public int Cars { get; set; }
    }
}
