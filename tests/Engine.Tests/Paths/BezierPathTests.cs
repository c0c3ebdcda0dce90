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
    public void Past_the_ends_a_path_stops_loops_or_goes_straight_on()
    {
        var road = Road();
        AssertNear(new(0, 0, 0), road.PointAt(-2));
        AssertNear(new(0, 0, 2), road.PointAt(-2, PathEnd.StraightOn));
        AssertNear(new(13, 1, -20), road.PointAt(road.Length + 3, PathEnd.StraightOn));
        AssertNear(road.PointAt(3), road.PointAt(road.Length * 2 + 3, PathEnd.Loop));
        AssertNear(road.PointAt(road.Length - 3), road.PointAt(-3, PathEnd.Loop));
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
    public void Moved_and_reversed_paths_are_measured_anew()
    {
        var road = Road();
        var points = road.Points.ToArray();
        road.Move(0, new(0, 0, 5));
        AssertNear(new(0, 0, 4), road.Points[1]);
        Assert.Equal(Road().Length + 5, road.Length, .01f);

        road.Move(0, points[0]);
        road.Reverse();
        AssertNear(new(0, 0, -3), road.PointAt(road.Length - 3));
        road.Reverse();
        Assert.Equal(points, road.Points.ToArray());
    }

    [Fact]
    public void A_closed_path_leads_back_to_its_start()
    {
        const float c = .5522847f;
        var circle = new BezierPath(
            [
                new(1, 0, 0), new(1, 0, c), new(c, 0, 1), new(0, 0, 1), new(-c, 0, 1), new(-1, 0, c),
                new(-1, 0, 0), new(-1, 0, -c), new(-c, 0, -1), new(0, 0, -1), new(c, 0, -1), new(1, 0, -c),
            ], isClosed: true);

        Assert.Equal(MathF.Tau, circle.Length, .003f);
        AssertNear(new(0, 0, -1), circle.PointAt(circle.Length * 1.75f, PathEnd.Loop), .002f);
        circle.Reverse();
        AssertNear(new(1, 0, 0), circle.PointAt(0));
        AssertNear(new(0, 0, -1), circle.PointAt(circle.Length / 4), .002f);
    }

    [Fact]
    public void Points_that_coincide_still_answer()
    {
        var still = new BezierPath([Vector3.One, Vector3.One, Vector3.One, Vector3.One]);
        foreach (var end in Enum.GetValues<PathEnd>())
            AssertNear(Vector3.One, still.PointAt(end == PathEnd.StraightOn ? 0 : 5, end));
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
        Assert.Equal(0, Garbage.Of(() => road.RotationAt(distance += 7.3f, PathEnd.Loop)));
    }
}
