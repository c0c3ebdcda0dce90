namespace Features.Tests;

/// <summary>The turntable, step by step.</summary>
public class CarStageTests
{
    static readonly ShowCarModel Comet = AutoparkCars.All[10].Model, Goose = AutoparkCars.All[6].Model;

    [Fact]
    public void The_next_car_comes_when_the_old_one_has_left_and_nobody_cuts_in()
    {
        using var game = new Runtime();
        var stage = new CarStage();
        game.Scenes.Active.Add(new Node("stage") { stage });
        stage.Place(Comet, inSilver: false, yaw: 212);
        var swaps = 0;

        Assert.True(stage.DriveToNext(Goose, inSilver: true, forward: true, 148, () => swaps++));
        Assert.False(stage.DriveToNext(Comet, inSilver: false, forward: true, 148, () => swaps++));
        Assert.Equal(1.05f, stage.TimeToSwap, 1e-4);
        Play(stage, 1);
        stage.Turn(90);
        Assert.Equal((true, 0, 270), (stage.IsLeaving, swaps, MathF.Round(stage.Yaw)));
        Play(stage, .1f);
        Assert.Equal((false, true, 1), (stage.IsLeaving, stage.IsDriving, swaps));
        Play(stage, 1.75f);
        Assert.Equal((false, 212), (stage.IsDriving, MathF.Round(stage.Yaw)));

        Assert.True(stage.DriveToNext(Comet, inSilver: false, forward: false, 148, () => swaps++));
        Play(stage, 2.85f);
        Assert.Equal((2, 148), (swaps, MathF.Round(stage.Yaw)));
    }

    static void Play(CarStage stage, float seconds)
    {
        for (var left = seconds; left > 1e-4f; left -= .025f)
            stage.Step(Math.Min(left, .025f));
    }
}
