using Engine;
using R3;

namespace Game;

/// <summary>Brings to each business the workers that the player has hired for it.</summary>
public sealed class SEmployeeSpawner : BaseSystem
{
    public SEmployeeSpawner(Infos infos, Linker lifetime) : base(infos, lifetime) => Follow<WaystallBuilding>(OnInfoRegistered);

    void OnInfoRegistered(WaystallBuilding building)
    {
        foreach (var _ in building.Building.Stat.EmployeeIndices)
            Spawn(building);
        building.Building.Stat.EmployeeIndices.Changes.Added.Subscribe(_ => Spawn(building)).AddTo(building.LifetimeDisposables);
    }

    static void Spawn(WaystallBuilding building)
    {
        var number = building.UniqueEmployees.Count;
        var looks = Crowd.Workers(building.Site.Model.Accent);
        var chill = building.Site.Spots[number % building.Site.Spots.Count].ChillPoint;
        var employee = EmployeeInfo.Make(looks[number % looks.Count], building.Station, chill);
        building.Node.Add(employee.Node);
        employee.Transform.SetPose(chill, Rotations.Yaw(180));
        building.UniqueEmployees.Add(employee);
    }
}
