using Engine;

namespace Game;

/// <summary>A bar that leads to a reward.</summary>
public sealed class Goal : Component
{
    internal Label Count { get; init; }
    internal Label RewardLabel { get; init; }

    public Bar Bar { get; internal init; }
    public string Reward { get => RewardLabel.Text; set => RewardLabel.Text = value; }

    public void Set(double amount, double of)
    {
        Bar.Value = of > 0 ? (float)(amount / of) : 1;
        Count.Text = $"{amount:0} / {of:0}";
    }
}

partial class Kit
{
    /// <summary>What comes next, how far it is, and what it gives.</summary>
    public Goal Goal(string caption, Sprite icon, string reward = "")
    {
        var letters = Letters.Caption(44, Letters.LightBrown);
        var count = Value("", letters);
        var bar = Bar(Tones.Sky, height: 73);
        bar.Node.Add(new LayoutItem { Stretch = true });
        var label = Value(reward, Letters.OnGold(51)).Fill(new(0, 12, 0, 0));
        bar.With(Icon(icon, 150).At(Corner.Right, Corner.Center, -48, 5).With(label));
        var captions = Row(0, Text(caption, letters), Space(), count);
        captions.Padding = new(11, 0, 150, 0);
        var column = Column(9, captions, bar);
        var goal = new Goal { Count = count, RewardLabel = label, Bar = bar };
        column.Node.Add(goal);
        return goal;
    }
}
