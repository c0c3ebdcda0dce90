namespace Features;

/// <summary>The days that are shown together, counted from 1: first a week, then the rest of the month, then month after month without end.</summary>
readonly record struct DailyPage(int FirstDay, int LastDay)
{
    public const int Week = 7, Month = 30;

    /// <summary>Every so many days there are gems on top.</summary>
    const int GiftDelta = 6;

    /// <summary>A page is turned when its last day is claimed.</summary>
    public static DailyPage Of(int day, bool isClaimed)
    {
        if (isClaimed)
            day++;
        var months = (day - 1) / Month;
        return day <= Week ? new(1, Week) : months == 0 ? new(Week + 1, Month) : new(months * Month + 1, (months + 1) * Month);
    }

    public bool IsFirstWeek => LastDay == Week;

    /// <summary>The table's entry that pays for a day: the first month comes once, the second again and again.</summary>
    public static int EntryOf(int day) => day <= Month ? day - 1 : Month + (day - 1) % Month;

    public static bool HasGift(int day) => day % GiftDelta == 0;

    /// <summary>The first week shows no gift. It comes with the next start.</summary>
    public static bool ShowsGift(int day) => day > Week && HasGift(day);
}
