namespace Backend;

/// <summary>Makes a start for random numbers from others, the same in every run.</summary>
static class Seed
{
    public static int From(params ReadOnlySpan<int> numbers)
    {
        var hash = 17;
        foreach (var number in numbers) hash = unchecked((hash ^ number) * 16777619 + 0x5bd1e995);
        return hash;
    }
}
