namespace Offers;

/// <summary>
/// Which offer there is on which day: the same for all players, again and again. Days begin at the player's midnight. Nothing of it is
/// saved, so nothing can be missed: whoever asks hears of the run that is on now.
/// </summary>
public sealed class OfferCalendar(FairClock clock, FeatureGates gates, MRemoteConfig remote)
{
    /// <summary>After so many days it begins anew.</summary>
    public const int Length = 28;

    static readonly DateTime Beginning = new(2024, 4, 1);

    /// <summary>For each offer its days.</summary>
    readonly Dictionary<string, int[]> _days = remote.GetRecord<Dictionary<string, int[]>>("offer_calendar");

    /// <summary>The run of an offer that is on today, or null.</summary>
    public CalendarRun? Find(string offer)
    {
        var (now, days) = (clock.LocalNow, _days.GetValueOrDefault(offer, []));
        var today = (now.Date - Beginning).Days;
        if (!gates.Of("offer-calendar").IsOpen || !IsOn(today))
            return null;
        // An offer that is there every day has a new run with each round.
        var (first, last) = (today, today);
        while (IsOn(first - 1) && last - first < Length - 1)
            first--;
        while (IsOn(last + 1) && last - first < Length - 1)
            last++;
        return new(first, Beginning.AddDays(last + 1) - now);

        bool IsOn(int day) => days.Contains((day % Length + Length) % Length);
    }
}

/// <param name="FirstDay">Tells it from all others.</param>
/// <param name="Left">Until the midnight with which it ends.</param>
public readonly record struct CalendarRun(int FirstDay, TimeSpan Left);
