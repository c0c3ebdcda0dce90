namespace Game.Tests;

public sealed class WindowClearanceTests
{
    [Fact]
    public void A_closed_window_is_taken_down_after_a_while_but_not_under_a_scene_that_may_know_it()
    {
        using var player = new Newcomer();
        var (first, scene) = (player.Ui.ShowWindow<AlertPopup>(), new TaskCompletionSource());
        player.Game.Play(40);
        first.Close();
        player.Game.Play(20);
        Assert.Same(first, player.Ui.GetWindow<AlertPopup>());

        player.Get<QueuedEventsController>().AddEvent(new(QueuedEventType.GirlTutorial, _ => scene.Task));
        player.Game.Play(40);
        Assert.Same(first, player.Ui.GetWindow<AlertPopup>());

        scene.SetResult();
        player.Game.Play(2);
        Assert.False(first.Exists());
        Assert.NotSame(first, player.Ui.ShowWindow<AlertPopup>());
    }
}
