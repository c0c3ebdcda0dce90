namespace Offers;

/// <summary>
/// Says which offer is there on which day: the same for all players, and the same again after four weeks. Days begin at the player's midnight.
/// Nothing of it is saved.
/// </summary>
public sealed class OfferCalendar(FairClock clock, FeatureGates gates, MRemoteConfig remote)
{
    /// <summary>Days after which the calendar begins anew.</summary>
    public const int Length = 28;

    static readonly DateTime Beginning = new(2024, 4, 1);

    /// <summary>The days on which each offer is there.</summary>
    readonly Dictionary<string, int[]> _days = remote.GetRecord<Dictionary<string, int[]>>("offer_calendar");

    /// <summary>The run of an offer that is on today, or null.</summary>
    public CalendarRun? Find(string offer)
    {
        var (now, days) = (clock.LocalNow, _days.GetValueOrDefault(offer, []));
        var today = (now.Date - Beginning).Days;
        if (!gates.Of("offer-calendar").IsOpen || !IsOn(today))
            return null;
        // An offer that is there every day would have a run without end, so a new one begins each day.
        var (first, last) = (today, today);
        while (IsOn(first - 1) && last - first < Length - 1)
            first--;
        while (IsOn(last + 1) && last - first < Length - 1)
            last++;
        return new(first, Beginning.AddDays(last + 1) - now);

        bool IsOn(int day) => days.Contains((day % Length + Length) % Length);
    }
}

/// <param name="FirstDay">Tells this run from all others.</param>
/// <param name="Left">Until the midnight at which it ends.</param>
public readonly record struct CalendarRun(int FirstDay, TimeSpan Left);
