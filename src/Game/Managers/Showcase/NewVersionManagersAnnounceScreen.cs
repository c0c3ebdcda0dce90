using Engine;

namespace Game;

/// <summary>Shows the new legends side by side.</summary>
public sealed class NewVersionManagersAnnounceScreen : ModeledWindow<IReadOnlyList<ManagerCardConfig>>
{
    ManagerStage _stage;
    RowLayout _cards;

    public override WindowType WindowType => WindowType.NewVersionManagersAnnounceScreen;
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    protected override Node Build(Kit kit) => _stage = kit.ManagerStage("new_legendary_managers_announcer_header",
        _cards = kit.Row(Kit.WideGap).Sized(1240, 700).At(Corner.Center, 0, 170),
        kit.Text("new_legendary_managers_announcer_body", Letters.Outlined(60) with { Wrap = true }).Sized(1080, 320).At(Corner.Center, 0, -400));

    protected override void OnAwakeInner() => _stage.Tap.Clicked += CloseByFade;

    protected override void OnOpened()
    {
        base.OnOpened();
        _stage.Show(ManagerRarity.Legendary);
        foreach (var manager in Model)
        {
            var card = new Kit().ManagerCard<ManagerUINotFoundCard>(580);
            _cards.With(card);
            card.Initialize(manager);
        }
        _cards.Node.Children.PopIn(interval: .15f).OnComplete(() => _stage.CanContinue = true);
    }

    protected override Tween FadeIn() => _stage.FadeIn();
    protected override Tween FadeOut() => _stage.FadeOut();
}
