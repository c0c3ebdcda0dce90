using MessagePack;

namespace LiveOps;

/// <summary>An identity of the player outside the game, with at most one proof.</summary>
[MessagePackObject]
public sealed class LoginDataDto
{
    [Key(0)] public LoginType Type { get; init; }
    [Key(1)] public string SocialId { get; init; }
    [Key(2)] public CodeCredentialDto? CodeCredential { get; init; }
    [Key(3)] public SignedCredentialDto? SignedCredential { get; init; }
    [Key(4)] public TokenCredentialDto? TokenCredential { get; init; }
}
