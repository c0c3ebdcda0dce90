namespace Game;

/// <summary>Turns a code into gems: one that the player types, or one that he has found.</summary>
public sealed partial class RedeemCodePopup : Window
{
    PromoCodeController _common;
    IPromoCodeController[] _families;
    RewardService _rewards;
    TipController _tips;
    MUI _ui;

    public override string WindowType => "PromoCode";
    public override bool Temporary => true;

    IEnumerable<PromoData> Found => _common.ReceivedPromoCodes.Where(promo => !_common.IsUsed(promo));

    void Construct(PromoCodeController common, PersonalPromoCodeController personal, RewardService rewards, TipController tips, MUI ui) =>
        (_common, _families, _rewards, _tips, _ui) = (common, [common, personal], rewards, tips, ui);

    protected override void OnAwakeInner()
    {
        _submit.Clicked += RedeemTyped;
        _code.Entered += _ => _submit.Click();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _code.IsFocused = true;
    }

    void RedeemTyped()
    {
        if (TryRedeem(_code.Text, _submit))
        {
            CloseByFade();
            return;
        }
        _tips.ShowTip("Invalid PromoCode", _submit.Rect, TipDirection.Down);
        _code.IsFocused = true;
    }

    /// <summary>The code is used up in the same save in which its gems are given.</summary>
    bool TryRedeem(string code, Node from)
    {
        foreach (var family in _families)
            if (family.GetPromo(code) is { } promo && !family.IsUsed(promo))
            {
                PrefsManager.Together(() =>
                {
                    family.Use(promo);
                    _rewards.ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, promo.Amount, RewardSource.PromoCode), from, sourceType: code).Detach();
                });
                Celebrate();
                return true;
            }
        return false;
    }

    /// <summary>Throws confetti over everything: the window may close at once.</summary>
    void Celebrate()
    {
        const float seconds = 4;
        var place = _ui.Overlay.Rect.From(_submit.Rect, _submit.Rect.Center);
        var confetti = new Kit().Effect(Ambience.Confetti(600)).At(Corner.Center, place.X, place.Y).Node;
        _ui.Overlay.Add(confetti);
        Tween.After(seconds, confetti.Destroy).For(confetti).Unscaled();
    }
}
