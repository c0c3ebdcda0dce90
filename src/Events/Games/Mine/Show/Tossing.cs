using System.Numerics;

namespace Events;

static class Tossing
{
    /// <summary>Throws something along an arc, and removes it where it lands.</summary>
    /// <param name="height">How far the arc rises above the straight line, in metres.</param>
    public static void Toss(this Node scene, Node thing, Vector3 from, Vector3 to, float height, float seconds, float delay = 0, float spin = 0, Action? landed = null)
    {
        scene.Add(thing);
        thing.Transform.LocalPosition = from;
        Tween.Between(0, 1, seconds, share =>
        {
            thing.Transform.LocalPosition = Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * share * (1 - share), 0);
            thing.Transform.LocalRotation = Rotations.Euler(spin * share, spin * .6f * share);
        }, thing.Transform).Delay(delay).Unscaled().OnComplete(() =>
        {
            thing.Destroy();
            if (scene.IsActive)
                landed?.Invoke();
        });
    }
}
