using Gallery;

namespace Offers;

sealed class BourbonExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of("BourbonProgressOfferScreen", _ => { });
        yield return Of("BourbonProgressOfferScreen on sale", offer => offer.PutOnSale());
        yield return Of("BourbonProgressOfferScreen again", offer => offer.FillUp());
    }

    static Exhibit Of(string name, Action<BourbonOffer> prepare) => WindowExhibit.Of<BourbonProgressOfferScreen>((window, level) =>
    {
        level.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig(ManagersConfig.AlexCardID)!, 1, RewardSource.DebugMenu);
        level.Get<BourbonOffer>().Begin();
        prepare(level.Get<BourbonOffer>());
        window.OpenByFade();
    }, name);
}
