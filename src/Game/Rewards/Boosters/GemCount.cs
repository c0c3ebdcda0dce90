using R3;

namespace Game;

/// <summary>Writes a number of gems anew whenever a booster begins or ends, so that the player reads what he gets.</summary>
sealed class GemCount(Action write) : Component
{
    GemBooster _booster;

    void Construct(GemBooster booster) => _booster = booster;

    protected override void OnCreate() => Own(_booster.Turned.Subscribe(_ => write()));
}

public static class GemCounts
{
    /// <param name="write">Writes the number: now, and whenever a gem booster begins or ends.</param>
    public static T Counting<T>(this T part, Action<T> write) where T : Component
    {
        write(part);
        part.Node.Add(new GemCount(() => write(part)));
        return part;
    }
}

partial class Kit
{
    /// <summary>How much of a reward the player gets.</summary>
    public Label AmountOf(Reward reward, TextStyle style) => Value("", style).Counting(label => label.Text = RewardLooks.Of(reward).GetAmountText(reward));
}
