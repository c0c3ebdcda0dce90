using MessagePack;

namespace LiveOps;

/// <summary>An identity token of the sign-in service.</summary>
[MessagePackObject]
public sealed class TokenCredentialDto
{
    [Key(0)] public string IdentityToken { get; init; }
}
