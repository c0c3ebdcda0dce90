using System.Numerics;

namespace Engine.Tests;

public sealed class BezierPathTests
{
    /// <summary>Ten metres ahead, then a bend to the right that climbs a little.</summary>
    static BezierPath Road() => new(
        [new(0, 0, 0), new(0, 0, -1), new(0, 0, -9), new(0, 0, -10), new(0, 0, -14), new(3, 1, -20), new(10, 1, -20)]);

    static void AssertNear(Vector3 expected, Vector3 actual, float tolerance = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) < tolerance, $"{expected} expected, {actual} found");

    [Fact]
    public void Equal_steps_are_equally_long()
    {
        var road = Road();
        var step = road.Length / 400;
        for (var i = 0; i < 400; i++)
            Assert.Equal(step, Vector3.Distance(road.PointAt(i * step), road.PointAt((i + 1) * step)), step * .01f);
        AssertNear(new(0, 0, -10), road.PointAt(10));
        AssertNear(new(10, 1, -20), road.PointAt(road.Length));
    }

    [Fact]
    public void Past_the_ends_a_path_stops_or_goes_straight_on()
    {
        var road = Road();
        AssertNear(new(0, 0, 0), road.PointAt(-2));
        AssertNear(new(0, 0, 2), road.PointAt(-2, goesOn: true));
        AssertNear(new(13, 1, -20), road.PointAt(road.Length + 3, goesOn: true));
    }

    [Fact]
    public void Rotation_looks_along_the_path_with_the_head_up()
    {
        var road = Road();
        for (var distance = 0f; distance <= road.Length; distance += .5f)
        {
            var rotation = road.RotationAt(distance);
            AssertNear(road.DirectionAt(distance), Vector3.Transform(-Vector3.UnitZ, rotation));
            Assert.True(Vector3.Transform(Vector3.UnitY, rotation).Y > .9f);
            Assert.Equal(0, Vector3.Transform(Vector3.UnitX, rotation).Y, .001f);
            AssertNear(-road.DirectionAt(distance),
                Vector3.Transform(-Vector3.UnitZ, road.RotationAt(distance, backwards: true)));
        }
    }

    [Fact]
    public void Points_that_coincide_still_answer()
    {
        var still = new BezierPath([Vector3.One, Vector3.One, Vector3.One, Vector3.One]);
        AssertNear(Vector3.One, still.PointAt(5));
        Assert.Equal(Quaternion.Identity, still.RotationAt(1));

        var straight = new BezierPath([new(0, 0, 0), new(0, 0, 0), new(4, 0, 0), new(4, 0, 0)]);
        AssertNear(Vector3.UnitX, straight.DirectionAt(0));
        AssertNear(Vector3.UnitX, straight.DirectionAt(4));
        AssertNear(new(1, 0, 0), straight.PointAt(1), .01f);
    }

    [Fact]
    public void Asking_costs_no_memory()
    {
        var road = Road();
        road.RotationAt(1);
        var distance = 0f;
        Assert.Equal(0, Garbage.Of(() => road.RotationAt(distance += .1f)));
    }
}
