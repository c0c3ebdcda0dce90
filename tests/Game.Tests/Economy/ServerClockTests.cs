namespace Game.Tests;

public sealed class ServerClockTests : IDisposable, IServerTime
{
    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    public DateTime? UtcNow { get; private set; }
    public DateTime LastServerUtcStamp { get; private set; }

    IGameClock Start() => _game.Clocks(this).Get(GameClockId.ServerUtc);

    [Fact]
    public void Without_a_connection_the_last_known_difference_counts()
    {
        var clock = Start();
        Assert.Equal(_game.Clock.UtcNow, clock.Now);

        UtcNow = _game.Clock.UtcNow.AddSeconds(90);
        Assert.Equal(UtcNow, clock.Now);
        UtcNow = null;

        Assert.Equal(_game.Clock.UtcNow.AddSeconds(90), Start().Now);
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
