namespace Game;

/// <summary>Remembers which of the common codes the player has used, and which he has found on his way.</summary>
public sealed class PromoCodeController(AllPromoContainer promos, MUI ui, QuestEvents questEvents, Runtime game) : IPromoCodeController
{
    readonly ListWrapper<string> _used = PrefsManager.GetRecord<ListWrapper<string>>(PrefKeys.PromoUsedKey);
    readonly ListWrapper<string> _received = PrefsManager.GetRecord<ListWrapper<string>>(PrefKeys.PromoReceivedKey);

    public IEnumerable<PromoData> ReceivedPromoCodes => promos.AllPromos.Where(promo => _received.List.Contains(promo.Promo));

    public PromoData? GetPromo(string code) => promos.GetPromo(code);

    public bool IsUsed(PromoData promo) => _used.List.Contains(promo.Promo);

    public void Use(PromoData promo)
    {
        _used.List.Add(promo.Promo);
        PrefsManager.SetRecord(PrefKeys.PromoUsedKey, _used);
    }

    /// <summary>With some luck the player finds a code that he hasn't found yet.</summary>
    /// <param name="probability">In percent.</param>
    public void TryReceivePromoCode(string code, int probability)
    {
        if (GetPromo(code) is not { } promo || _received.List.Contains(code) || game.Random.Range(0, 100) >= probability)
            return;
        PrefsManager.SetString(PrefKeys.PromoCodeLastReceivedKey, code);
        _received.List.Add(code);
        PrefsManager.SetRecord(PrefKeys.PromoReceivedKey, _received);
        ui.ShowModeledWindowByFade<PromoCodePopup, PromoData>(promo);
        questEvents.OnNewPromoCodeReceived(code);
    }
}
