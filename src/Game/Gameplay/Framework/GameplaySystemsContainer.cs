namespace Game;

/// <summary>Wakes the systems of a level, in the order in which their modules name them.</summary>
public sealed class GameplaySystemsContainer(IEnumerable<BaseSystem> systems)
{
    public void OnAwake()
    {
        foreach (var system in systems)
            system.OnAwake();
    }
}
