using Engine;

namespace LiveOps;

/// <summary>Opens the game on the backend, whose answer fills every repository.</summary>
public sealed class UserLoader(
    UserApiService api, LiveOpsSettings settings, LocalConfig config, UserSegmentationRepository segmentation,
    DeviceInfo device, AppVersionDetailRepository version, BackendTimeRepository time, TimeProvider clock,
    BackendConnectionSettings connection)
{
    static readonly Logger Log = Logger.For<UserLoader>();

    DateTime? _lastLogin;

    /// <summary>The first load of a run goes on until the backend knows the player. False when a later one brought nothing.</summary>
    public async Task<bool> LoadAsync(bool isInitial, CancellationToken cancellation = default)
    {
        var request = GetOpenGameData(isInitial);
        var mode = new CallMode(RetriesForever: isInitial, cancellation);
        while ((await api.OpenGameAsync(request, mode))?.User == null)
        {
            if (!isInitial) return false;
            var delay = connection.InfiniteRetryDelays[^1];
            Log.Error($"Empty user data received: retrying after delay: {delay.TotalSeconds}s");
            await Task.Delay(delay, clock, cancellation);
        }
        if (isInitial) config.IsNewUser = false;
        config.LastPaymentCount = segmentation.PaymentCount;
        _lastLogin = time.UtcNow;
        return true;
    }

    public OpenGameDto GetOpenGameData(bool isInitial) => new()
    {
        ExternalUserId = settings.UserId,
        IsNewUser = config.IsNewUser,
        DeviceId = config.DeviceId,
        Platform = device.Platform,
        BuildVersion = device.BuildVersion,
        NetworkVersion = ClientBalanceRaw.NetworkVersion,
        BalanceVersion = version.Data?.BalanceVersion ?? 0,
        BalanceHash = version.Data?.BalanceHash,
        Model = device.Model,
        OperatingSystem = device.OperatingSystem,
        LocalTime = DateTime.SpecifyKind(clock.GetLocalNow().DateTime, DateTimeKind.Utc),
        IsInitial = isInitial,
        Localization = settings.Localization,
        Flags = _lastLogin?.Date < time.UtcNow.Date || _lastLogin == null ? OpenGameFlags.UpdateLastLogin : OpenGameFlags.None,
    };
}
