using System.Numerics;

namespace Stories;

/// <summary>A place of the campaign with people who hold still, seen through the bars of a scene.</summary>
sealed class FilmSet
{
    const uint Dusk = 0x0E1230;
    const float BarHeight = 176;

    readonly Node _actors = new("actors");
    readonly Camera _eye;

    public FilmSet(Runtime game, LevelPlan plan)
    {
        var level = LevelBuilder.Build(plan);
        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = BuildingLook.Renovated;
        _eye = new() { Lighting = plan.Light };
        game.Scenes.Active.Add(level.Node);
        game.Scenes.Active.Add(new Node("eye") { _eye });
        game.Scenes.Active.Add(_actors);
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        game.Scenes.Active.Add(canvas);
        foreach (var edge in new[] { Corner.Top, Corner.Bottom })
        {
            var bar = Node.Ui("bar").Sized(9000, BarHeight).At(edge);
            bar.Add(new Image { Color = Color.Hex(Dusk), TakesTaps = false });
            canvas.Add(bar);
        }
    }

    /// <summary>
    /// Points the camera, and has to be called first. All places are then measured from the middle: metres to the right, up, and towards the
    /// viewer. A turn of 0 degrees looks away from him.
    /// </summary>
    /// <param name="middle">The place on the ground that the camera looks at.</param>
    /// <param name="height">The height above it at which the camera looks.</param>
    public void Film(Vector3 middle, float yaw, float distance, float pitch, float height, float fieldOfView = 30)
    {
        _actors.Transform.SetPose(middle, Rotations.Yaw(yaw));
        var rotation = Rotations.Euler(pitch, yaw);
        _eye.Lens = new(fieldOfView, .5f, 600);
        _eye.Transform.SetPose(middle + new Vector3(0, height, 0) + Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
    }

    /// <summary>Shows somebody in the middle of a movement. At 180 degrees he looks south, to where the camera mostly is.</summary>
    public void Play(PersonLook look, Stance stance, Emotion mood, Vector3 place, float yaw)
    {
        var person = new Node(look.Name) { new Figure(look, fine: true).Build(), new FaceEmotionController(new FaceEmotionLibrary(mood)) };
        Actor.Play("pose", .2f, false, _ => stance).Freeze(person, 0);
        person.Add(new GroundShadow { Box = new(new(-.3f, 0, -.26f), new(.3f, 1.55f, .26f)) });
        (person.Transform.LocalScale, person.Transform.LocalPosition, person.Transform.LocalRotation) = (new(Physique.Scale), place, Rotations.Yaw(yaw));
        _actors.Add(person);
        person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
    }

    public static Emotion Feel(Emotion mood, params BlendShapeWeight[] more) => new(mood.Id + string.Concat(more), [.. mood.Weights, .. more]);
}
