namespace Game;

/// <summary>The offers for commercials on a page, laid out as the level's variant says.</summary>
public sealed class UIScaleRewards(bool isOnDark, params ScaleRewardsConfig[] offers) : Component
{
    const float Width = 1232, Height = 220;

    ScaleRewardService _service;
    MUI _ui;
    LevelKeys _level;

    void Construct(ScaleRewardService service, MUI ui, LevelKeys level) => (_service, _ui, _level) = (service, ui, level);

    /// <summary>The pages of events have none.</summary>
    protected override void OnCreate()
    {
        if (!_level.IsCore)
            return;
        var kit = new Kit();
        this.With(kit.SectionHeader("scale_reward_section", isOnDark), _service.CurrentVariant == ScaleRewardsPlacementVariant.ScrollBanners
            ? kit.Carousel(Width, Height, [.. offers.Select(offer => Banner(kit, offer))])
            : kit.Row([.. offers.Select(offer => Tile(kit, offer))]));
    }

    /// <summary>While its amount can still grow, a tap leads to the popup that shows how.</summary>
    Node Tile(Kit kit, ScaleRewardsConfig offer)
    {
        var button = kit.ScaleRewardButton(offer, 360, 130);
        var cover = kit.TapArea().Fill().Free();
        cover.Clicked += () => _ui.ShowModeledWindowByFade<UIScaleRewardsProgressPopup, ScaleRewardsConfig>(offer, WindowOpenSource.Manual);
        var tile = kit.Card(Height - 30, kit.Icon(RewardLooks.Of(offer.Currency).Icon, 140), kit.Space(), button, cover);
        tile.Node.Add(new Cover(offer, cover));
        return tile;
    }

    static Node Banner(Kit kit, ScaleRewardsConfig offer) =>
        kit.Card(Height, kit.ScaleRewardsProgress(offer, 800).Grow(), kit.ScaleRewardButton(offer, 340, 140));

    sealed class Cover(ScaleRewardsConfig offer, Node cover) : ScaleRewardView(offer)
    {
        protected override void SetModel(ScaleRewardsModel model) => cover.ActiveSelf = model.IsGrowing;
    }
}

partial class Kit
{
    public UIScaleRewards ScaleRewards(params ScaleRewardsConfig[] offers) => ScaleRewards(isOnDark: false, offers);

    /// <param name="isOnDark">The page isn't of paper.</param>
    public UIScaleRewards ScaleRewards(bool isOnDark, params ScaleRewardsConfig[] offers)
    {
        var section = new UIScaleRewards(isOnDark, offers);
        Column().Node.Add(section);
        return section;
    }
}
