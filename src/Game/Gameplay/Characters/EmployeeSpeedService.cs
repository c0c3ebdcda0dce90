using R3;

namespace Game;

/// <summary>Gives all workers the speed that upgrades and boosts allow.</summary>
public sealed class EmployeeSpeedService : BaseSystem
{
    readonly MLevelStats _stats;
    readonly IWorkerSpeedFactor[] _factors;

    public EmployeeSpeedService(Infos infos, Linker lifetime, MLevelStats stats, IEnumerable<IWorkerSpeedFactor> factors) : base(infos, lifetime)
    {
        (_stats, _factors) = (stats, [.. factors]);
        Follow<EmployeeInfo>(employee => employee.CharacterInfo.State.Subscribe(_ => Accelerate(employee)).AddTo(employee.LifetimeDisposables));
    }

    protected override void OnSystemEnable() => Lifetime.Own(_stats.Stats.EmployeeSpeedMultiplier.Subscribe(_ =>
    {
        foreach (var employee in Infos.All<EmployeeInfo>())
            Accelerate(employee);
    }));

    void Accelerate(EmployeeInfo employee)
    {
        var multiplier = _stats.Stats.EmployeeSpeedMultiplier.CurrentValue;
        foreach (var factor in _factors)
            multiplier *= factor.Factor;
        employee.CharacterInfo.SpeedMultiplier.Value = multiplier;
    }
}
