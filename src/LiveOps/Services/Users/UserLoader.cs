using Engine;

namespace LiveOps;

/// <summary>Opens the game on the backend, whose answer fills every repository.</summary>
public sealed class UserLoader(
    UserApiService api, LiveOpsSettings settings, LocalConfig config, UserSegmentationRepository segmentation,
    DeviceInfo device, AppVersionDetailRepository version, BackendTimeRepository time, TimeProvider clock,
    BackendAddress backend, BackendConnectionSettings connection, IUserLoginHandler loginHandler)
{
    static readonly Logger Log = Logger.For<UserLoader>();

    DateTime? _lastLogin;

    /// <summary>The account doesn't know this machine any more, which it did when the game began.</summary>
    public bool HasLeft { get; private set; }

    /// <summary>The player wanted to leave and has heard no answer. If the account has let this machine go, he plays on here as somebody new.</summary>
    public bool PlaysOn { get; set; }

    /// <summary>The first load of a run goes on until the backend knows the player. False when a later one brought nothing.</summary>
    public async Task<bool> LoadAsync(bool isInitial, CancellationToken cancellation = default)
    {
        var mode = new CallMode(RetriesForever: isInitial, cancellation);
        while ((await OpenAsync(isInitial, mode))?.User is null)
        {
            if (!isInitial)
                return false;
            var delay = connection.InfiniteRetryDelays[^1];
            Log.Error($"Empty user data received: retrying after delay: {delay.TotalSeconds}s");
            await Task.Delay(delay, clock, cancellation);
        }
        if (isInitial)
            config.IsNewUser = false;
        config.LastPaymentCount = segmentation.PaymentCount;
        _lastLogin = time.UtcNow;
        return true;
    }

    public OpenGameDto GetOpenGameData(bool isInitial) => new()
    {
        ExternalUserId = settings.UserId,
        IsNewUser = config.IsNewUser,
        DeviceId = config.DeviceId,
        DeviceSecret = config.GetDeviceSecret(backend.Uri),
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
        Flags = _lastLogin?.Date < time.UtcNow.Date || _lastLogin is null ? OpenGameFlags.UpdateLastLogin : OpenGameFlags.None,
    };

    /// <summary>An id may be another machine's, as that of a copied save is. The game then goes on here under one of its own.</summary>
    async Task<ResponseDto?> OpenAsync(bool isInitial, CallMode mode)
    {
        var response = await api.OpenGameAsync(GetOpenGameData(isInitial), mode);
        var isStranger = response?.HasError(ResponseError.Duplicate) == true;
        HasLeft = isStranger && !isInitial && !PlaysOn;
        if (!isStranger || HasLeft)
            return response;
        mode.Cancellation.ThrowIfCancellationRequested();
        Log.Warning($"The player {settings.UserId} belongs to another machine; this one gets a new id");
        loginHandler.ReplaceUserId(settings.UserId = Guid.NewGuid());
        config.SavedRevision = 0;
        return await api.OpenGameAsync(GetOpenGameData(isInitial), mode);
    }
}
