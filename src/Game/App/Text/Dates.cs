namespace Game;

/// <summary>Dates in the player's language.</summary>
public static class Dates
{
    /// <summary>"24 Dec".</summary>
    public static string DayText(this DateTime date) => "date_day".Localized($"{date.Day}", date.MonthName());

    /// <summary>"Dec 2026".</summary>
    public static string MonthText(this DateTime date) => "date_month".Localized(date.MonthName(), $"{date.Year}");

    static string MonthName(this DateTime date) => $"month_{date.Month}".Localized();
}
