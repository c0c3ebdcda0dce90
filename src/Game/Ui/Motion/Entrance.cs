using System.Numerics;

namespace Game;

public static class Entrance
{
    /// <summary>Lets parts pop up one after the other. Those whose turn hasn't come aren't seen yet.</summary>
    /// <param name="interval">Seconds between two.</param>
    public static Sequence PopIn(this IReadOnlyList<Node> parts, float delay = .2f, float interval = .0228f, float duration = .32f)
    {
        var entrance = new Sequence().Unscaled();
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i].Transform;
            part.KillTweens();
            part.LocalScale = Vector3.Zero;
            entrance.Insert(delay + interval * i, part.ScaleTo(1, duration).FromAtStart(new Vector3(.5f)).Ease(Ease.OutBack));
        }
        return entrance;
    }
}
