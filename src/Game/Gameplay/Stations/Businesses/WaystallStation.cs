using System.Numerics;
using R3;

namespace Game;

/// <summary>A place at a business where one car at a time is served.</summary>
public sealed class WaystallStation(WaystallBuilding building, int index, Spot spot)
{
    readonly ReactiveProperty<bool> _isUnlocked = new();

    public WaystallBuilding Building => building;
    public int Index => index;

    /// <summary>Open at the present level of the business.</summary>
    public ReadOnlyReactiveProperty<bool> IsUnlocked => _isUnlocked;

    public IReadOnlyList<TravelPathParameter> ToStationPath => spot.ToStation;
    public IReadOnlyList<TravelPathParameter> ToActivityPath => spot.ToActivity;
    public IReadOnlyList<TravelPathParameter> FromStationPath => spot.FromStation;

    /// <summary>Where the middle of the car stands.</summary>
    public Vector3 CarPoint => spot.Car;

    /// <summary>Where the worker stands, looking at the car.</summary>
    public Vector3 WorkerPoint => building.Service.WorkerPoint(this);

    /// <summary>The car that is here or on its way here from the queue.</summary>
    public TrafficCar? CurrentCar { get; internal set; }
    public bool IsServing { get; internal set; }

    public bool Free => _isUnlocked.Value && CurrentCar is null;

    /// <summary>What one sees of the service, on levels that are seen at all.</summary>
    public ServiceShow? Show { get; internal set; }
    public CharacterProgressBar? Bar { get; internal set; }

    /// <summary>What one service brings now.</summary>
    public SafeDouble Income => building.Income;

    internal void Unlock(bool isUnlocked) => _isUnlocked.Value = isUnlocked;
}
