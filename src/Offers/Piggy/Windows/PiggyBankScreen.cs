using LiveOps;
using R3;

namespace Offers;

/// <summary>The piggy bank: how full it is, what breaking it gives, and the larger ones that follow. It closes when the offer ends.</summary>
public sealed partial class PiggyBankScreen : Window
{
    PiggyBankOfferService _piggy;
    PiggyBankSale _sale;
    PiggyBankAnalytics _piggyAnalytics;
    GemBooster _booster;
    MAnalytics _analytics;
    MIAPRewardProvider _purchases;
    ClocksService _clocks;
    TipController _tips;
    MUI _ui;

    public override string WindowType => Detail is { Level: > 1 and var level } ? $"PiggyScreen_lvl_{level}" : "PiggyScreen_screen";
    public override QueuedEventType Queue { get; } = new(Urgency.Offer);

    public KitButton BuyButton => _buy;

    PiggyStateDetail? Detail => _piggy.Detail.CurrentValue;

    void Construct(PiggyBankOfferService piggy, PiggyBankSale sale, PiggyBankAnalytics piggyAnalytics, GemBooster booster, MAnalytics analytics, MIAPRewardProvider purchases,
        ClocksService clocks, TipController tips, MUI ui) =>
        (_piggy, _sale, _piggyAnalytics, _booster, _analytics, _purchases, _clocks, _tips, _ui) = (piggy, sale, piggyAnalytics, booster, analytics, purchases, clocks, tips, ui);

    protected override void OnAwakeInner()
    {
        _info.Clicked += () => _ui.ShowWindowByFade<PiggyBankInfoScreen>();
        _pet.Clicked += () =>
        {
            _bank.DoBankAnimation();
            ShowTip(_pet.Rect);
        };
        _buy.TakesMoney = true;
        _buy.Clicked += () => Buy().Detach();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        if (Detail is not { } detail)
            return;
        _piggyAnalytics.TrySendOpenedEvent(detail);
        var deal = PiggyBankSale.GetDeal(detail);
        if (_sale.GetProduct(detail) is { } product)
            _analytics.OnIAPInteraction(deal.Source, "Screen", product, deal.Offer, deal.Reported);
    }

    protected override void SubscribeEvents()
    {
        WhileOpen(_piggy.Detail.CombineLatest(_booster.Turned, (piggy, _) => piggy).Subscribe(Refresh));
        WhileOpen(_piggy.Detail.WhereNotNull().DistinctUntilChangedBy(detail => (detail.Level, IsLastBought(detail))).Subscribe(ShowLevels));
        WhileOpen(_clocks.Seconds.Subscribe(_ => ShowTimeLeft()));
    }

    static bool IsLastBought(PiggyStateDetail piggy) => PrefsManager.GetInt(PiggyKeys.LastBoughtPiggyLevel) == piggy.MaxLevel;

    void Refresh(PiggyStateDetail? piggy)
    {
        if (piggy is null)
        {
            CloseByFade();
            return;
        }
        _bank.UpdateView(piggy);
        _bar.UpdateView(piggy);
        _level.Text = LevelText(piggy.Level);
        var gems = GemsIn(piggy).GetIntAmount();
        _hint.SetText(piggy.Gems < piggy.Bundle.MinGems ? "new_piggy_empty" : "new_piggy_can_get_gem".ForAmount(gems), $"{gems:N0}");
        var product = _sale.GetProduct(piggy);
        _buy.Look = piggy.CanBuy && product is not null ? Look.Green : Look.Disabled;
        _buy.Text = product is null ? "store_closed_short" : "piggy_break".Localized(product.Price);
        ShowPackage(piggy);
        ShowTimeLeft();
    }

    void ShowTimeLeft()
    {
        _timer.Text = Detail?.TimeLeft(Clock)?.FormatTimeEV4Max2() ?? "";
        _timer.Node.ActiveSelf = _timer.Text.Length > 0;
    }

    async Task Buy()
    {
        if (Detail is not { CanBuy: true } detail)
        {
            ShowTip(_buy.Rect);
            return;
        }
        _purchases.SetRewardTarget(PiggyBankSale.GetDeal(detail), _bank.Node);
        var answer = (await _sale.Buy()).Answer;
        if (IsRunning && answer.Length > 0)
            _tips.ShowTip(answer, _buy.Rect);
    }

    void ShowTip(Rect owner)
    {
        if (Detail is { } detail)
            _tips.ShowTip(detail.Tip(), owner);
    }
}
