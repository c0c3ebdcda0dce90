using Robot;

namespace Game.Tests;

/// <summary>A taste of the robot's <c>taps</c>, which does this for ten minutes with ten seeds on every level. A tap may choose another language.</summary>
[Collection(nameof(LanguageTests))]
public sealed class RandomTapsTests : IDisposable
{
    public void Dispose() => Texts.Language = "en";

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 4)]
    public void Random_taps_break_nothing(int level, int seed)
    {
        var run = TapDrill.Run(level, seed, minutes: 3);
        Assert.True(run.Problems.Count == 0, string.Join('\n', run.Problems));
        Assert.NotEqual(0, run.Purchases);
    }
}
