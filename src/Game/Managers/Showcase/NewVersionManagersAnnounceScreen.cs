namespace Game;

/// <summary>Shows the new legends side by side.</summary>
public sealed class NewVersionManagersAnnounceScreen : ManagerStageScreen<IReadOnlyList<ManagerCardConfig>>
{
    RowLayout _cards;

    protected override Node Build(Kit kit) => Frame(kit, "new_legendary_managers_announcer_header",
        _cards = kit.Row(Kit.WideGap).Sized(1240, 700).At(Corner.Center, 0, 170),
        kit.Text("new_legendary_managers_announcer_body", Letters.Outlined(60) with { Wrap = true }).Sized(1080, 320).At(Corner.Center, 0, -400));

    protected override void OnOpened()
    {
        base.OnOpened();
        Stage.Show(ManagerRarity.Legendary);
        foreach (var manager in Model)
        {
            var card = new Kit().ManagerCard<ManagerUINotFoundCard>(580);
            _cards.With(card);
            card.Initialize(manager);
        }
        _cards.Node.Children.PopIn(interval: .15f).OnComplete(() => Stage.CanContinue = true);
    }
}
