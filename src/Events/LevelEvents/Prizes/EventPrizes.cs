namespace Events;

/// <summary>Whose prizes are looked at.</summary>
/// <param name="Scaffold">On which the event's billboard hangs.</param>
public sealed record EventPrizes(IDetours Scaffold, LevelEvent Event)
{
    /// <summary>None as soon as there is nothing more to tell of it.</summary>
    internal Detour? Find() => Scaffold.List().FirstOrDefault(detour => detour.Event == Event);
}
