using System.Runtime.CompilerServices;
using Gallery;

namespace Game.Tests;

public sealed class WindowClearanceTests
{
    [Fact]
    public void A_closed_window_is_taken_down_after_a_while_but_not_under_a_lesson_that_may_know_it()
    {
        using var player = new Newcomer();
        var (first, lesson) = (player.Ui.ShowWindow<AlertPopup>(), new TaskCompletionSource());
        player.Game.Play(40);
        first.Close();
        player.Game.Play(20);
        Assert.Same(first, player.Ui.GetWindow<AlertPopup>());

        new Lesson(player.Get<BaseTutorialService>(), lesson.Task).DebugForcePlay();
        player.Game.Play(40);
        Assert.Same(first, player.Ui.GetWindow<AlertPopup>());

        lesson.SetResult();
        player.Game.Play(2);
        Assert.False(first.Exists());
        Assert.NotSame(first, player.Ui.ShowWindow<AlertPopup>());
    }

    [Fact]
    public void Nobody_holds_a_window_that_was_taken_down()
    {
        using var game = new GameHost(new MemoryStore(), isWatched: false);
        game.EnterLevel();
        var windows = Exhibit.All().OfType<WindowExhibit>().Where(exhibit => exhibit.Event is null).Select(exhibit => Use(game, exhibit)).ToArray();
        game.Play(1);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        var held = windows.Select(window => window.Target).OfType<Window>().Where(window => !window.Exists());
        Assert.Equal("", string.Join(' ', held.Select(window => window.GetType().Name)));
    }

    /// <summary>A method of its own, because the test itself would keep the window in memory.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Use(GameHost game, WindowExhibit exhibit)
    {
        var ui = game.Level!.Get<MUI>();
        exhibit.Open(game.Level!);
        game.Play(1);
        var window = ui.GetWindow(exhibit.Window);
        foreach (var open in ui.OpenedWindows.Where(open => open is not GameScreen).ToArray())
            open.Close();
        ui.TakeDownUnused(-1);
        return new(window);
    }

    sealed class Lesson(BaseTutorialService tutorials, Task end) : QueuedTutorial(tutorials, "TestLesson", Urgency.Lesson)
    {
        public override void Subscribe() { }
        protected override Task Play(CancellationToken token) => end;
    }
}
