namespace Game;

/// <summary>How long something takes, in the player's language, from seconds.</summary>
public static class Durations
{
    static readonly (int Seconds, int Cycle, string Text)[] Units =
        [(86_400, int.MaxValue, "time_days"), (3600, 24, "time_hours"), (60, 60, "time_minutes"), (1, 60, "time_seconds")];

    /// <summary>The two largest units that count: "1d 1h", "45s". The form of nearly every countdown.</summary>
    public static string FormatTimeEV4Max2(this double seconds) => Format(seconds, Units, 2);

    /// <inheritdoc cref="FormatTimeEV4Max2(double)"/>
    public static string FormatTimeEV4Max2(this TimeSpan time) => time.TotalSeconds.FormatTimeEV4Max2();

    /// <summary>The three largest units that count.</summary>
    public static string FormatTimeEV4Max3(this double seconds) => Format(seconds, Units, 3);

    /// <summary>All units that count.</summary>
    public static string FormatTimeEV4(this double seconds) => Format(seconds, Units, 4);

    /// <summary>Without days, for what is over within one.</summary>
    public static string FormatTimeEV3(this double seconds) => Format(seconds, Units.AsSpan(1), 3);

    /// <summary>One rough unit, cut off: "59s", "12m", "1.5h".</summary>
    public static string FormatTimeBig(this double seconds) =>
        seconds < 3600 ? Format(seconds, Units, 1) : "time_hours".Localized((double)((long)seconds / 360 / 10m));

    /// <summary>Only minutes and seconds, for what is over within an hour.</summary>
    public static string FormatTimeEV2(this double seconds) => Format(seconds, Units.AsSpan(2), 2);

    /// <summary>"61:40". Empty below 0.</summary>
    public static string FormatTimeMMSS(this double seconds) => seconds < 0 ? "" : $"{(long)seconds / 60:00}:{(long)seconds % 60:00}";

    /// <summary>"01:02:05". Empty below 0.</summary>
    public static string FormatTimeHHMMSS(this double seconds) =>
        seconds < 0 ? "" : $"{(long)seconds / 3600:00}:{(long)seconds / 60 % 60:00}:{(long)seconds % 60:00}";

    static string Format(double time, ReadOnlySpan<(int Seconds, int Cycle, string Text)> units, int most)
    {
        if (time < 1)
            return "time_seconds".Localized(0);
        var all = "";
        foreach (var (seconds, cycle, text) in units)
        {
            var count = (long)time / seconds % cycle;
            if (count == 0 || most == 0)
                continue;
            var unit = text.Localized(count);
            all = all == "" ? unit : "time_two_units".Localized(all, unit);
            most--;
        }
        return all;
    }
}
