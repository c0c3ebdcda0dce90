using System.Numerics;

namespace Offers.Tests;

public class PosterTests
{
    [Fact]
    public void In_a_wide_window_the_scene_stands_left_and_the_price_right_and_both_find_back()
    {
        using var game = new Runtime();
        var (kit, canvas) = (new Kit(), Node.Ui("canvas"));
        canvas.Add<Canvas>();
        game.Scenes.Active.Add(canvas);
        var (scene, price) = (Node.Ui("scene").Sized(Poster.Width, 1200).At(Corner.Top, 0, -330), kit.Button(Look.Green, "buy").Sized(800, 200).At(Corner.Bottom, 0, 60));
        canvas.Add(kit.Poster(new("title", "joke", 0), PosterParts.Backdrop("wall", _ => { }), scene, price));
        var places = new List<(Vector2 Scene, Vector2 Price)>();
        foreach (var (width, height) in new[] { (720, 1280), (1600, 900), (1024, 768), (720, 1280) })
        {
            game.Screen.Resize(width, height);
            game.Step();
            places.Add((Hand.PlaceOf(scene.Rect), Hand.PlaceOf(price.Rect)));
        }
        Assert.Equal(places[0], places[3]);
        Assert.Equal((360f, 360f), (places[0].Scene.X, places[0].Price.X));
        foreach (var (seen, width) in new[] { (places[1], 1600), (places[2], 1024) })
            Assert.True(seen.Scene.X < width / 2 && width / 2 < seen.Price.X && seen.Price.X < width);
    }

    [Fact]
    public void The_world_rests_behind_a_poster_that_fills_the_screen_and_is_back_as_soon_as_it_fades()
    {
        using var player = new Newcomer();
        var (runtime, world) = (player.Game.Runtime, player.Get<MCamera>().WorldCamera);
        runtime.Screen.Resize(720, 1280);
        var poster = player.Get<MUI>().ShowWindowByFade<VipWindow>();
        Assert.True(IsDrawnAfter(.1));
        Assert.False(IsDrawnAfter(1));
        // In a window of this shape, the world is seen at both sides.
        runtime.Screen.Resize(728, 1280);
        Assert.True(IsDrawnAfter(.1));
        runtime.Screen.Resize(720, 1280);
        Assert.False(IsDrawnAfter(.1));
        poster.CloseByFade();
        Assert.True(IsDrawnAfter(.04));

        bool IsDrawnAfter(double seconds)
        {
            player.Game.Play(seconds);
            return world.Enabled;
        }
    }
}
