using System.Numerics;

namespace Engine.Tests;

public sealed class QuadBatchTests
{
    static readonly Texture Atlas = new("atlas", 1, 1), Photo = new("photo", 1, 1);

    readonly QuadBatch _batch = new();

    [Fact]
    public void Neighbours_that_look_alike_are_one_draw()
    {
        Add(Atlas);
        Add(Atlas);
        _batch.PushClip(new(-10), new(10));
        Add(Atlas);
        _batch.PopClip();
        Add(Atlas);
        Add(Photo);

        Assert.Equal([2, 1, 1, 1], Counts());
    }

    [Fact]
    public void Clips_nest_and_drop_what_is_outside_of_all()
    {
        _batch.PushClip(new(0), new(10));
        _batch.PushClip(new(5), new(20));
        Add(Atlas, x: 2);
        Add(Atlas, x: 12);
        Add(Atlas, x: 7);
        _batch.PopClip();
        Add(Atlas, x: 2);

        Assert.Equal([1, 1], Counts());
        Assert.Equal((new Vector2(5), new Vector2(10)), (_batch.Runs[0].Clip.Min, _batch.Runs[0].Clip.Max));
    }

    int[] Counts()
    {
        var counts = new List<int>();
        foreach (var run in _batch.Runs)
            counts.Add(run.Count);
        return [.. counts];
    }

    void Add(Texture texture, float x = 0)
    {
        QuadCorner Corner(float dx, float dy) => new(new(x + dx, x + dy, 0), default, default, Color.White);
        _batch.Add(texture, Corner(0, 0), Corner(1, 0), Corner(1, 1), Corner(0, 1));
    }
}
