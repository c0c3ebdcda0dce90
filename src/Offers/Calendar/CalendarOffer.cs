namespace Offers;

/// <summary>An offer that comes back with the calendar. Each run begins afresh.</summary>
/// <param name="name">As in the calendar, and in the names of its remote values.</param>
public abstract class CalendarOffer<TRecord>(string name, string key, OfferDesk desk, OfferCalendar calendar) : LimitedOffer<TRecord>(name, key, desk)
    where TRecord : CalendarRecord, new()
{
    public override bool ComesBack => true;
    public override bool ReturnsLater => IsSeen;

    /// <summary>A server that switches the offer off also ends a run that has begun.</summary>
    public override TimeSpan Left => IsUsed || IsHalfPaid ? base.Left : TimeSpan.Zero;

    public override bool IsDue => IsUsed && calendar.Find(Name) is { } run && run.FirstDay != Record.FirstDay;

    /// <summary>A run that is begun by hand, apart from the calendar, lasts a day.</summary>
    protected override TimeSpan Length => calendar.Find(Name)?.Left ?? TimeSpan.FromDays(1);

    /// <summary>The player has paid for something that is only complete with more of the same run.</summary>
    protected virtual bool IsHalfPaid => false;

    protected override TRecord Renew(TRecord last) => new() { FirstDay = calendar.Find(Name)?.FirstDay ?? 0 };

    bool IsUsed => Desk.Remote.GetBooleanValue("use_" + Name);
}

public abstract class CalendarRecord : OfferRecord
{
    /// <summary>The first day of the calendar's run to which this record belongs.</summary>
    public int FirstDay;
}
