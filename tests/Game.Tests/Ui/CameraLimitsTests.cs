using System.Numerics;

namespace Game.Tests;

public sealed class CameraLimitsTests
{
    static readonly Vector2[] Screens = [new(400, 900), new(720, 1280), new(765, 900), new(1100, 900), new(1200, 900), new(1600, 900), new(2100, 900)];

    public static TheoryData<int> Levels => [.. Enumerable.Range(0, Campaign.Levels.Count)];

    /// <summary>The camera's limits for every shape of window and every number of open lots.</summary>
    static IEnumerable<(Vector2 Screen, Site Newest, CameraLimits Limits)> Cases(LevelMap map) =>
        from screen in Screens
        from newest in map.Sites
        select (screen, newest, CameraLimits.Of(map, site => site.Number <= newest.Number, screen));

    [Theory, MemberData(nameof(Levels))]
    public void The_start_view_shows_four_rows_whole_or_in_a_wide_window_the_newest_lot(int level)
    {
        var map = new LevelMap(Campaign.Levels[level]);
        var isLong = map.Sites.Max(site => site.Plot.Row) > 3;
        foreach (var (screen, newest, limits) in Cases(map))
        {
            var lots = screen.X > screen.Y ? [newest] : isLong ? map.Sites.Take(newest.Number + 1)
                .Where(site => site.Plot.Row > newest.Plot.Row - 4) : map.Sites;
            Assert.True(new Framing(screen).Shows(limits.Start, [.. lots]), $"{newest.Plot.Business} at {screen}");
            Assert.Equal(limits.Start, limits.Clamp(limits.Start));
        }
    }

    /// <summary>Between bar, quests and buttons.</summary>
    [Theory]
    [InlineData(1200)]
    [InlineData(1600)]
    [InlineData(2100)]
    public void A_window_that_lies_begins_with_all_businesses_of_nearly_every_level(int width)
    {
        var screen = new Vector2(width, 900);
        var whole = Campaign.Levels.Select(plan => new LevelMap(plan)).Count(map => new Framing(screen).Shows(CameraLimits.Of(map, _ => true, screen).Start, map.Sites));
        Assert.True(whole >= Campaign.Levels.Count - 1, $"{whole} of {Campaign.Levels.Count}");
    }

    [Theory, MemberData(nameof(Levels))]
    public void Neither_quests_nor_the_buttons_at_the_sides_cover_what_is_for_sale(int level)
    {
        var (map, screen) = (new LevelMap(Campaign.Levels[level]), new Vector2(720, 1280));
        if (map.Sites.Max(site => site.Plot.Row) > 3)
            return;
        var camera = CameraLimits.Of(map, _ => true, screen).Start.Seen(screen.X / screen.Y);
        foreach (var sign in map.Sites.Select(LotSigns.Upgrade).Concat(map.Plan.Attractions.Select(attraction => attraction.SignOn(map))))
        {
            var seen = camera.ToViewport(sign).AsVector2() * screen;
            Assert.True(seen.Y > 260, $"{seen} is behind the quests");
            Assert.True(seen.Y < 640 || seen.X < 608, $"{seen} is behind the buttons");
        }
    }

    [Theory, MemberData(nameof(Levels))]
    public void What_an_attraction_costs_is_in_the_start_view_and_its_window_finds_room_however_far_the_level_has_come(int level)
    {
        var map = new LevelMap(Campaign.Levels[level]);
        foreach (var (screen, newest, limits) in Cases(map).Where(view => view.Screen == new Vector2(720, 1280) || view.Screen == new Vector2(1600, 900)))
            foreach (var attraction in map.Plan.Attractions)
            {
                var seen = limits.Start.Seen(screen.X / screen.Y).ToViewport(attraction.SignOn(map));
                Assert.True(seen.X is > 0 and < 1 && seen.Y is > 0 and < 1, $"{attraction.Name} is at {seen} with {newest.Plot.Business} in {screen}");
                var place = attraction.Before.PlaceOn(map);
                var north = limits.Start with { Ground = limits.AreaOf(limits.Start).Clamp(limits.Start.Ground with { Y = -1000 }) };
                var foot = north.Seen(screen.X / screen.Y).ToViewport(place).Y * screen.Y;
                Assert.True(foot + 1000 * CanvasScale.For(screen) < screen.Y, $"{attraction.Name} has no room for its window with {newest.Plot.Business} in {screen}");
                var near = limits.Start with { Ground = limits.AreaOf(limits.Start).Clamp(new(place.X, place.Z)) };
                var aside = Math.Abs(near.Seen(screen.X / screen.Y).ToViewport(place).X - .5f) * screen.X;
                Assert.True(aside + 340 * CanvasScale.For(screen) < screen.X / 2, $"The window of {attraction.Name} reaches beyond the sides with {newest.Plot.Business} in {screen}");
            }
    }

