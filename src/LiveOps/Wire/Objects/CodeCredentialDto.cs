using MessagePack;

namespace LiveOps;

/// <summary>A code from another machine, which stands for the player who got it there.</summary>
[MessagePackObject]
public sealed class CodeCredentialDto
{
    [Key(0)] public string ServerAuthCode { get; init; }
}
