using Engine;

namespace Game;

partial class LevelUpPopup
{
    readonly Kit _kit = new();
    readonly List<(ListRow Row, Bar Bar)> _goals = [];
    Popup _popup;
    Label _place;
    Node _art;
    ColumnLayout _conditions;
    RowLayout _rewards;
    KitButton _leave;

    protected override Node Build(Kit kit)
    {
        _art = Node.Ui("next place").Sized(620, 460);
        return _popup = kit.PicturePopup("next_stop", HeaderLook.Gold, _art,
            _place = kit.Text("", Letters.Outlined(56, HeaderLook.Gold.Dark) with { Align = TextAlign.Left }),
            _conditions = kit.Column(),
            kit.SectionHeader("level_up_brings"),
            _rewards = kit.Row(26),
            _leave = kit.Button(Look.Orange, "level_up").Sized(917, 190));
    }

    void Fill()
    {
        var next = Campaign.Level(Model.Level + 1);
        _place.SetText(next.Id);
        // The business that a place is known for is the last that one can afford there.
        _art.Add(_kit.Building(Business.Model(next.Plots[^1].Business.Type)).Fill());
        foreach (var condition in Model.Conditions)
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
        for (var i = 0; i < all.Count; i++)
        {
            _goals[i].Bar.Set(all[i].Done, all[i].All);
            _goals[i].Row.State = all[i].IsMet ? RowState.Done : RowState.Normal;
        }
        _leave.Interactable = all.All(progress => progress.IsMet);
    }
}
