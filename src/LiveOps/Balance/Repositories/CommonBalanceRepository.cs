namespace LiveOps;

/// <summary>The limits and waits now in force.</summary>
public sealed class CommonBalanceRepository
{
    public CommonBalance? Data { get; internal set; }
}
