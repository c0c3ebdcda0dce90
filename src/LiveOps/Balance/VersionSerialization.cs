namespace LiveOps;

/// <summary>Packs a version into one number, so that rules can compare it.</summary>
public static class VersionSerialization
{
    const int Limit = 10000;

    /// <summary>For a version of four numbers.</summary>
    public static ulong ToLongNetwork(Version version) => ToLong(version, 4);

    /// <summary>For a version of three numbers.</summary>
    public static ulong ToLongBuild(Version version) => ToLong(version, 3);

    static ulong ToLong(Version version, int numberCount)
    {
        int[] numbers = [version.Major, version.Minor, version.Build, version.Revision];
        if (numbers.Count(number => number >= 0) != numberCount)
            throw new ArgumentException($"Missing OR redundant version numbers '{version}' for numberCount = {numberCount}");
        if (numbers.Any(number => number >= Limit))
            throw new ArgumentException($"Unsupported version value: '{version}'. Every subversion must be less than {Limit}");
        return numbers.Aggregate(0UL, (packed, number) => packed * Limit + (ulong)Math.Max(number, 0));
    }
}
