namespace Features;

static class LetterDate
{
    /// <summary>"today", "yesterday" or the date.</summary>
    public static string DateText(this MailBoxLetter letter, FairClock clock)
    {
        var (now, received) = (clock.LocalNow, clock.LocalNow - letter.TimeSinceReceived);
        return (now.Date - received.Date).Days switch
        {
            <= 0 => "today".Localized(),
            1 => "yesterday".Localized(),
            _ => received.DayText(),
        };
    }
}
