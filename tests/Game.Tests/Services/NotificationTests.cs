using Microsoft.Extensions.Time.Testing;

namespace Game.Tests;

public sealed class NotificationTests : Host, INotifier
{
    readonly List<string> _shown = [];

    public override INotifier Notifier => this;

    Task INotifier.Show(string title, string body)
    {
        _shown.Add(title);
        return Task.CompletedTask;
    }

    [Theory]
    [InlineData(null, 300, 0)]
    [InlineData(false, 300, 0)]
    [InlineData(true, 119, 0)]
    [InlineData(true, 300, 1)]
    public void Who_agreed_hears_once_that_the_tills_are_full_unless_he_is_back_before(bool? agrees, int minutesAway, int reminders)
    {
        var time = new FakeTimeProvider();
        using var game = new GameHost(new MemoryStore(), time, isWatched: false);
        game.Runtime.Host = this;
        Patience.Until(() => game.Level is not null && !game.Root!.Get<MSceneLoader>().IsSceneLoading, () =>
        {
            time.Advance(TimeSpan.FromSeconds(.1));
            game.Runtime.Step(.1);
        }, 1_000_000);
        if (agrees is { } choice)
            game.Root!.Get<MobileNotification>().IsAllowed = choice;

        game.Runtime.Application.Pause();
        time.Advance(TimeSpan.FromMinutes(minutesAway));
        game.Runtime.Application.Resume();
        time.Advance(TimeSpan.FromHours(3));

        Assert.Equal(Enumerable.Repeat("offline_full_title".Localized(), reminders), _shown);
    }
}
