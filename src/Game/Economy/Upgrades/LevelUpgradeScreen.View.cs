using System.Numerics;
using Engine;

namespace Game;

partial class LevelUpgradeScreen
{
    const float ListHeight = 1260;

    readonly Kit _kit = new();
    ScrollView _list;
    ColumnLayout _nothingLeft;

    protected override Node Build(Kit kit)
    {
        _list = kit.List();
        _list.Node.GetOrAdd<LayoutItem>().Height = ListHeight;
        _nothingLeft = kit.Empty(Icon.Wrench, "upgrades_all_bought");
        Node[] companion = _companion is null ? [] : [_companion.Build(kit)];
        return kit.PicturePopup("upgrades_title", HeaderLook.Green, kit.Car(Cars.MuscleCar, paint: 0, 550),
            kit.Text("upgrades_subtitle", Letters.Outlined(48, HeaderLook.Green.Dark) with { Align = TextAlign.Left }),
            [.. companion, _nothingLeft, _list]).ClosedByBackdrop();
    }

    LevelUpgradeRecord Add(LevelUpgrade upgrade)
    {
        var price = upgrade.Info.CostsGems
            ? _kit.PriceButton(Look.Blue, Icon.Gem, $"{upgrade.Cost.AsInt()}")
            : _kit.PriceButton(Look.Green, _money.Purse, upgrade.Cost > SafeDouble.Zero ? _money.Write(upgrade.Cost) : "free".Localized());
        var about = _kit.Text(upgrade.TextKey + "_info", Letters.Paragraph(36, Letters.Sand) with { Align = TextAlign.Left, LineHeight = 1 },
            upgrade.TextValues).Grow();
        var row = _kit.ListRow(IconOf(upgrade.Info.Type), TonesOf(upgrade.Info), upgrade.TitleKey, price, about);
        if (_companion?.BuildTag(_kit) is { } tag)
            row.Tile.With(tag.At(Corner.BottomLeft, Corner.Center, 12, 16));
        var record = new LevelUpgradeRecord(upgrade, row, about);
        Describe(record);
        price.Refusing(() => _records.Contains(record) ? WhyNot(upgrade) : "").Clicked += () => Buy(record);
        _list.Content!.Node.Add(row);
        return record;
    }

    /// <summary>What it does, or why it isn't sold yet.</summary>
    void Describe(LevelUpgradeRecord record) =>
        record.About.Text = _upgrades.WhyNot(record.Upgrade) ?? (record.Upgrade.TextKey + "_info").Localized(record.Upgrade.TextValues);

    /// <summary>The row goes, and the others close up.</summary>
    static void TakeAway(ListRow row)
    {
        row.Button!.Interactable = false;
        var room = row.Node.GetOrAdd<LayoutItem>();
        new Sequence(row.Node).Unscaled()
            .Join(row.ScaleTo(new Vector3(1.04f, 0, 1), .22f).Ease(Ease.InBack))
            .Join(Tween.Between(row.Rect.Height, -Kit.Gap, .26f, height => room.Height = height))
            .OnComplete(row.Node.Destroy);
    }

    /// <summary>The colours of the business that it is about, if it is about one.</summary>
    static Tones TonesOf(LevelUpgradeInfo upgrade) =>
        upgrade.Type < LevelUpgradeType.buy_station_employee ? new(0xFFD98A, 0xFFB54A) : Business.Model(upgrade.Station.Type).Header().Tones;

    internal static Sprite IconOf(LevelUpgradeType type) => type switch
    {
        LevelUpgradeType.accel_empoyees => Icon.Speed,
        LevelUpgradeType.add_visitor => Icon.Car,
        LevelUpgradeType.mult_all_profit => Icon.DoubleProfit,
        LevelUpgradeType.unlock_road_segment => Icon.Road,
        LevelUpgradeType.buy_station_employee => Icon.Worker,
        LevelUpgradeType.change_st_profit => Icon.Profit,
        LevelUpgradeType.change_st_speed => Icon.Clock,
        _ => Icon.Coin,
    };
}
