using System.Numerics;

namespace Game.Tests;

public sealed class MotionTests : IDisposable
{
    readonly UiStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Moves_add_up_and_leave_the_part_as_it_was()
    {
        var icon = new Kit().Icon(Icon.Star).At(Corner.TopLeft, 40, -60);
        icon.Transform.LocalScale = new(2);
        var (place, rotation) = (icon.Rect.AnchoredPosition, icon.Transform.LocalRotation);
        icon.Stirring(new Bounce(.15f, Interval: 10, Duration: 1), new Jump(30, Interval: 10, Duration: 1), new Spin(90));
        _stage.Ui.Overlay.Add(icon);
        _stage.Game.Play(.5);
        Assert.Equal(2.3f, icon.Transform.LocalScale.X, .01f);
        Assert.Equal(place.Y + 30, icon.Rect.AnchoredPosition.Y, .1f);
        Assert.Equal(315, icon.Transform.LocalRotation.ToEuler().Z, 1f);

        icon.Node.ActiveSelf = false;
        Assert.Equal((new Vector3(2), place, rotation), (icon.Transform.LocalScale, icon.Rect.AnchoredPosition, icon.Transform.LocalRotation));
    }

    [Fact]
    public void After_weeks_of_play_a_part_still_moves_in_each_frame()
    {
        var icon = new Kit().Icon(Icon.Star);
        icon.Node.Add(new UIObjectAnimator(new Spin(90)) { IsInStep = true });
        _stage.Ui.Overlay.Add(icon);
        _stage.Game.Step(TimeSpan.FromDays(30).TotalSeconds);
        for (var frame = 0; frame < 5; frame++)
        {
            var before = icon.Transform.LocalRotation;
            _stage.Game.Step();
            Assert.NotEqual(before, icon.Transform.LocalRotation);
        }
    }

    [Fact]
    public void Layers_come_back_to_their_places_at_once_or_gently()
    {
        var layer = Node.Ui("layer").At(Corner.Center, 40, -60);
        var parallax = new Parallax([layer.Transform]) { Angle = 10, Amount = new(20) };
        var picture = Node.Ui("picture").With(layer);
        picture.Add(parallax);
        _stage.Ui.Overlay.Add(picture);
        float Away() => Vector2.Distance(layer.Rect.AnchoredPosition, new(40, -60));

        _stage.Game.Play(1);
        Assert.Equal(20, Away(), .01f);
        parallax.Enabled = false;
        Assert.Equal((0, Quaternion.Identity), (Away(), picture.Transform.LocalRotation));
        parallax.Enabled = true;
        parallax.Stop(1);
        _stage.Game.Play(.5);
        Assert.InRange(Away(), 1, 19);
        _stage.Game.Play(1);
        Assert.Equal((0, false), (Away(), parallax.Enabled));
    }

    [Fact]
    public void What_is_lit_keeps_still_until_the_light_goes_out()
    {
        var icon = new Kit().Icon(Icon.Star).Stirring(new Spin(10));
        _stage.Ui.Overlay.Add(icon);
        var screen = _stage.Ui.GetWindow<FadeScreen>();
        screen.SetTarget(FadeMask.Circle(icon.Transform));
        screen.Open();
        _stage.Game.Play(1);
        Assert.Equal(Quaternion.Identity, icon.Transform.LocalRotation);
        screen.Close();
        _stage.Game.Play(1);
        Assert.NotEqual(Quaternion.Identity, icon.Transform.LocalRotation);
    }

    [Fact]
    public void A_new_count_takes_the_place_of_a_running_one()
    {
        var number = new Kit().Counting("x{0:0}");
        _stage.Ui.Overlay.Add(number);
        number.SetText(0);
        number.SetAmount(1000, 2);
        _stage.Game.Play(1);
        number.SetAmount(10, .5f);
        _stage.Game.Play(3);
        Assert.Equal("x10", number.Label.Text);
    }
}
