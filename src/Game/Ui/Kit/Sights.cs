using System.Numerics;

namespace Game;

/// <summary>Helps windows that show a place of the game's world: the view of the place, and the parts that lie on it.</summary>
public static class Sights
{
    /// <param name="pitch">How steeply the camera looks down at the place, in degrees.</param>
    public static ModelView Outlook(this Kit _, Node place, Lighting light, float pitch, float field = 20) =>
        Kit.Make(place.Name, new ModelView(place) { Lighting = light, Pitch = pitch, FieldOfView = field });

    /// <summary>Shows as much from its lower to its upper edge in any window. A wider one sees more at the sides.</summary>
    public static void Look(this ModelView view, Vector3 middle, float metres) => (view.Middle, view.Width) = (middle, metres * view.Rect.Width / view.Rect.Height);

    /// <summary>Puts a part of the interface on a point of the place. The part has to be a child of the view.</summary>
    public static T On<T>(this T part, ModelView view, Vector3 point, float x = 0, float y = 0) where T : IPlaced
    {
        var seen = view.Seen(point);
        return part.At(Corner.Center, Corner.Center, seen.X + x, seen.Y + y);
    }

    /// <summary>A person in the place, seen from nearby, who repeats a gesture from time to time.</summary>
    public static Node Actor(this Kit _, PersonLook look, Vector3 at, float turn, float size, string gesture, Emotion mood)
    {
        var person = People.MakeCloseUp(look);
        person.Transform.SetPose(at, Rotations.Yaw(turn));
        person.Transform.LocalScale = new(size);
        person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
        person.Add(new Gesture(person.Require<Animator>(), gesture));
        return person;
    }

    public static Node Placed(this Node thing, float x = 0, float y = 0, float z = 0, float turn = 0, float scale = 1)
    {
        thing.Transform.SetPose(new(x, y, z), Rotations.Yaw(turn));
        thing.Transform.LocalScale = new(scale);
        return thing;
    }
}
