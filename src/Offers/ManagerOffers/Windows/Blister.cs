using SkiaSharp;

namespace Offers;

static class Blisters
{
    public const float Size = 286;

    static readonly Sprite Bubble = new("blister", new(Size, Size, canvas =>
    {
        using var shape = Shape.Box(0, 0, Size, Size, 54);
        canvas.Shadow(shape, 10, 10, .4f);
        canvas.Outline(shape, 7);
        canvas.Fill(shape, 0x7FD8FF, 0x2478E8);
        canvas.Line(Shape.Box(10, 10, Size - 20, Size - 20, 46), 7, 0xFFFFFF);
    }) { Bleed = new(30) });

    static readonly Sprite Foil = new("blister foil", new(Size, Size, canvas =>
    {
        using var shape = Shape.Box(14, 14, Size - 28, Size - 28, 42);
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.Fill(Shape.Path($"M{Size * .5f} 0 H{Size * .74f} L{Size * .24f} {Size} H0 Z"), 0xFFFFFF, .26f);
        canvas.Fill(Shape.Path($"M{Size * .82f} 0 H{Size * .9f} L{Size * .4f} {Size} H{Size * .32f} Z"), 0xFFFFFF, .22f);
    }));

    /// <summary>An accessory in its own bubble, and how many of it. A tap says what it is.</summary>
    public static Node Blister(this Kit kit, Reward reward)
    {
        var look = RewardLooks.Of(reward);
        Node thing = reward.ID switch
        {
            RewardId.CurrencyGem => kit.Ware(GemWares.Cup, 210),
            RewardId.CurrencyBourbon => kit.Ware(BourbonWares.One, 200),
            _ when BaseLootBoxConfig.Find(reward) is { Look.Model: var chest } => kit.Ware(new(chest.Name, chest.BuildClosed, 20, 18) { Stands = true, Lighting = ChestModel.Light }, 220),
            _ => kit.Icon(look.Icon, 200).Node,
        };
        return Picture(Bubble, Size, Size).Telling(reward).With(thing.At(Corner.Bottom, 0, 62), Picture(Foil, Size, Size).Fill(),
            kit.AmountOf(reward, Letters.Outlined(Size * .24f, 0x123C8A)).Sized(Size - 20, Size * .3f).At(Corner.Bottom, 0, 8)).Node;
    }
}
