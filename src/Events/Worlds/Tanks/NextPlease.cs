namespace Events;

/// <summary>Lets the next tank onto a track while the last one is still on it. Otherwise its business could serve only six a minute.</summary>
sealed class NextPlease : Component
{
    /// <summary>Metres that a tank is ahead: by then it has left its place and everybody's way.</summary>
    const float Ahead = 24;

    Infos _infos;

    public void Construct(Infos infos) => _infos = infos;

    /// <summary>After the traffic, which says that a track is free as soon as anybody has left it.</summary>
    protected override void OnCreate() => Own(Runtime.Current.Loop.On(Phase.Update, Watch, nameof(NextPlease)));

    void Watch()
    {
        var businesses = _infos.All<WaystallBuilding>();
        for (var i = 0; i < businesses.Count; i++)
            businesses[i].Activity?.Busy = IsSettingOff(businesses[i].CarsMovingOut);
    }

    static bool IsSettingOff(HashSet<TrafficCar> served)
    {
        foreach (var car in served)
            if (car.CurrentRoadType != TrafficRoadType.FromStation
                && (car.CurrentRoadType != TrafficRoadType.ToActivity || car.CurrentTravelledRoadDistance < Ahead))
                return true;
        return false;
    }
}
