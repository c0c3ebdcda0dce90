namespace Game;

/// <summary>An amount such as "+ 40" that rises from a reward and fades, when more of the same reward has been added.</summary>
public sealed class MergeTip(Label amount) : Component
{
    const float Height = 130, Flight = .9f, Fading = .25f;

    /// <summary>Shows the tip in front of everything around the reward.</summary>
    public void RiseFrom(Node reward)
    {
        reward.Add(Node);
        _ = new Sequence(this).Unscaled()
            .Insert(0, amount.FadeTo(1, Fading).FromAtStart(0)).Insert(0, amount.SlideYTo(Height, Flight).FromAtStart(0).Ease(Ease.OutCubic))
            .Insert(Flight - Fading, amount.FadeTo(0, Fading))
            .OnComplete(Node.Destroy);
    }
}

partial class Kit
{
    /// <param name="added">The added amount as text.</param>
    public MergeTip MergeTip(string added)
    {
        var amount = Value($"+ {added}", Letters.Outlined(64) with { Color = Color.Hex(0xB8FF7A) }).Sized(300, 80).At(Corner.Center);
        return Make("added", new MergeTip(amount), 0, 0).At(Corner.Center).With(amount);
    }
}
