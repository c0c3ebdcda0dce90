using Engine;

namespace Game;

/// <summary>Belongs to a thing that comes to its place before the player's eyes, when he sees that place for the first time.</summary>
sealed class Arrival : Component
{
    /// <summary>Seconds from one to the next, so that the eye can follow.</summary>
    const float Apart = .14f;

    /// <summary>All of a level, one after the other.</summary>
    /// <param name="wait">Seconds until the first; nothing of them is seen before.</param>
    public static void PlayAll(Level level, float wait)
    {
        var steps = level.Node.All<Arrival>().Select((thing, i) => ObjectAnimation.FallWithBounce(thing.Node).After(i == 0 ? wait : Apart));
        new ObjectAnimator([.. steps]).Play(level.Token).Detach();
    }
}
