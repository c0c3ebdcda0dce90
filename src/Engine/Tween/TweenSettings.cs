namespace Engine;

/// <summary>What can be said about every tween, in any order, where it is made.</summary>
public static class TweenSettings
{
    /// <summary>Waits before it begins.</summary>
    public static T Delay<T>(this T tween, double seconds) where T : Tween
    {
        tween.Delay = Ticks.FromSeconds(seconds);
        return tween;
    }

    public static T Repeat<T>(this T tween, int times, Loop loop = Loop.Restart) where T : Tween
    {
        (tween.Rounds, tween.Looping) = (times, loop);
        return tween;
    }

    /// <summary>Goes on until it is killed.</summary>
    public static T Forever<T>(this T tween, Loop loop = Loop.Restart) where T : Tween => tween.Repeat(-1, loop);

    /// <summary>Goes on while the game's time stands still.</summary>
    public static T Unscaled<T>(this T tween) where T : Tween => tween.On(TweenClock.Unscaled);

    public static T On<T>(this T tween, TweenClock clock) where T : Tween
    {
        tween.Clock = clock;
        return tween;
    }

    /// <summary>Makes it one of the target's, to be ended with it.</summary>
    public static T For<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    /// <summary>Ends it when the node is deactivated, at its end or where it is, and kills it when the node is destroyed.</summary>
    public static T Link<T>(this T tween, Node node, bool completes = false) where T : Tween
    {
        tween.LinkTo(node, completes);
        return tween;
    }

    /// <summary>Called when the delay is over.</summary>
    public static T OnStart<T>(this T tween, Action call) where T : Tween
    {
        tween.AtStart = call;
        return tween;
    }

    /// <summary>Called at the end, unless killed before. A later call takes the place of an earlier one.</summary>
    public static T OnComplete<T>(this T tween, Action call) where T : Tween
    {
        tween.AtComplete = call;
        return tween;
    }

    /// <summary>Called at every end, the normal one too.</summary>
    public static T OnKill<T>(this T tween, Action call) where T : Tween
    {
        tween.AtKill = call;
        return tween;
    }
}
