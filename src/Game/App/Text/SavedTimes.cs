using System.Globalization;

namespace Game;

/// <summary>Moments inside saved records, as text. They are universal times: the form has whole hours only, and there are zones with halves.</summary>
public static class SavedTimes
{
    const string Form = "MM/dd/yyyy HH:mm:ss tt zz", DateForm = "MM/dd/yyyy";

    /// <summary>In seconds.</summary>
    const double Century = 100 * 365.25 * 24 * 3600;

    static Clock Clock => Runtime.Current.Clock;
    static TimeZoneInfo Zone => Clock.Provider.LocalTimeZone;

    /// <param name="time">Counts as the machine's time unless it says that it is universal.</param>
    public static string ParseForSaves(this DateTime time)
    {
        var utc = time.Kind == DateTimeKind.Utc ? time : time - Zone.GetUtcOffset(DateTime.SpecifyKind(time, DateTimeKind.Unspecified));
        return new DateTimeOffset(utc.Ticks, TimeSpan.Zero).ToString(Form, CultureInfo.InvariantCulture);
    }

    /// <summary>As the player's clock shows it, with his zone: for what comes at its hour wherever he is by then.</summary>
    public static string ParseForSavesWithZone(this DateTime time) =>
        new DateTimeOffset(time.Ticks, Zone.GetUtcOffset(DateTime.SpecifyKind(time, DateTimeKind.Unspecified))).ToString(Form, CultureInfo.InvariantCulture);

    /// <summary>What a clock showed when the text was written. Null when it can't be read.</summary>
    public static DateTime? ParseToShownTime(this string text) =>
        DateTimeOffset.TryParseExact(text, Form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time.DateTime : null;

    /// <summary>In the machine's time. What can't be read is taken for the present moment.</summary>
    public static DateTime ParseToTime(this string text) => TimeZoneInfo.ConvertTimeFromUtc(text.ParseToTimeUtc(), Zone);

    /// <inheritdoc cref="ParseToTime"/>
    public static DateTime ParseToTimeUtc(this string text) =>
        DateTimeOffset.TryParseExact(text, Form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time.UtcDateTime : Clock.UtcNow;

    public static string ParseForSavesOnlyDate(this DateTime day) => day.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>The midnight with which the day began. What can't be read is taken for the present moment.</summary>
    public static DateTime ParseToTimeOnlyDate(this string text) =>
        DateTime.TryParseExact(text, DateForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : Clock.Now;

    /// <summary>A moment that was saved in ticks. What lies outside of the calendar, as only a save that was tampered with has it, becomes its first or last moment.</summary>
    public static DateTime ToMoment(this long ticks, DateTimeKind kind = DateTimeKind.Utc) => new(Math.Clamp(ticks, 0, DateTime.MaxValue.Ticks), kind);

    /// <summary>A length that was saved in seconds. Nothing in the game lasts for more than a century.</summary>
    public static TimeSpan ToLength(this double seconds) => TimeSpan.FromSeconds(Math.Clamp(seconds, -Century, Century));

    /// <summary>The nearest midnight; from noon on, the next.</summary>
    public static DateTime GetDateSnappedToDay(this DateTime time) => time.AddHours(12).Date;
}
