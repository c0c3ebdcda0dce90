using System.Globalization;

namespace Game;

/// <summary>The backend's time. Without a connection it is the machine's time, corrected by the last known difference.</summary>
sealed class ServerUtcClock(Clock clock, IEnumerable<IServerTime> servers) : GameClock
{
    static readonly TimeSpan TrustedStampLag = TimeSpan.FromMinutes(5);

    /// <summary>A smaller change comes from a slow reply, and isn't saved.</summary>
    static readonly TimeSpan OffsetSaveThreshold = TimeSpan.FromSeconds(1);

    readonly IServerTime? _server = servers.Only();
    TimeSpan _offset = ReadOffset();
    TimeSpan _savedOffset = ReadOffset();

    public override DateTime Now
    {
        get
        {
            if (_server?.UtcNow is { } now)
                Learn(now - clock.UtcNow);
            return clock.UtcNow + _offset;
        }
    }

    /// <summary>The last reply is fresh, and the machine's clock wasn't set back since.</summary>
    public override bool IsTrusted =>
        _server is { UtcNow: { } now } server
        && now >= server.LastServerUtcStamp && now - server.LastServerUtcStamp < TrustedStampLag;

    void Learn(TimeSpan offset)
    {
        _offset = offset;
        if ((offset - _savedOffset).Duration() <= OffsetSaveThreshold)
            return;
        _savedOffset = offset;
        PrefsManager.Device.SetString(PrefKeys.ServerUtcClockTimeOffsetTicks, offset.Ticks.ToString(CultureInfo.InvariantCulture));
    }

    static TimeSpan ReadOffset() =>
        long.TryParse(PrefsManager.Device.GetString(PrefKeys.ServerUtcClockTimeOffsetTicks), CultureInfo.InvariantCulture, out var ticks)
            ? new(ticks)
            : TimeSpan.Zero;
}
