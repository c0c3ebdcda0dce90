namespace Game;

/// <summary>The present star level, and the progress towards the next one, at the top of the screen.</summary>
public sealed class LevelBar : Component
{
    const int MostNotches = 16;

    internal Image Notches { get; init; }
    internal Label LevelLabel { get; init; }

    public TwoSidedBar Bar { get; internal init; }
    public Image Star { get; internal init; }
    public Image Reward { get; internal init; }

    public int Level { set => LevelLabel.Text = $"{value}"; }

    /// <summary>A notch for each star, as long as they can be told apart.</summary>
    public void ShowSteps(int count) => Notches.Sprite = Surfaces.Notches(count <= MostNotches ? count : 1);
}

partial class Kit
{
    public LevelBar LevelBar(Sprite reward)
    {
        var bar = TwoSidedBar(Tones.Gold, width: 605, height: 58).At(Corner.Left, 103);
        var notches = Make("notches", new Image { TakesTaps = false }).Fill(new(5.5f));
        // Over the fill, and under the numbers.
        bar.Node.Children[^1].Add(notches);
        notches.Node.SiblingIndex = 1;
        var label = Value("", Letters.OnGold(51)).Fill(new(0, 10, 0, 0));
        var star = Icon(Art.Icon.Star, 139).At(Corner.Left, Corner.Center, 48, 2).With(label);
        var gift = Icon(reward, 114).At(Corner.Right, Corner.Center, -95, 8);
        var level = Make("level", new LevelBar { Bar = bar, Notches = notches, LevelLabel = label, Star = star, Reward = gift }, 880, 99);
        level.Node.Add(new Image(Surfaces.Panel(Tones.Navy, 49.5f)));
        return level.With(bar, star, gift);
    }
}
