namespace Events;

/// <summary>The event whose prizes are shown.</summary>
/// <param name="Scaffold">The list of events from which it comes.</param>
public sealed record EventPrizes(IDetours Scaffold, LevelEvent Event)
{
    /// <summary>The player sees such prizes for the first time, so the page drives past all of them.</summary>
    public bool IsTour { get; init; }

    /// <summary>The event's newest state; null as soon as there is nothing more to tell of it.</summary>
    internal Detour? Find() => Scaffold.List().FirstOrDefault(detour => detour.Event == Event);
}
