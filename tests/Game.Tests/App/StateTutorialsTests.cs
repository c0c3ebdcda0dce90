namespace Game.Tests;

public class StateTutorialsTests
{
    [Fact]
    public void Leaving_a_state_lets_the_story_of_the_one_before_be_told_again()
    {
        using var game = new SavedGame();
        var stats = new GameStats([], []);
        stats.SetNextStateNumber((int)StateName.Oregon);
        PrefsManager.SetInt(PrefKeys.StartTutorial1Ended, 1);
        PrefsManager.SetInt(PrefKeys.OregonLevel1TutorialEnded, 1);

        stats.SetNextStateNumber((int)StateName.California);

        Assert.False(PrefsManager.HasKey(PrefKeys.StartTutorial1Ended));
        Assert.True(PrefsManager.HasKey(PrefKeys.OregonLevel1TutorialEnded));
    }
}
