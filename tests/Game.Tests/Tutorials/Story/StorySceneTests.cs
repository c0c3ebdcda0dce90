using Engine;
using Robot;

namespace Game.Tests;

public sealed class StorySceneTests : IDisposable
{
    readonly ErrorLog _log = new();

    public static TheoryData<string> Scenes => [.. Screening.Scenes.Keys];

    public void Dispose() => _log.Dispose();

    [Theory]
    [InlineData("victor", 5, 3)]
    [InlineData("garbage", 7, 2)]
    [InlineData("girl", 7, 2)]
    [InlineData("bad-fuel", 7, 4)]
    public void A_scene_that_is_left_alone_tells_all_of_itself_and_gives_the_level_back(string name, int lines, int bubbles)
    {
        using var show = new Screening(name);
        show.PlayUpToIt();
        var (read, said) = (new List<string>(), new HashSet<BubbleContent>());
        show.Get<MUI>().GetWindow<PlayerDialogueScreen>().LineActionStarted += line => read.Add(line.Text);
        show.Pupil.Waiting += () =>
        {
            said.UnionWith(show.Get<DialogueBubbleController>().Shown.Select(bubble => bubble.Content).Where(content => content.Type == DialogueBubbleType.Tutorial));
            Assert.Null(show.SkipButton);
        };

        show.Pupil.Attend();

        Assert.Equal((lines, bubbles), (read.Distinct().Count(), said.Count));
        Assert.All(read, key => Assert.NotEmpty(key.Localized()));
        AssertGivenBack(show);
    }

    /// <summary>The robot's "story" tries every half second.</summary>
    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_can_be_skipped_in_each_of_its_parts(string name)
    {
        var (skipped, faults) = SkipDrill.Run(name, step: 12);

        Assert.Empty(faults.Concat(_log.Errors));
        Assert.InRange(skipped, 3, 9);
    }

    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_that_the_player_quits_is_over_for_good(string name)
    {
        using var show = new Screening(name);
        show.PlayUpToIt();
        show.Game.Play(16);

        show.Game.Restart();
        show.Game.EnterLevel();
        show.Game.Play(5);
        show.Hire(2);

        Assert.False(show.Scene.IsNotEnded);
        AssertGivenBack(show);
    }

    [Theory]
    [InlineData(0, 0, "")]
    [InlineData(0, 1, "victor garbage")]
    [InlineData(0, 3, "victor garbage girl bad-fuel")]
    [InlineData(1, 9, "")]
    public void Scenes_of_levels_that_lie_behind_count_as_told(int state, int level, string told)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.StateNumber, state);
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.HasSceneReplay, 1);
        using var game = new GameHost(save, isWatched: false, withTutorials: true);
        game.EnterLevel();

        Assert.Equal(told, string.Join(' ', Screening.Scenes.Where(scene => PrefsManager.GetInt(scene.Value.Key) == 1).Select(scene => scene.Key)));
    }

    void AssertGivenBack(Screening show) => Assert.Empty(SkipDrill.FindKept(show).ToList().Concat(_log.Errors));
}
