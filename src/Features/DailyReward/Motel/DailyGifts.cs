using static Engine.Finish;

namespace Features;

/// <summary>How the gift of the day stands on its doorstep. What has no model of its own shows its icon.</summary>
static class DailyGifts
{
    static readonly Finish Cup = Satin(0xFFF4DF), Band = Satin(0xE8392F), Rim = Satin(0xFFFFFF), Glass = Satin(0xD8681A), Wood = Satin(0xE08A3C), Steel = Paint(0xB9C6DA);

    static readonly Dictionary<RewardId, Trinket> Models = new()
    {
        // A paper cup full of gems: coffee to go, in its expensive form.
        [RewardId.CurrencyGem] = new("cup of gems", mesh =>
        {
            mesh.Lathe(new(0, -.9f, 0), [(.46f, 0), (.5f, .05f), (.56f, .42f), (.66f, 1.02f), (.7f, 1.24f), (.76f, 1.27f), (.76f, 1.36f), (.68f, 1.36f)],
                [Cup, Cup, Band, Cup, Rim, Rim, Rim], 32, cap: 0x1E6FD6);
            for (var i = 0; i < 9; i++)
                using (mesh.At(MathF.Cos(i * 2.4f) * (i > 5 ? .2f : .48f), i > 5 ? .72f : .5f, MathF.Sin(i * 2.4f) * (i > 5 ? .2f : .48f), i * 50, roll: i * 37 % 40 - 20))
                    mesh.Gem(default, .42f, i % 2 == 0 ? 0x2E9BFF : 0x5CCBFF);
        }),
        [RewardId.CurrencyBourbon] = new("bottle", mesh => mesh
            .Lathe(new(0, -1, 0), [(.4f, 0), (.47f, .06f), (.47f, 1f), (.4f, 1.2f), (.2f, 1.42f), (.17f, 1.56f), (.17f, 1.84f), (.21f, 1.86f), (.21f, 1.94f)],
                [Satin(0xC8560E), Glass, Satin(0xF08A2A)], 26)
            .Lathe(new(0, -.74f, 0), [(.482f, 0), (.482f, .58f)], [Rim], 26, Caps.None)),
        [RewardId.CurrencyHammer] = new("hammer", mesh => mesh
            .Lathe(new(0, -1, 0), [(.13f, 0), (.16f, .06f), (.12f, .4f), (.13f, .9f), (.09f, 1.5f), (.1f, 2f)], [Band, Band, Wood], 16)
            .Box(new(0, .82f, 0), new(.36f, .42f, .34f), Steel, .06f)
            .Axle(new(.36f, 1.03f, 0), .2f, .36f, Steel, 20, .04f).Axle(new(.58f, 1.03f, 0), .25f, .2f, Steel, 20, .05f), Roll: -18),
    };

    public static Sprite Of(this Portraits pictures, Reward reward) =>
        Models.TryGetValue(reward.ID, out var model) ? pictures.Of(model) : RewardLooks.Of(reward).Icon;
}
