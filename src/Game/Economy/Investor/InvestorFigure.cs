using R3;

namespace Game;

/// <summary>The investor whom the player sees and hears by the road.</summary>
public sealed class InvestorFigure(SInvestor investor, ICurrentLevel current, MAudio audio, AdBreaks ads, Linker level)
{
    InvestorInfo _figure;

    /// <summary>The sign over the investor's head, which is there as long as he is.</summary>
    public Node Pin => _figure.Pin.Node;

    public void OnAwake()
    {
        _figure = InvestorInfo.Create(current.Level, current.Level.Sites[0], Sterling.Look, current.Level.Plan.Money.Purse);
        _figure.Clicked += investor.Tap;
        investor.Skipped += OnSkipped;
        level.Own(investor.IsHidden.Subscribe(_ => Refresh()));
        level.Own(investor.State.Subscribe(state =>
        {
            if (Refresh())
                audio.PlayWorldSound(state == InvestorState.Away ? AudioEvent.InvestorHide : AudioEvent.InvestorShow);
        }));
    }

    bool Refresh() => _figure.Show(investor.State.CurrentValue != InvestorState.Away && !investor.IsHidden.CurrentValue);

    void OnSkipped() => ads.After(AdMoment.InvestorIgnored).Detach();
}
