using LiveOps;
using R3;

namespace Offers;

/// <summary>Two parking meters that pay the player every day, for a week or for a month.</summary>
public sealed partial class GemPassWindow : Window
{
    /// <summary>The name of this window in the backend's rules.</summary>
    const string Context = "GemPass";

    DailyPasses _passes;
    OfferTriggerService _triggers;

    public override string WindowType => "GemPassPopup";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);
    public override bool Temporary => true;

    void Construct(DailyPasses passes, OfferTriggerService triggers) => (_passes, _triggers) = (passes, triggers);

    protected override void OnOpened()
    {
        base.OnOpened();
        _triggers.Tell(TriggerType.EventOpen, new(Context, 1));
    }

    protected override void SubscribeEvents() =>
        WhileOpen(_passes.GemWeek.DaysLeft.CombineLatest(_passes.GemMonth.DaysLeft, (week, month) => (week, month)).Subscribe(_ => ShowDials()));
}
