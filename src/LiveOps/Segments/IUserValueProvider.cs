namespace LiveOps;

/// <summary>Knows what rules ask about the player.</summary>
public interface IUserValueProvider
{
    /// <summary>A number, a text or a <see cref="CombinedHash{T}"/>, a collection of them, or null when there is none.</summary>
    object? Find(FilterType type);
}
