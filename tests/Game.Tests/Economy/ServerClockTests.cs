namespace Game.Tests;

public sealed class ServerClockTests : IDisposable, IServerTime
{
    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    public DateTime? UtcNow { get; private set; }
    public DateTime LastServerUtcStamp { get; private set; }

    IGameClock Start() => _game.Clocks(this).Get(GameClockId.ServerUtc);

    [Theory]
    [InlineData(90, 90)]
    [InlineData(1.5, 1.5)]
    [InlineData(.5, 0)]
    public void Without_a_connection_the_last_known_difference_counts(double ahead, double kept)
    {
        var clock = Start();
        Assert.Equal(_game.Clock.UtcNow, clock.Now);

        UtcNow = _game.Clock.UtcNow.AddSeconds(ahead);
        Assert.Equal(UtcNow, clock.Now);
        UtcNow = null;

        Assert.Equal(_game.Clock.UtcNow.AddSeconds(kept), Start().Now);
        Assert.False(clock.IsTrusted);
    }

    [Theory]
    [InlineData(299, true)]
    [InlineData(300, false)]
    [InlineData(-1, false)]
    public void Only_a_fresh_answer_is_trusted(int age, bool isTrusted)
    {
        UtcNow = _game.Clock.UtcNow;
        LastServerUtcStamp = UtcNow.Value.AddSeconds(-age);
        Assert.Equal(isTrusted, Start().IsTrusted);
    }
}
