using System.Numerics;

namespace Events.Tests;

public sealed class MainBuildingTests
{
    /// <summary>The news that each world has for new players comes first.</summary>
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void The_main_building_of_every_world_hears_who_taps_on_it_and_hides_nobody(string world)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Get<MSceneLoader>().LoadLevelEventLevel(player.Game.Root!.All<IEventLevel>().Single(level => level.Id == world));
        player.Game.EnterLevel();
        player.HearTheNews();

        var (house, taps) = (player.Get<ICurrentLevel>().Level.MainBuilding!, 0);
        house.Tapped += () => taps++;
        player.Tap(house.Middle);
        Assert.Equal(1, taps);

        // The two faces beside the building don't cover that of another manager either.
        var (map, screen) = (player.Get<ICurrentLevel>().Level.Map, new Vector2(720, 1280));
        var camera = CameraLimits.Of(map, _ => true, screen).Start.Seen(screen.X / screen.Y);
        var faces = See(EventManagersSign.PlaceBeside(house.Middle, map));
        Assert.DoesNotContain(map.Sites, site => See(LotSigns.Manager(site)) is var face && MathF.Abs(face.X - faces.X) < 54 && MathF.Abs(face.Y - faces.Y) < 86);

        Vector2 See(Vector3 place) => camera.ToViewport(place).AsVector2() * screen;
    }
}
