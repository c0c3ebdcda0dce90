namespace Events;

/// <summary>How lessons lead to an event.</summary>
static class EventGuide
{
    /// <summary>Points at the event's button, unless the player has opened its page by himself.</summary>
    /// <returns>Whether he has reached the page; false when the event has ended on his way.</returns>
    public static async Task<bool> LeadTo<TPage>(this Guide guide, LiveEvent live, MUI ui, GameScreenScrollElementType button, string line) where TPage : Window
    {
        if (!IsThere())
            await guide.LeadAside(button, () => IsThere() || live.State.CurrentValue != CalendarEventState.Active, line);
        return IsThere();

        bool IsThere() => ui.Open<TPage>() is not null;
    }
}
