namespace Features;

/// <summary>What all cards do together. What none of them does yet is pale.</summary>
sealed class VaultStatsPopup : Window
{
    VaultBuffsService _vault;
    MAnalytics _analytics;
    ColumnLayout _rows;

    public override string WindowType => "VaultStatsInfoPopup";

    void Construct(VaultBuffsService vault, MAnalytics analytics) => (_vault, _analytics) = (vault, analytics);

    protected override Node Build(Kit kit) => kit.Popup("vault_stats", HeaderLook.Teal,
        Node.Ui("list").Sized(1010, 1500).With(kit.List(_rows = kit.Column(14)).Fill())).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        _analytics.Send("boost_stats_open");
        var kit = new Kit();
        var named = _vault.Cards.SelectMany(card => card.Gains).Select(gain => gain.Stat).ToHashSet();
        _rows.Holding([.. VaultStats.All.Where(named.Contains).OrderByDescending(IsAtWork).Select(Row)]);

        Node Row(VaultStat stat)
        {
            var row = kit.StatRow(stat.Icon, stat.Title, stat.Format(_vault.Stats[stat]), null);
            row.Node.Add<Group>().Alpha = IsAtWork(stat) ? 1 : .45f;
            return row;
        }
    }

    bool IsAtWork(VaultStat stat) => Math.Abs(_vault.Stats[stat] - stat.Default) > 1e-5f;
}
