namespace LiveOps;

/// <summary>Knows the player by the name of his machine; no other service is asked.</summary>
public sealed class DeviceLoginProvider(DeviceInfo device) : IPlatformLoginProvider
{
    const int MaxIdLength = 50;

    public LoginType LoginType => LoginType.Device;
    public bool IsAvailable => device.MachineName.Length > 0;

    public Task<LoginDataDto?> LoginAsync(CancellationToken cancellation)
    {
        var id = device.MachineName[..Math.Min(device.MachineName.Length, MaxIdLength)];
        return Task.FromResult<LoginDataDto?>(new() { Type = LoginType, SocialId = id });
    }

    public Task LogoutAsync() => Task.CompletedTask;
}
