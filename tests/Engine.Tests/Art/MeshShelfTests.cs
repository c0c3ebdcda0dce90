namespace Engine.Tests;

public sealed class MeshShelfTests
{
    [Fact]
    public void Who_builds_a_model_at_the_same_time_as_another_shows_the_same_one()
    {
        var shelf = new MeshShelf<int>();
        Mesh? quicker = null;
        var slower = shelf.Get(1, () =>
        {
            quicker = shelf.Get(1, Build);
            return Build();
        });
        Assert.Same(quicker, slower);

        static Mesh Build() => new MeshBuilder().Build("model");
    }
}
