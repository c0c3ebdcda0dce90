namespace LiveOps;

/// <summary>One condition of a rule.</summary>
public interface IFilter
{
    FilterType Type { get; }
    bool IsMatch(IUserValueProvider provider);
}
