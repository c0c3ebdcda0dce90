namespace Game.Tests;

public class StateTutorialsTests
{
    [Fact]
    public void Leaving_a_state_lets_the_story_of_the_one_before_be_told_again()
    {
        using var game = new SavedGame();
        var stats = new GameStats([], []);
        stats.SetNextStateNumber((int)StateName.Oregon);
        PrefsManager.SetBool(PrefKeys.StartTutorial1Ended, true);
        PrefsManager.SetBool(PrefKeys.OregonLevel1TutorialEnded, true);

        stats.SetNextStateNumber((int)StateName.California);

        Assert.False(PrefsManager.GetBool(PrefKeys.StartTutorial1Ended));
        Assert.True(PrefsManager.GetBool(PrefKeys.OregonLevel1TutorialEnded));
    }

    [Theory]
    [InlineData(5, 11, 17)]
    [InlineData(5, 17)]
    public void In_the_next_round_the_story_is_told_again(params int[] lastLevels)
    {
        var save = Newcomer.SaveOn(0);
        save.SetBool(PrefKeys.HasSceneReplay, true);
        save.SetBool(PrefKeys.StartTutorial1Ended, true);
        foreach (var level in lastLevels)
        {
            save.SetInt(PrefKeys.LevelNumber, level);
            using var player = new Newcomer(save);
            player.Get<LevelUpService>().LevelUp();
        }
        Assert.Equal((18, 0, false), (save.GetInt(PrefKeys.LevelNumber), save.GetInt(PrefKeys.StateNumber), save.GetBool(PrefKeys.StartTutorial1Ended)));
    }
}
