using Engine;

namespace Game;

partial class UIBuildingUnlockWindow
{
    UnlockBuyButton _buy;

    protected override Node Build(Kit kit) => kit.LotPopup(StationName, Model.Header(), Component.Node,
        kit.Building(Model, size: 520),
        _buy = kit.BuyButton("build").Sized(520, 170));
}
