using R3;

namespace Game;

/// <summary>
/// An event's own investor, who stands in front of the second lot. Over his head he has a clock with the gift that he will bring, and then the gift.
/// </summary>
public sealed class CurrencyInvestorFigure(SLevelEventCurrencyInvestor investor, CurrencyInvestorSettings settings, ICurrentLevel current, MAudio audio, Linker level)
{
    public void OnAwake()
    {
        var theme = CurrencyInvestorTheme.Of(settings.Currency);
        var figure = InvestorInfo.Create(current.Level, current.Level.Sites[1], theme.Look, RewardLooks.Of(settings.Currency).Icon);
        var kit = new Kit();
        var (timer, gift) = (kit.Timer(size: 34).At(Corner.Center, Corner.Bottom), kit.Icon(RewardLooks.Of(settings.Currency).Icon, 84).At(Corner.Center, Corner.Bottom, 0, 46));
        var glitter = Fx.Glitter(new(2.2f, 4, 2.2f));
        figure.Sign.Node.Add(gift, timer);
        figure.Node.Add(new Node("glitter") { glitter });
        figure.Clicked += () => investor.Tap().Detach();

        level.Own(investor.Rest.Remaining.Subscribe(left => timer.Text = left.TotalSeconds.FormatTimeMMSS()));
        level.Own(investor.Rest.State.Where(state => state != CountdownState.Idle).Subscribe(state =>
        {
            if (figure.Show(true))
                audio.PlayWorldSound(AudioEvent.InvestorShow);
            var isReady = state == CountdownState.Ended;
            figure.Pin.Node.ActiveSelf = isReady;
            timer.Node.ActiveSelf = gift.Node.ActiveSelf = !isReady;
            if (isReady)
                glitter.Play();
            else
                glitter.Stop();
        }));
    }
}
