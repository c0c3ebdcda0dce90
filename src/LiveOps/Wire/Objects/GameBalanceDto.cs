using MessagePack;

namespace LiveOps;

/// <summary>A downloaded balance; no data means that the backend has none to give.</summary>
[MessagePackObject]
public sealed class GameBalanceDto
{
    [Key(0)] public Version? NetworkVersion { get; init; }
    [Key(1)] public int BalanceVersion { get; init; }
    [Key(2)] public byte[]? Data { get; init; }
}
