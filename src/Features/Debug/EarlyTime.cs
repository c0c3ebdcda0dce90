using System.Globalization;

namespace Features;

/// <summary>The machine's time, from which a developer can skip ahead. It stays as far ahead at the next start.</summary>
public sealed class EarlyTime(DataFolder data) : TimeProvider
{
    const string File = "debug/ahead";

    TimeSpan _ahead = TimeSpan.TryParse(data.ReadText(File), CultureInfo.InvariantCulture, out var saved) ? saved : TimeSpan.Zero;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + _ahead;

    public void Pass(TimeSpan time)
    {
        _ahead += time;
        data.WriteText(File, _ahead.ToString("c", CultureInfo.InvariantCulture));
    }
}
