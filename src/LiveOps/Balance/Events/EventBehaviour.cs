namespace LiveOps;

/// <summary>Against whom an event is played, and for whom.</summary>
public enum EventBehaviour : byte
{
    RegularPvp, Newbie, RegularPve,
}
