namespace Game;

/// <summary>What a manager brings, a row for each thing: his profit first, then his abilities.</summary>
public sealed class ManagerStatsPanel(Kit kit, bool isNarrow) : Component
{
    /// <param name="showsNext">What grows is shown with its value at the next level.</param>
    public void Show(ManagerCard card, IManagerLevelCurve curve, bool showsNext)
    {
        var manager = card.Config;
        var sentence = (isNarrow ? Letters.Paragraph(38, Letters.LightBrown) : Letters.Caption(46, Letters.LightBrown)) with { Align = TextAlign.Left };
        Node.Holding([
            Growing(manager.IsForSpeed ? Icon.Speed : Icon.Profit, manager.UpgradeableAbilityText, level => curve.GetManagerProfitMultiplier(level, manager)),
            .. manager.Abilities.Select(ability => ability is StationsBoostAbility boost
                ? Growing(Icon.Bolt, "profit_stations_description".Localized(Names(boost.Types)), curve.GetStationBoostMultiplier)
                : kit.Card(143, kit.Icon(Icon.Auto, 114), kit.Text("auto_any_station_description", sentence).Grow()))]);

        Node Growing(Sprite icon, string caption, Func<int, float> at) =>
            kit.StatRow(icon, caption, at(card.Level).Times(), showsNext ? at(card.Level + 1).Times() : null, isNarrow);
    }

    static string Names(IEnumerable<ManagerStationType> trades) => string.Join(", ", trades.Select(trade => $"{trade}".Localized()));
}

partial class Kit
{
    /// <param name="isNarrow">What a fact is called stands above how much it is.</param>
    public ManagerStatsPanel ManagerStatsPanel(bool isNarrow = false)
    {
        var panel = new ManagerStatsPanel(this, isNarrow);
        Column(18).Node.Add(panel);
        return panel;
    }

    /// <summary>A manager's trade, with its name below.</summary>
    public Image ManagerStationBlock(ManagerStationType trade) => Medallion(Tones.White, 130, Icon(ManagersVisualConfig.GetStationTypeSprite(trade), 98))
        .With(Text(ManagersVisualConfig.GetStationTypeText(trade), Letters.Outlined(40) with { Wrap = true, Anchor = TextAnchor.Top })
            .Sized(184, 100).At(Corner.Bottom, Corner.Top, 0, -6));
}
