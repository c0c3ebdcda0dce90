namespace LiveOps;

/// <summary>Passes on what the backend asks of the whole game.</summary>
public sealed class ApplicationUpdateEventHub
{
    public event Action<ApplicationUpdateType>? UpdateReceived;
    public event Action<int, bool>? BalanceUpdateReceived;

    public void OnUpdateReceived(ApplicationUpdateType type) => UpdateReceived?.Invoke(type);

    public void OnBalanceUpdateReceived(int version, bool isForced) => BalanceUpdateReceived?.Invoke(version, isForced);
}

/// <summary>What the backend can ask of the whole game.</summary>
public enum ApplicationUpdateType { None, TechWorks, ForceUpdate, GameLock, AppDowngrade, ForceProfile }
