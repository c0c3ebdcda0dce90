using System.Numerics;

namespace Gallery;

/// <summary>People with names in close-up, the crowd on the street, and everything they can do.</summary>
sealed class Characters : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var look in Cast.All)
            yield return new("cast", look.Name.ToLowerInvariant(), game => CloseUp(game, look));
        yield return new("people", "drivers", game => Street(game, Crowd.Drivers, 6));
        yield return new("people", "workers", game => Street(game, [.. Buildings.All.SelectMany(building => Crowd.Workers(building.Accent).Take(2))], 8));
        foreach (var trigger in new Animator(People.Controller).Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger))
            yield return new("moves", "move-" + trigger.Name.ToLowerInvariant(), game => Act(game, trigger.Name));
    }

    static void CloseUp(Runtime game, PersonLook look)
    {
        const float size = 4;
        var person = People.MakeCloseUp(look);
        person.Transform.LocalScale = new(size);
        person.Transform.LocalRotation = Rotations.Yaw(180);
        game.Scenes.Active.Add(person);
        person.Get<FaceEmotionController>()!.SetEmotionImmediate(look.Mood.Id);
        View(game, new(0, .98f * size, 0), 1.3f * size, new(0, .04f, 1), Lighting.Portrait);
    }

    static void Street(Runtime game, IReadOnlyList<PersonLook> looks, int columns)
    {
        for (var i = 0; i < looks.Count; i++)
        {
            var person = People.Make(looks[i]);
            person.Transform.LocalPosition = new((i % columns - (columns - 1) / 2f) * 1.4f, 0, i / columns * -2.4f);
            person.Transform.LocalRotation = Rotations.Yaw(180);
            game.Scenes.Active.Add(person);
            person.Get<Animator>()!.SetInt("IdleRandom", i % 6);
        }
        View(game, new(0, .9f, (looks.Count / columns - 1) * -1.2f), columns * 1.55f, new(0, .8f, 1), Lighting.Display);
    }

    static void Act(Runtime game, string trigger)
    {
        var person = People.Make(Cast.Gus);
        person.Transform.LocalRotation = Rotations.Yaw(150);
        game.Scenes.Active.Add(person);
        person.Get<Animator>()!.SetTrigger(trigger);
        View(game, new(0, 1, 0), 3.2f, new(0, .3f, 1), Lighting.Display);
    }

    static void View(Runtime game, Vector3 target, float width, Vector3 towardsCamera, Lighting lighting)
    {
        const float fieldOfView = 20;
        var aspect = MathF.Min(1, game.Screen.Size.X / game.Screen.Size.Y);
        var camera = new Node("camera")
        {
            new Camera { Lens = new(fieldOfView, 1, 300), Lighting = lighting, Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0x7FA8E8) },
        };
        var direction = Vector3.Normalize(towardsCamera);
        camera.Transform.SetPose(target + direction * width / aspect / 2 / MathF.Tan(float.DegreesToRadians(fieldOfView / 2)), Rotations.Look(-direction));
        game.Scenes.Active.Add(camera);
    }
}
