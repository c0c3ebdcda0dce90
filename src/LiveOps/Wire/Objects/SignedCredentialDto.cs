using MessagePack;

namespace LiveOps;

/// <summary>An identity signed by the sign-in service.</summary>
[MessagePackObject]
public sealed class SignedCredentialDto
{
    [Key(0)] public string PublicKeyUrl { get; init; }
    [Key(1)] public byte[] Signature { get; init; }
    [Key(2)] public byte[] Salt { get; init; }
    [Key(3)] public long Timestamp { get; init; }
}
