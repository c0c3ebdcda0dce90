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

        var copy = first.Node.CopyLook();
        stage.Canvas.Add(copy);
        copy.Destroy();
        stage.Game.Step();
        Assert.True(first.Model.IsActive);

        ModelView Show() => stage.Add(new ModelView(new("model")), 0, 0, 100, 100);
    }
}
