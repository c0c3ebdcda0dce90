using System.Numerics;

namespace Features;

/// <summary>Something that lies in a letter. Once taken, it stays there under a postmark.</summary>
sealed class RewardStamp(Reward reward, Image postmark) : RewardTap(reward)
{
    /// <summary>The stamp's height, against its width.</summary>
    public const float Height = 1.18f;

    public bool IsTaken { set => postmark.Node.ActiveSelf = value; }

    /// <summary>Pressed onto the paper, after the others. Until then, it isn't seen: it would lie large over its neighbours.</summary>
    public Tween Press(int place)
    {
        Transform.LocalScale = default;
        return new Sequence(this).Unscaled()
            .Insert(.07 * place, this.ScaleTo(1, .2f).FromAtStart(new Vector3(1.7f)).Ease(Ease.InQuad))
            .Append(this.PunchScale(-.06f, .2f, 5));
    }

    /// <summary>The postmark comes down on it.</summary>
    public Tween Take(int place)
    {
        IsTaken = true;
        postmark.Alpha = 0;
        return new Sequence(this).Unscaled()
            .Insert(.1 * place, postmark.FadeTo(1, .1f))
            .Join(postmark.ScaleTo(1, .13f).From(new Vector3(2)).Ease(Ease.InQuad))
            .Append(this.PunchScale(-.12f, .25f, 6));
    }
}

static partial class MailParts
{
    public static RewardStamp RewardStamp(this Kit kit, Reward reward, float width, float tilt)
    {
        var (look, height) = (RewardLooks.Of(reward), width * Features.RewardStamp.Height);
        var postmark = kit.Icon(MailSurfaces.Postmark).Sized(width * 1.12f, width * .645f).At(Corner.Center, width * .1f, width * .1f);
        postmark.Transform.LocalRotation = Rotations.Euler(0, 0, 14);
        var stamp = Make(look.Name, new RewardStamp(reward, postmark), width, height);
        stamp.Node.Add(new Image(MailSurfaces.Stamp(new(look.Rarity.Light, look.Rarity.Tones.Top), look.Rarity.Dark, 260, 260 * 1.18f)));
        stamp.Transform.LocalRotation = Rotations.Euler(0, 0, tilt);
        return stamp.With(
            kit.Icon(look.Icon, width * .58f).At(Corner.Center, 0, height * .085f),
            kit.Value(look.GetAmountText(reward), Letters.Outlined(width * .24f, look.Rarity.Dark)).Sized(width * .84f, height * .23f).At(Corner.Bottom, 0, height * .08f),
            postmark);
    }

    /// <summary>The sender looks out of his own stamp.</summary>
    /// <param name="rarity">Whose color it has; of any other name, the usual one.</param>
    public static Image SenderStamp(this Kit kit, Sprite portrait, float width, string rarity = "")
    {
        var look = Enum.TryParse(rarity, ignoreCase: true, out VaultBuffRarity known) ? known.Look : null;
        var window = Node.Ui("window").Fill(new(width * .09f)).With(kit.Icon(portrait, width * .94f).At(Corner.Bottom, 0, width * -.07f));
        window.Add(new Mask());
        var stamp = kit.Icon(MailSurfaces.Stamp(look?.Tones ?? new(0xFFE9A8, 0xFF9E4A), look?.Dark ?? 0x8A3E04, 250, 295)).Sized(width, width * 1.18f);
        return stamp.With(window);
    }
}
