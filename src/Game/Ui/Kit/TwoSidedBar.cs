namespace Game;

/// <summary>A bar on which gains are seen twice: a pale bar runs ahead, and the bright one follows.</summary>
public sealed class TwoSidedBar(Bar ahead, Bar bar) : Component
{
    /// <summary>Seconds for the whole length, and before the bright bar sets off.</summary>
    const float FullFillDuration = 1.5f, FrontDelay = .25f;

    public void UpdateImmediate(double amount, double of)
    {
        Stop();
        bar.Set(amount, of, " / ");
        ahead.Value = bar.Value;
    }

    /// <summary>Runs to the new value. When that is 0, a full bar has begun anew, so it runs to its end first.</summary>
    public async Task AnimateProgress(double amount, double of)
    {
        Stop();
        var before = bar.Value;
        bar.Set(amount, of, " / ");
        var after = bar.Value;
        bar.Value = before;
        if (!await Run(after > 0 ? after : 1) || after > 0)
            return;
        ahead.Value = bar.Value = 0;
    }

    void Stop()
    {
        ahead.Transform.KillTweens();
        bar.Transform.KillTweens();
    }

    Tween Run(float to)
    {
        _ = Move(ahead, to).Unscaled();
        return Move(bar, to).Delay(FrontDelay).Unscaled();
    }

    static Tween<float> Move(Bar bar, float to) => bar.MoveTo(to, Math.Max(0, to - bar.Value) * FullFillDuration).Ease(Ease.InOutCubic);
}

partial class Kit
{
    public TwoSidedBar TwoSidedBar(Tones tones, float width = 600, float height = 62)
    {
        var ahead = Bar(Tones.White, width: width, height: height);
        var bar = Bar(tones, width: width, height: height).Fill();
        // The pale bar below brings the groove for both.
        bar.Node.Get<Image>()!.Enabled = false;
        var both = new TwoSidedBar(ahead, bar);
        ahead.Node.Add(both);
        return both.With(bar);
    }
}
