namespace Game;

partial class SettingsPopup
{
    const int OwnTabs = 3;
    const float PanelHeight = 1010, LowRow = 118, RowHeight = 132, TallRow = 176;

    static readonly TextStyle RowText = Letters.Caption(48, Letters.Brown) with { Align = TextAlign.Left, Wrap = true, LineHeight = .9f };

    readonly List<Label> _facts = [];
    Tabs _tabs;
    Toggle _fullScreen;

    protected override Node Build(Kit kit)
    {
        var popup = kit.TabbedPopup("settings_title", HeaderLook.Blue, PanelHeight,
        [
            ("settings_tab_game", GamePanel(kit)),
            ("settings_tab_info", InfoPanel(kit)),
            ("settings_tab_support", SupportPanel(kit)),
            .. _features.Select(feature => (feature.Name, feature.Build(kit))),
        ]);
        _tabs = popup.Node.All<Tabs>().Single();
        return popup.ClosedByBackdrop();
    }

    /// <summary>The switches. There are none for things that this machine or this build can't do.</summary>
    Node GamePanel(Kit kit)
    {
        Node[] rows =
        [
            Volume(kit, Icon.Music, "settings_music", _backMusic.Volume, volume => _backMusic.Volume = volume),
            Volume(kit, Icon.Sound, "settings_sounds", _audio.Volume, ChangeSound),
            .. If(_vibration.IsAvailable, () => Switch(kit, Icon.Vibration, "settings_vibration", _vibration.HapticEnabled, ChangeVibration)),
            Switch(kit, Icon.Star, "settings_quality", _quality.CurrentQuality == Quality.Normal, isOn => _quality.SetQuality(isOn ? Quality.Normal : Quality.Low)),
            Switch(kit, Icon.Speed, "settings_fps", _quality.CurrentFps == MQuality.HighFps, _ => _quality.ChangeFps()),
            Row(kit, Icon.FullScreen, "settings_full_screen", _fullScreen = kit.Switch()),
            .. If(_reminders.IsAvailable, () => Switch(kit, Icon.Bell, "settings_reminders", _reminders.IsAllowed, isOn => _reminders.IsAllowed = isOn)),
            .. If(LocalizationService.AvailableLanguages.Skip(1).Any(),
                () => Link(kit, Icon.Language, "settings_language", "language_name", _ => _ui.ShowWindowByFade<SelectLanguagePopup>())),
        ];
        // All of them share the room that the other tabs need.
        var height = Math.Clamp((PanelHeight - Kit.Gap * rows.Length) / rows.Length, LowRow, TallRow);
        foreach (var row in rows)
            row.Require<LayoutItem>().Height = height;
        return kit.List([.. RowsOfFeatures(kit, rare: false), .. rows]);
    }

    /// <summary>Codes, purchases, links and facts about the player. Pages without an address are left out.</summary>
    Node InfoPanel(Kit kit) => kit.List(
    [
        Link(kit, Icon.Gem, "settings_promo", "settings_enter", _ => _ui.ShowWindowByFade<RedeemCodePopup>()),
        Link(kit, Icon.Refresh, "settings_purchases", "settings_restore", _ => Restore()),
        .. RowsOfFeatures(kit, rare: true),
        .. _links.Available.Select(page => Page(kit, page)),
        Link(kit, Icon.Person, "settings_player", "settings_copy", CopyIds),
        kit.Column(14, [.. Facts.Select(fact => Fact(kit, fact.Name, fact.Value))]),
    ]);

    Node SupportPanel(Kit kit) => kit.List(
    [
        kit.Paragraph("support_question"),
        .. SupportMail.Subjects.Select(subject => Link(kit, subject.Icon, subject.Label, "support_write", button => AskSupport(subject.Type, button))),
    ]);

    Node Page(Kit kit, UrlData page)
    {
        var gift = kit.Chip(Icon.Gem, $"+{Gifts.VisitGems}");
        gift.Node.ActiveSelf = Links.PaysVisit(page);
        return Link(kit, page.Icon, page.Name, "settings_open", _ =>
        {
            _links.Open(page, gift);
            gift.Node.ActiveSelf = false;
        }, gift);
    }

    IEnumerable<Node> RowsOfFeatures(Kit kit, bool rare) => _rows.Where(row => row.IsRare == rare).Select(row => row.Build(kit)).OfType<Node>();

    static Node[] If(bool isOffered, Func<Node> row) => isOffered ? [row()] : [];

    static Node Switch(Kit kit, Sprite icon, string text, bool isOn, Action<bool> change)
    {
        var toggle = kit.Switch(isOn);
        toggle.Wanted += wanted => change(toggle.IsOn = wanted);
        return Row(kit, icon, text, toggle);
    }

    static Node Volume(Kit kit, Sprite icon, string text, float volume, Action<float> change)
    {
        var slider = kit.Slider(volume, step: .05f, width: 420);
        slider.Changed += change;
        return Row(kit, icon, text, slider);
    }

    internal static Node Link(Kit kit, Sprite icon, string text, string buttonText, Action<Button> follow, params ReadOnlySpan<Node> beside)
    {
        var button = kit.Button(Look.Blue, buttonText).Sized(290, 100);
        button.Clicked += () => follow(button);
        return Row(kit, icon, text, [.. beside, button]);
    }

    static Node Row(Kit kit, Sprite icon, string text, params ReadOnlySpan<Node> controls) =>
        kit.Card(RowHeight, [kit.Icon(icon, 100), kit.Text(text, RowText).Sized(100, 112).Grow(), .. controls]).Grow(0);

    Node Fact(Kit kit, string name, string value)
    {
        var fact = kit.Value(value, Letters.Value(40, Letters.LightBrown));
        _facts.Add(fact);
        var row = kit.Row(kit.Text(name, Letters.Caption(40)), kit.Space(), fact);
        row.Padding = new(26, 0);
        return row;
    }

    IEnumerable<(string Name, string Value)> Facts => _support.TellFacts(_playTime.PlayTime.CurrentValue);

    /// <summary>The time in game goes on, and a backup may be made meanwhile.</summary>
    void ShowFacts()
    {
        foreach (var (label, fact) in _facts.Zip(Facts))
            label.Text = fact.Value;
    }
}
