using System.Numerics;

namespace Engine.Tests;

public sealed class WalkableGroundTests
{
    static Vector2[] Box(float left, float top, float right, float bottom) =>
        [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];

    static float Length(List<Vector3> way) => way.Zip(way.Skip(1), Vector3.Distance).Sum();

    [Fact]
    public void The_shortest_way_bends_at_corners()
    {
        var ground = new WalkableGround(radius: 0);
        ground.Add(Box(0, 0, 10, 2));
        ground.Add(Box(8, 2, 10, 10));
        var way = new List<Vector3>();

        Assert.True(ground.FindPath(new(1, 0, 1), new(9, 4, 9), way));

        Assert.Equal([new(1, 0, 1), new(8, way[1].Y, 2), new(9, 4, 9)], way);
        Assert.Equal(2, way[1].Y, .01f);
    }

    [Fact]
    public void Obstacles_are_walked_around_only_while_they_stand()
    {
        var ground = new WalkableGround(radius: .5f);
        ground.Add(Box(0, 0, 10, 10));
        var pile = ground.AddObstacle(Box(4, 2, 6, 8));
        var way = new List<Vector3>();

        ground.FindPath(new(1, 0, 5), new(9, 0, 5), way);
        Assert.Equal(4, way.Count);
        Assert.All(way[1..3], corner => Assert.Equal(3.5f, Math.Abs(corner.Z - 5), .05f));

        pile.Dispose();
        ground.FindPath(new(1, 0, 5), new(9, 0, 5), way);
        Assert.Equal(2, way.Count);
    }

    [Fact]
    public void Ends_off_the_ground_are_reached_by_a_last_step_and_islands_not_at_all()
    {
        var ground = new WalkableGround();
        var way = new List<Vector3>();
        Assert.False(ground.FindPath(default, Vector3.One, way));

        ground.Add(Box(0, 0, 4, 4));
        ground.Add(Box(6, 0, 9, 4));
        Assert.True(ground.FindPath(new(-1, 0, 2), new(2, 0, 5), way));
        Assert.Equal([new(-1, 0, 2), new(0, 0, 2), new(2, 0, 4), new(2, 0, 5)], way);
        Assert.False(ground.FindPath(new(1, 0, 1), new(8, 0, 1), way));
        Assert.Empty(way);
        Assert.Equal(new(4, 3, 2), ground.Nearest(new(4.5f, 3, 2)));
    }

    /// <summary>Compares with a search over a fine grid, which finds a way if there is one, but never a shorter one.</summary>
    [Fact]
    public void Random_grounds_have_the_ways_that_a_grid_has()
    {
        const int size = 40;
        const float cell = .5f;
        var random = new Random(5);
        var way = new List<Vector3>();
        var found = 0;
        for (var round = 0; round < 60; round++)
        {
            var ground = new WalkableGround(radius: 0);
            var areas = Enumerable.Range(0, 7).Select(_ => RandomBox(6, 14)).ToList();
            var piles = Enumerable.Range(0, 6).Select(_ => RandomBox(1, 5)).ToList();
            areas.ForEach(area => ground.Add(Box(area.X, area.Y, area.Z, area.W)));
            piles.ForEach(pile => ground.AddObstacle(Box(pile.X, pile.Y, pile.Z, pile.W)));

            bool IsOpen(Vector2 at) =>
                areas.Exists(area => Inside(area, at, 0)) && !piles.Exists(pile => Inside(pile, at, -.03f));
            Vector2 At(int index) => new(index % size * cell + cell / 2, index / size * cell + cell / 2);

            var open = Enumerable.Range(0, size * size).Where(index => IsOpen(At(index))).ToList();
            var (from, to) = (open[random.Next(open.Count)], open[random.Next(open.Count)]);
            var expected = GridLength(from, to, open.ToHashSet());

            var isFound = ground.FindPath(new(At(from).X, 0, At(from).Y), new(At(to).X, 0, At(to).Y), way);
            Assert.Equal(expected < float.PositiveInfinity, isFound);
            if (!isFound)
                continue;
            found++;
            Assert.True(Length(way) <= expected + .1f, $"round {round}: {Length(way)} instead of {expected}");
            for (var i = 1; i < way.Count; i++)
                for (var t = 0f; t <= 1; t += .01f)
                {
                    var at = Vector3.Lerp(way[i - 1], way[i], t);
                    Assert.True(areas.Exists(area => Inside(area, new(at.X, at.Z), .03f)) &&
                        !piles.Exists(pile => Inside(pile, new(at.X, at.Z), -.03f)), $"round {round}: {at} is closed");
                }
        }
        Assert.InRange(found, 20, 59);

        Vector4 RandomBox(int smallest, int largest)
        {
            // Whole numbers keep gaps and openings wider than the grid's cells.
            var (width, height) = (random.Next(smallest, largest), random.Next(smallest, largest));
            var (x, y) = (random.Next(0, 20 - width + 1), random.Next(0, 20 - height + 1));
            return new(x, y, x + width, y + height);
        }

        static bool Inside(Vector4 box, Vector2 at, float margin) =>
            at.X > box.X - margin && at.Y > box.Y - margin && at.X < box.Z + margin && at.Y < box.W + margin;

        static float GridLength(int from, int to, HashSet<int> open)
        {
            var lengths = new Dictionary<int, float> { [from] = 0 };
            var queue = new PriorityQueue<int, float>([(from, 0f)]);
            while (queue.TryDequeue(out var index, out var length))
            {
                if (index == to)
                    return length;
                for (var y = -1; y <= 1; y++)
                    for (var x = -1; x <= 1; x++)
                    {
                        var next = index + y * size + x;
                        var isStep = index % size + x is >= 0 and < size && open.Contains(next) &&
                            open.Contains(index + x) && open.Contains(index + y * size);
                        var total = length + cell * MathF.Sqrt(x * x + y * y);
                        if (isStep && total < lengths.GetValueOrDefault(next, float.PositiveInfinity))
                            queue.Enqueue(next, lengths[next] = total);
                    }
            }
            return float.PositiveInfinity;
        }
    }
}
