using LiveOps;

namespace Offers;

/// <summary>How full the piggy bank is: pink up to the mark from which it can be bought, green beyond, with the gems riding on its tip.</summary>
public sealed class PiggyMilestoneBar(Bar bar, Node badge, Amount collected, Node threshold, Label minimum, Label capacity) : Component
{
    static readonly Tones Pink = new(0xFFA9C6, 0xEC5C94);

    public void UpdateView(PiggyStateDetail piggy)
    {
        var (least, most) = (piggy.Bundle.MinGems, Math.Max(1, piggy.Bundle.MaxGems));
        var isFull = piggy.Gems >= most;
        (bar.Value, bar.Tones) = ((float)piggy.Gems / most, piggy.Gems >= least ? Tones.Green : Pink);
        collected.Text = piggy.Gems > most ? $"<color=#FFE45C>{piggy.Gems:N0}</color>/{most:N0}" : $"{piggy.Gems:N0}";
        minimum.Text = $"{least:N0}";
        capacity.SetText(isFull ? "new_piggy_max" : $"{most:N0}");
        threshold.ActiveSelf = !isFull;
        Place(threshold, (float)least / most, margin: 0);
        Place(badge, bar.Value, margin: 130);
    }

    void Place(Node part, float share, float margin)
    {
        var half = bar.Rect.Width / 2;
        part.Rect.AnchoredPosition = part.Rect.AnchoredPosition with { X = Math.Clamp((share * 2 - 1) * half, margin - half, half - margin) };
    }
}

static partial class PiggyParts
{
    public static PiggyMilestoneBar PiggyMilestoneBar(this Kit kit, float width)
    {
        var bar = kit.Bar(Tones.Green, width: width, height: 58).At(Corner.Center, 0, -10);
        var collected = kit.Amount(Icon.Gem, size: 44, style: Letters.Outlined(44));
        var badge = Picture(Surfaces.Panel(Tones.Navy, 34, shadow: false), 0, 68).At(Corner.Center, 0, 62).With(collected);
        badge.Node.Add(new RowLayout { Padding = new(20, 0) });
        badge.Node.Add(new SizeFitter { Height = false });
        var (minimum, capacity) = (Mark(), Mark());
        var threshold = Picture(Surfaces.Panel(Tones.White, 5, width: 4, shadow: false), 12, 66).At(Corner.Center, 0, -10)
            .With(minimum.At(Corner.Center, 0, -62));
        return Make("milestones", new PiggyMilestoneBar(bar, badge, collected, threshold, minimum, capacity), width, 190)
            .With(bar, threshold, capacity.At(Corner.Right, 45, -72), badge);

        Label Mark() => kit.Value("", Letters.Value(40, Letters.LightBrown)).Sized(130, 52);
    }
}
