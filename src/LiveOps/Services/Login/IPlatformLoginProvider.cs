namespace LiveOps;

/// <summary>A way to tell the same person on another machine.</summary>
public interface IPlatformLoginProvider
{
    LoginType LoginType { get; }
    bool IsAvailable { get; }

    /// <summary>Null when the player didn't sign in.</summary>
    Task<LoginDataDto?> LoginAsync(CancellationToken cancellation);

    Task LogoutAsync();
}
