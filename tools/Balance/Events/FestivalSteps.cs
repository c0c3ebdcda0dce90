using static System.Linq.Enumerable;

namespace Balance;

/// <summary>The ladder of the festivals. Three units come with a star, so the first star pays the first step.</summary>
static class FestivalSteps
{
    const int Steps = 25, Again = 19, Dearer = 2;

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("festival_ladder", new { _version = 1, _codeVersion = 0, _steps = Range(1, Steps).Select(step => new { Price = step + Dearer, Reward = EventRewards.Free(step, Steps) }), _again = Again }),
    ];
}
