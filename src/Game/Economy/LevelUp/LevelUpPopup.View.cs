using Engine;

namespace Game;

partial class LevelUpPopup
{
    readonly Kit _kit = new();
    readonly List<(ListRow Row, Bar Bar)> _goals = [];
    Label _place, _here;
    Node _art;
    ColumnLayout _conditions;
    RowLayout _rewards;
    KitButton _leave, _map;

    protected override Node Build(Kit kit)
    {
        _art = Node.Ui("next place").Sized(620, 460);
        return kit.PicturePopup("next_stop", HeaderLook.Gold, _art,
            _place = kit.Text("", Letters.Outlined(56, HeaderLook.Gold.Dark) with { Align = TextAlign.Left }),
            kit.Column(Kit.Gap, _here = kit.Text("", Letters.Caption(44, Letters.LightBrown)), _conditions = kit.Column()),
            kit.SectionHeader("level_up_brings"),
            _rewards = kit.Row(26),
            kit.Row(Kit.WideGap, _map = kit.IconButton(Look.Blue, Icon.Map, 190), _leave = kit.Button(Look.Orange, "level_up").Sized(760, 190)));
    }

    void Fill()
    {
        var next = Campaign.Level(Model.Level + 1);
        _place.SetText(next.Id);
        _here.SetText("level_up_before", Campaign.Level(Model.Level).Id.Localized());
        _art.Add(_kit.Place(next, 550).Fill());
        if (Model.IsBrief)
            _conditions.With(_kit.Paragraph("LevelUpCondition0".Localized(_maxStationLevel), 980));
        foreach (var condition in Model.IsBrief ? [] : Model.Conditions)
        {
            var bar = _kit.Bar(Tones.Sky, height: 51).Grow();
            var row = _kit.ListRow(condition.Icon, new(0xFFC88A, 0xFFA85A), condition.Text, null, bar);
            _conditions.With(row);
            _goals.Add((row, bar));
        }
        _rewards.With([.. Model.Rewards.Select(reward => _kit.RewardPreview(reward).Node)]);
    }

    void ShowProgress(IList<LevelUpProgress> all)
    {
        for (var i = 0; i < _goals.Count; i++)
        {
            _goals[i].Bar.Set(all[i].Done, all[i].All);
            _goals[i].Row.State = all[i].IsMet ? RowState.Done : RowState.Normal;
        }
        _leave.Look = all.All(progress => progress.IsMet) ? Look.Orange : Look.Disabled;
    }
}
