namespace Gallery;

/// <summary>The settings, and where they lead.</summary>
sealed class Settings : IExhibits
{
    const string Code = "CACTUSNEEDSWATER";

    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<SettingsPopup>();
        yield return Tab(1, "settings-info");
        yield return Tab(2, "settings-support");
        yield return new WindowExhibit(typeof(SelectLanguagePopup), nameof(SelectLanguagePopup), level =>
        {
            Languages.Offer();
            level.Get<MUI>().ShowWindowByFade<SelectLanguagePopup>();
        });
        yield return WindowExhibit.Of<RedeemCodePopup>();
        yield return new WindowExhibit(typeof(PromoCodePopup), nameof(PromoCodePopup), level => level.Get<PromoCodeController>().TryReceivePromoCode(Code, 100));
        yield return new WindowExhibit(typeof(RedeemCodePopup), "found-codes", level =>
        {
            level.Get<PromoCodeController>().TryReceivePromoCode(Code, 100);
            level.Get<MUI>().CloseWindow<PromoCodePopup>();
            level.Get<MUI>().ShowWindowByFade<RedeemCodePopup>();
        });
    }

    static Exhibit Tab(int index, string name) => WindowExhibit.Of<SettingsPopup>((popup, _) =>
    {
        popup.ContinueOpenByFade();
        popup.Node.All<Tabs>().Single().Node.All<Button>().ElementAt(index).Click();
    }, name);
}
