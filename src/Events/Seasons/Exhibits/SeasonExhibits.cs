using System.Numerics;
using Gallery;

namespace Events;

/// <summary>The decorations of all seasons side by side, and a level with them.</summary>
sealed class SeasonExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var (season, look) in SeasonLook.All)
        {
            yield return new("seasons", $"{season}-things".ToLowerInvariant(), game => Display(game, look));
            yield return new LevelExhibit("levels", $"{season}".ToLowerInvariant(), level => level.Get<SeasonService>().Begin(season));
            yield return new LevelExhibit("levels", $"{season}-roadside".ToLowerInvariant(), level =>
            {
                level.Get<SeasonService>().Begin(season);
                level.Get<MCamera>().CameraMover.SetTo(level.Get<ICurrentLevel>().Level.Map.Anchors.Seasonal.Position);
            });
        }
    }

    static void Display(Runtime game, SeasonLook look)
    {
        Prop[] things = [look.Centerpiece, .. look.Businesses, look.Lamp, .. look.Roofs];
        foreach (var (i, thing) in things.Index())
            game.Scenes.Active.Add(thing.Standing().At(i % 3 * 6.5f - 6.5f, thing == look.Lamp ? 1.2f : 0, i / 3 * 5 - 5));
        game.Scenes.Active.Add(new Prop("ground", mesh => mesh.Flat(Side.Lying(default, 90, 90), 0xF2C27A)).Standing());
        var (camera, rotation) = (new Node("camera") { new Camera { Lighting = Land.Nevada.Light } }, Rotations.Euler(40, 0));
        camera.Transform.SetPose(Vector3.Transform(Vector3.UnitZ, rotation) * 27 + new Vector3(0, .5f, -1.5f), rotation);
        game.Scenes.Active.Add(camera);
    }
}