    /// <summary>The highest window on a lot: one that also warns of a manager who will no longer do.</summary>
    [Theory, MemberData(nameof(Levels))]
    public void The_window_of_a_renovation_finds_room_above_the_newest_lot(int level)
    {
        var map = new LevelMap(Campaign.Levels[level]);
        foreach (var (screen, newest, limits) in Cases(map).Where(view => view.Screen == new Vector2(720, 1280) || view.Screen == new Vector2(1600, 900)))
        {
            var (hud, unit, foot) = (Framing.Hud(screen), CanvasScale.For(screen), Foot(limits.Start));
            var target = Popup(foot).GetTarget(limits.Start.Ground, Way(Vector2.UnitX), Way(Vector2.UnitY), limits.AreaOf(limits.Start));
            Assert.True(Popup(Foot(limits.Start with { Ground = target })).Max.Y < screen.Y, $"{newest.Plot.Business} in {screen}");

            Vector2 Foot(LevelView view) => view.Seen(screen.X / screen.Y).ToViewport(newest.Center).AsVector2() * screen;

            PopupFit Popup(Vector2 foot) => new(foot + new Vector2(-320, 50) * unit, foot + new Vector2(354, 1210) * unit,
                new Vector2(hud.Left, hud.Bottom) * unit, screen - new Vector2(hud.Right, hud.Top) * unit);

            Vector2 Way(Vector2 pixels) =>
                limits.Start.GroundAt((foot + pixels) / screen, screen.X / screen.Y) - limits.Start.GroundAt(foot / screen, screen.X / screen.Y);
        }
    }

    [Theory, MemberData(nameof(Levels))]
    public void No_pull_at_any_zoom_shows_where_the_land_ends_or_where_the_cars_come_from(int level)
    {
        var map = new LevelMap(Campaign.Levels[level]);
        var land = GroundView.Build(map).Bounds;
        foreach (var (screen, _, limits) in Cases(map))
            for (var distance = LevelView.Nearest; distance <= LevelView.Farthest; distance += (LevelView.Farthest - LevelView.Nearest) / 8)
                for (var degrees = 0; degrees < 360; degrees += 15)
                {
                    var view = limits.Start with { Distance = distance };
                    var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
                    view = view with { Ground = limits.AreaOf(view).Resist(new Vector2(sin, cos) * 300) };
                    var where = $"{view.Ground} from {distance} m at {screen}";
                    for (var corner = 0; corner < 4; corner++)
                    {
                        var seen = view.Seen(screen.X / screen.Y).Through(new(corner & 1, corner >> 1)).ToHeight(0)!.Value;
                        Assert.True(seen.X > land.Min.X && seen.X < land.Max.X && seen.Z > land.Min.Z && seen.Z < land.Max.Z, $"{seen} is seen from {where}");
                    }
                    // In a window that stands, the bar at the bottom is 200 units high.
                    var bar = Lying.Is(screen) ? 0 : 200 * CanvasScale.For(screen) / screen.Y;
                    for (var across = 0f; across <= 1; across += .1f)
                    {
                        var aboveBar = view.GroundAt(new(across, bar), screen.X / screen.Y);
                        Assert.True(aboveBar.Y < map.South || map.FromRoad(aboveBar.X, aboveBar.Y) > RoadCourse.HalfWidth, $"The road's end is seen from {where}");
                    }
                }
    }

    [Fact]
    public void The_eye_sinks_over_a_track_and_nowhere_else()
    {
        using var game = new Runtime();
        var map = LevelBuilder.Build(Robot.RandomPlans.ProvingGround(ActivityKind.Jump), dressed: false).Map;
        var view = CameraLimits.Of(map, _ => true, new(720, 1280), ZoomTilt.None).Start;
        var track = new Vector2(map.Sites[0].Center.X, map.Sites[0].Center.Z);
        Assert.True(HeightOver(track) < HeightOver(track + new Vector2(0, 40)) - 10);

        float HeightOver(Vector2 ground) => (view with { Ground = ground }).Pose.Position.Y;
    }
}
