namespace Game.Tests;

public sealed class FaceTests : IDisposable
{
    readonly Runtime _game = new(seed: 1);
    readonly FaceShapes _face = new("smile", "eyeBlink", "frown");

    public void Dispose() => _game.Dispose();

    T Show<T>(T behaviour) where T : Component
    {
        _game.Scenes.Active.Add(new("person") { behaviour, new Node("head") { _face } });
        return behaviour;
    }

    [Fact]
    public void Emotions_come_and_go_over_time()
    {
        var emotions = Show(new FaceEmotionController(new(new Emotion("glad", ("smile", 80), ("wings", 100)), new Emotion("sad", ("frown", 100)))));

        emotions.SetEmotion("glad");
        _game.Step(.1);
        Assert.Equal((50, 0), (_face[0], _face[2]));
        _game.Step(0);
        _game.Step(.1);
        Assert.Equal(80, _face[0]);
        emotions.SetEmotion("Sad");
        _game.Step(.1);
        Assert.Equal(80, _face[0]);

        emotions.SetEmotionImmediate("sad");
        Assert.Equal((0, 100), (_face[0], _face[2]));
        emotions.ResetEmotion();
        _game.Step(.2);
        Assert.Equal(0, _face[2]);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    public void Eyes_close_once_or_twice_and_then_rest(float doubleChance, int closings)
    {
        var blinks = Show(new BlinkController { DoubleBlinkChance = doubleChance, IntervalRange = (3, 3) });
        Assert.True(blinks.HasBlink);

        var closed = 0;
        for (var (time, last) = (0d, 0f); time < 5; time += .01, last = _face[1])
        {
            _game.Step(.01);
            if (_face[1] == 100 && last < 100)
                closed++;
        }
        Assert.Equal((closings, 0), (closed, _face[1]));
    }
}
