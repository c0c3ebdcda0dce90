namespace Backend;

/// <summary>A clock for rehearsing the calendar: it shows when a file was last written, which "touch -d" can set.</summary>
sealed class FileClock(string path) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => File.GetLastWriteTimeUtc(path);
}
