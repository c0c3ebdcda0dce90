namespace Shared;

sealed class OperationsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<OperationDesk>()
        .Single<OperationsButton>(typeof(ISideButton))
        .Wake(GameplayStep.LevelIsThere, (Scope level) =>
        {
            foreach (var operation in level.All<TimedOperation>())
                operation.OnAwake();
        });
}
