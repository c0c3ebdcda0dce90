using System.Numerics;

namespace Game;

/// <summary>The amount that was just collected rises and fades.</summary>
public static class IncomeParticle
{
    const float Duration = 1.1f, Height = 1.7f;

    /// <summary>Room enough that no amount shrinks.</summary>
    const float Widest = 600;

    /// <param name="text">The amount; or any other good news, such as what multiplies the income from now on.</param>
    public static void Play(Node parent, string text, Vector3 place, TextStyle? style = null)
    {
        var label = new Kit().Value(text, style ?? Letters.Outlined(54, 0x14521C) with { Color = Color.Hex(0x9CFF6A) });
        label.Rect.Width = Widest;
        var sign = WorldSign.Of(WorldObjectRenderType.IncomeParticle, label);
        sign.Place = place;
        parent.Add(sign.Node);
        label.Transform.LocalScale = new(.4f);
        _ = new Sequence(sign.Node)
            .Append(label.ScaleTo(1, .25f).Ease(Ease.OutBack))
            .Join(Tween.Between(0, Height, Duration, height => sign.Place = place + new Vector3(0, height, 0)).Ease(Ease.OutCubic))
            .Insert(Duration * .65, label.FadeTo(0, Duration * .35f))
            .OnComplete(sign.Node.Destroy);
    }
}
