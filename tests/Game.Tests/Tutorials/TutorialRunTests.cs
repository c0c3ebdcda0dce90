namespace Game.Tests;

public sealed class TutorialRunTests : IDisposable
{
    readonly MemoryStore _save = new();
    GameHost _game;

    public enum Ending { Played, Skipped, Failed, LevelLeft }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(Ending.Played, "played, last, first")]
    [InlineData(Ending.Skipped, "skipped, last, first")]
    [InlineData(Ending.Failed, "last, first")]
    [InlineData(Ending.LevelLeft, "last, first")]
    public void Whatever_ends_a_scene_everything_is_given_back_once(Ending ending, string diary)
    {
        _save.SetInt(PrefKeys.LastFinishedStateIndex, 1);
        var scene = Begin();
        var (camera, queue, skip) = (Get<MCamera>().CameraMover, Get<QueuedEventsController>(), Get<MUI>().GetWindow<SkipTutorialWindow>());
        Assert.True(camera.Locked);
        Assert.Same(skip, Get<MUI>().OpenedWindows[^1]);

        scene.Fails = ending == Ending.Failed;
        if (ending == Ending.Skipped)
            skip.Node.All<Button>().Single().Click();
        if (ending == Ending.LevelLeft)
            _game.Restart();
        _game.Play(5);

        Assert.Equal(diary, string.Join(", ", scene.Diary));
        Assert.False(camera.Locked || queue.HasCurrentEvent || skip.IsOpened.CurrentValue);
    }

    [Fact]
    public void A_story_that_is_told_for_the_first_time_cannot_be_skipped()
    {
        Begin();
        Assert.DoesNotContain(Get<MUI>().GetWindow<SkipTutorialWindow>().Node.All<Button>(), button => button.CanClick);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void A_save_from_before_the_story_hears_only_the_scenes_that_lie_ahead(int level, bool isTold)
    {
        _save.SetInt(PrefKeys.LevelNumber, level);
        _save.SetBool(PrefKeys.GirlTutorialEnded, isTold);
        Assert.Equal(isTold, Begin().IsNotEnded);
        Assert.Equal(isTold ? 0 : 1, Get<CoreTutorialService>().GetEvidenceEndedTutorialsCount());
    }

    [Theory]
    [InlineData("caution", 2.5)]
    [InlineData("card", 7)]
    public void What_the_cinema_shows_takes_its_time_and_a_skip_ends_it(string shown, double seconds)
    {
        Begin();
        var cinema = Get<MUI>().GetWindow<CinematicEffectWindow>();
        _game.Play(5);
        cinema.OpenByFade();
        using var skip = new CancellationTokenSource();
        Task Show() => shown == "card" ? cinema.ShowFader("Later", 3, skip.Token) : cinema.ShowCautionImage(skip.Token);

        var whole = Show();
        _game.Play(seconds - .1);
        Assert.False(whole.IsCompleted);
        _game.Play(.2);
        Assert.True(whole.IsCompletedSuccessfully);

        var skipped = Show();
        _game.Play(1);
        skip.Cancel();
        _game.Play(1.1);
        Assert.True(skipped.IsCanceled);
        Assert.Equal(2, cinema.Node.All<Image>(includeInactive: false).Count());
    }

    TestScene Begin()
    {
        _game = new(_save, modules: [.. GameModules.In().Where(module => module is not ITutorialModule), new Story()], isWatched: false, withTutorials: true);
        _game.EnterLevel();
        _game.Play(1);
        return Get<TestScene>();
    }

    T Get<T>() where T : notnull => _game.Level!.Get<T>();

    sealed class Story : ITutorialModule
    {
        public void Core(ScopeBuilder services) => services.Tutorial<TestScene>(TutorialOrder.Shop);
    }

    sealed class TestScene(BaseTutorialService tutorials) : QueuedTutorial(tutorials, PrefKeys.GirlTutorialEnded, Urgency.Scene), IEvidenceTutorial
    {
        public List<string> Diary { get; } = [];
        public bool Fails { get; set; }

        public StateName State => StateName.Nevada;
        public int TutorialLevelIndex => 0;
        public int TutorialStationIndex => 0;
        public int TutorialStationLevel => 10;

        public override void Subscribe() => CreateEvent();

        protected override async Task Play(CancellationToken token)
        {
            Run.Undo(() => Diary.Add("first"));
            Run.LockCamera();
            Run.Undo(() => Diary.Add("last"));
            await Run.Phase(async part =>
            {
                Run.ShowCinemaBars();
                await Wait.Seconds(3, part);
                Diary.Add(Fails ? throw new InvalidOperationException("The villain has missed his bus.") : "played");
            }, () => Diary.Add("skipped"));
        }
    }
}
