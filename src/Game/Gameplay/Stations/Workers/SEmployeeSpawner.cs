using R3;

namespace Game;

/// <summary>Brings to each business the workers that the player has hired for it. New ones come in a box.</summary>
public sealed class SEmployeeSpawner : BaseSystem
{
    readonly ICurrentLevel _current;

    public SEmployeeSpawner(Infos infos, Linker lifetime, ICurrentLevel current) : base(infos, lifetime)
    {
        _current = current;
        Follow<WaystallBuilding>(OnInfoRegistered);
    }

    void OnInfoRegistered(WaystallBuilding building)
    {
        foreach (var _ in building.Building.Stat.EmployeeIndices)
            Spawn(building, isUnpacked: true);
        building.Building.Stat.EmployeeIndices.Changes.Added.Subscribe(_ => Spawn(building, isUnpacked: false)).AddTo(building.LifetimeDisposables);
    }

    void Spawn(WaystallBuilding building, bool isUnpacked)
    {
        var number = building.UniqueEmployees.Count;
        var looks = _current.Level.Plan.Workers(building.Site.Model.Accent);
        var chill = building.Site.Spots[number % building.Site.Spots.Count].ChillPoint;
        var employee = EmployeeInfo.Make(looks[number % looks.Count], building.Station, chill);
        employee.IsUnpacked.Value = isUnpacked;
        building.UniqueEmployees.Add(employee);
        building.Node.Add(employee.Node);
        employee.Transform.SetPose(chill, Rotations.Yaw(180));
    }
}
