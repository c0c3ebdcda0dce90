using Robot;

namespace Game.Tests;

/// <summary>Saves from real play, with the data of all features.</summary>
public sealed class PlayedSaveTests
{
    [Fact]
    public void The_game_goes_on_from_its_profile_as_from_its_save()
    {
        var run = ProfileDrill.Run(levels: 1, mostMoves: 1);

        Assert.Empty(run.Problems);
        Assert.Superset(new HashSet<string> { PrefKeys.StartTutorial0Ended, PrefKeys.ManagersSave, PrefKeys.CoreLevelQuestAllQuestKey }, run.Keys.ToHashSet());
    }

    [Fact]
    public void A_resting_game_writes_nothing() => Assert.Equal(0, RestDrill.CountWrites(minutes: 2));
}
