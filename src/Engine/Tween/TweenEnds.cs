namespace Engine;

/// <summary>Ends the tweens that something has, where they are or at their ends.</summary>
public static class TweenEnds
{
    /// <summary>Those of the place: moves, turns and scales.</summary>
    public static void KillTweens(this Transform transform, bool completes = false) => End(transform, completes);

    /// <summary>Those of the component itself, such as fades.</summary>
    public static void KillTweens(this Component component, bool completes = false) => End(component, completes);

    static void End(object target, bool completes)
    {
        var tweens = Runtime.Current.Tweens;
        if (completes)
            tweens.Complete(target);
        else
            tweens.Kill(target);
    }
}
