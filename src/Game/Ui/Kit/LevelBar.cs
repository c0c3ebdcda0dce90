using Engine;

namespace Game;

/// <summary>The level of the place and the way to the next, at the top of the screen.</summary>
public sealed class LevelBar : Component
{
    internal Label LevelLabel { get; init; }

    public Bar Bar { get; internal init; }
    public Image Star { get; internal init; }
    public Image Reward { get; internal init; }

    public int Level { set => LevelLabel.Text = $"{value}"; }
}

partial class Kit
{
    public LevelBar LevelBar(Sprite reward)
    {
        var bar = Bar(Tones.Gold, width: 605, height: 51).At(Corner.Left, 103);
        var label = Value("", Letters.Outlined(51, 0x9A4E06)).Fill(new(0, 10, 0, 0));
        var star = Icon(Game.Icon.Star, 139).At(Corner.Left, Corner.Center, 48, 2).With(label);
        var gift = Icon(reward, 114).At(Corner.Right, Corner.Center, -95, 8);
        var level = Make("level", new LevelBar { Bar = bar, LevelLabel = label, Star = star, Reward = gift }, 880, 99);
        level.Node.Add(new Image(Surfaces.Panel(Tones.Navy, 49.5f)));
        return level.With(bar, star, gift);
    }
}
