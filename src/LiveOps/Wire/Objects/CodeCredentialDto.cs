using MessagePack;

namespace LiveOps;

/// <summary>A code that the sign-in server changes into an identity.</summary>
[MessagePackObject]
public sealed class CodeCredentialDto
{
    [Key(0)] public string ServerAuthCode { get; init; }
}
