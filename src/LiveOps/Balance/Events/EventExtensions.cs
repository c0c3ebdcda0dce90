namespace LiveOps;

/// <summary>Tells who may join an event.</summary>
public static class EventExtensions
{
    public static bool IsJoinConditionMatch(this IEventSettings settings, IUserValueProvider provider) =>
        settings.JoinFilters is not { Count: > 0 } groups || groups.Any(group => group.IsMatch(provider));
}
