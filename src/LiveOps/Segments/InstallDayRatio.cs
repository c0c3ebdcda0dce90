namespace LiveOps;

/// <summary>"Every second day", "every third day" and so on since the game was installed.</summary>
public static class InstallDayRatio
{
    public static readonly IReadOnlyList<int> SupportedValues = [2, 3, 4, 5, 6, 7, 8, 9, 10];
}
