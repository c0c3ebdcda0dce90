namespace Features;

static class LetterDate
{
    /// <summary>"today", "yesterday" or the date.</summary>
    public static string DateText(this MailBoxLetter letter, FairClock clock) => (clock.LocalNow - (clock.Now - letter.Received)).DateText(clock.LocalNow);

    /// <summary>The same with the time of day.</summary>
    public static string MomentText(this DateTime time, DateTime now) => $"{time.DateText(now)}, {time:HH:mm}";

    public static string DateText(this DateTime day, DateTime now) => (now.Date - day.Date).Days switch
    {
        <= 0 => "today".Localized(),
        1 => "yesterday".Localized(),
        _ => day.DayText(),
    };
}
