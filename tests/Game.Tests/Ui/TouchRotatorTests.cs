using System.Numerics;

namespace Game.Tests;

public sealed class TouchRotatorTests
{
    [Theory, InlineData(30), InlineData(240)]
    public void A_model_follows_a_finger_a_little_and_just_as_fast_at_any_frame_rate(int rate)
    {
        Assert.Equal(YawAfter(.2, 60), YawAfter(.2, rate), 1.5f);
        Assert.Equal(12, Math.Abs(YawAfter(3, rate)), .1f);
    }

    /// <summary>The turn of the model in degrees, after a finger has moved far to the left.</summary>
    static float YawAfter(double seconds, int rate)
    {
        using var stage = new UiStage();
        var (model, node) = (new Node("model"), Node.Ui("view").Fill());
        var view = new ModelView(model) { TakesTaps = true };
        node.Add(view);
        node.Add(new TouchRotator(view));
        stage.Ui.Canvas.Node.Add(node);
        stage.Game.Step(0);
        stage.Hand.Press(new(700, 600));
        stage.Game.Step(0);
        stage.Hand.Move(new(10, 600));
        for (var frame = 0; frame < seconds * rate; frame++)
            stage.Game.Step(1d / rate);
        var ahead = Vector3.Transform(Vector3.UnitZ, model.Transform.LocalRotation);
        return float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z));
    }
}
