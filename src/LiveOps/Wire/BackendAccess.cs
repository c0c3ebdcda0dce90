namespace LiveOps;

/// <summary>A backend and the keys to it.</summary>
/// <param name="SecretKey">The key by which both sides prove their messages.</param>
public sealed record BackendAccess(BackendAddress Address, string ApiKey, string SecretKey)
{
    public override string ToString() => $"{Address.Uri}";
}
