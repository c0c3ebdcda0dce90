namespace Engine.Tests;

public sealed class ModelViewTests
{
    [Fact]
    public void Models_stand_apart_and_stay_near_however_many_there_were()
    {
        using var stage = new Stage();
        var first = Show();
        for (var i = 0; i < 200; i++)
        {
            Show().Node.Destroy();
            stage.Game.Step();
        }
        Assert.InRange(Show().Model.Transform.Position.X - first.Model.Transform.Position.X, 100, 1000);

        ModelView Show() => stage.Add(new ModelView(new("model")), 0, 0, 100, 100);
    }

    [Fact]
    public void A_view_that_has_no_room_in_this_window_is_not_drawn()
    {
        using var stage = new Stage();
        var view = stage.Add(new ModelView(new("model")), 0, 0, 100, 100);
        foreach (var height in new[] { 0, 100 })
        {
            view.Rect.Height = height;
            stage.Game.Step();
            Assert.Equal(height > 0, stage.Game.Scenes.All<Camera>().Single().IsRunning);
        }
    }
}
