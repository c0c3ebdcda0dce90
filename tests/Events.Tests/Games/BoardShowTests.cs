using R3;

namespace Events.Tests;

/// <summary>After its show, the board game looks as it was decided, even if the show was skipped or cancelled.</summary>
public sealed class BoardShowTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Scene _scene = new("board game");

    public BoardShowTests() => _game.Scenes.Add(_scene);

    public void Dispose() => _game.Dispose();

    [Theory, InlineData(5), InlineData(24), InlineData(144)]
    public void The_wheel_lands_on_its_colour_at_any_frame_rate(int frames)
    {
        var wheel = new FortuneWheel();
        _scene.Add(new Node("wheel") { wheel });
        _game.Step();
        foreach (var color in Enumerable.Repeat(Enum.GetValues<StopColor>(), 6).SelectMany(colors => colors))
        {
            var spin = wheel.Spin(color);
            for (var step = 0; step < frames * 6 && spin.IsActive; step++)
                _game.Step(1.0 / frames);
            Assert.Equal((false, color), (spin.IsActive, wheel.Shown));
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Skipped_or_called_off_everything_stands_as_if_it_had_been_played(bool isCalledOff)
    {
        using var off = new CancellationTokenSource();
        var stage = Stage();
        IBoardShow show = stage;
        foreach (var act in new Func<Task>[]
        {
            () => show.OpenAsync(off.Token), () => show.SpinAsync(StopColor.Blue, off.Token), () => show.HopAsync(3, off.Token), () => show.CashInAsync(60, off.Token),
            () => show.CatchUpAsync(Roads(80, 30) with { Played = 1 }, off.Token), () => show.TakeChestAsync(0, off.Token), () => show.TakeChestAsync(2, off.Token),
        })
        {
            var played = act();
            if (!isCalledOff)
            {
                _game.Play(.2);
                Assert.False(played.IsCompleted);
                show.Skip();
            }
            else
                off.Cancel();
            _game.Step();
            Assert.True(played.IsCompleted);
        }
        _game.Play(1);
        var scene = stage.Node.All<ModelView>().First().Model;
        Assert.Equal((3, StopColor.Blue), (scene.All<BoardCar>(includeInactive: true).Single().Stop, scene.All<FortuneWheel>().Single().Shown));
        Assert.Equal(Roads(80, 30) with { Played = 1 }, scene.All<Crossroads>().Single().Roads);
        // After the grand prize, the car is in its garage.
        Assert.False(scene.All<BoardCar>(includeInactive: true).Single().Node.ActiveSelf);

        // A tap on a stop asks about it, unless an act is playing.
        var asked = 0;
        stage.StopClicked.Subscribe(stop => asked += stop.Number);
        var stops = stage.Node.All<Button>().Where(button => button.Node.All<Label>().Any()).ToArray();
        stops[5].Click();
        var spin = show.SpinAsync(StopColor.Green);
        stops[7].Click();
        _game.Step();
        Assert.Equal((5, true), (asked, spin.IsCompleted));
    }

    BoardStage Stage()
    {
        var stops = Enumerable.Range(0, 12).Select(i => new BoardStop((StopColor)(i % 4), 5, i % 4 == 2)).ToArray();
        RoadChest[] chests = [new(0, 2, ChestModel.Blue), new(1, 4, ChestModel.Blue), new(2, 8, ChestModel.Red)];
        var stage = Kit.Make("stage", new BoardStage(new(stops, chests, Roads(0, 0)) { Multiplier = 2, Player = Cast.June }, Portraits.Open(_game))).Fill();
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        canvas.Add(stage.Node);
        _scene.Add(canvas);
        _game.Step();
        return stage;
    }

    static BoardRoads Roads(params int[] miles) => new([.. miles.Select(built => new BoardRoad(built, 100, null)), new(0, 100, null)], 0);
}
