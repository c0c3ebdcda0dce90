namespace Events;

/// <summary>The machines in the levels of events.</summary>
sealed class MachinesModule : IGameModule
{
    public void EventLevel(ScopeBuilder services) => services
        .Single<MachineDoor>()
        .Single<MachineButton>(typeof(IMainButton))
        .Single<MachineDebugPage>(typeof(IDebugPage))
        .Single<GlobalUpgradeScreens>(typeof(IGlobalUpgradeScreen))
        .Wake(GameplayStep.LevelIsThere, (MachineDoor door) => door.OnAwake());
}
