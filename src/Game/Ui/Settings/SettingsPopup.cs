using R3;

namespace Game;

/// <summary>The settings: the player's choices, facts about the game, and ways to write to the support.</summary>
public sealed partial class SettingsPopup : Window
{
    MUI _ui;
    MAudio _audio;
    MBackMusic _backMusic;
    MVibration _vibration;
    MQuality _quality;
    MobileNotification _reminders;
    MIAPManager _store;
    Links _links;
    SupportMail _support;
    TipController _tips;
    PlayTimeService _playTime;
    IReadOnlyList<ISettingsTab> _features;
    IEnumerable<ISettingsRow> _rows;

    public override string WindowType => "Settings";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool Temporary => true;

    void Construct(MUI ui, MAudio audio, MBackMusic backMusic, MVibration vibration, MQuality quality, MobileNotification reminders,
        MIAPManager store, Links links, SupportMail support, TipController tips, PlayTimeService playTime,
        IEnumerable<ISettingsTab> features, IEnumerable<ISettingsRow> rows)
    {
        (_ui, _audio, _backMusic, _vibration, _quality, _reminders) = (ui, audio, backMusic, vibration, quality, reminders);
        (_store, _links, _support, _tips, _playTime, _features, _rows) = (store, links, support, tips, playTime, [.. features], rows);
    }

    /// <summary>Opens the settings on the tab of a feature.</summary>
    public static SettingsPopup OpenAt(MUI ui, ISettingsTab tab)
    {
        var settings = ui.GetWindow<SettingsPopup>();
        settings._tabs.Pick(OwnTabs + settings._features.ToList().IndexOf(tab));
        settings.OpenByFade();
        return settings;
    }

    protected override void OnAwakeInner() => _fullScreen.Wanted += isOn => Runtime.Current.Display.IsFullScreen.Value = isOn;

    protected override void SubscribeEvents()
    {
        foreach (var (i, feature) in _features.Index())
            WhileOpen(feature.News.Subscribe(news => _tabs.BadgeOf(OwnTabs + i).Count = news));
        WhileOpen(_playTime.PlayTime.Subscribe(_ => ShowFacts()));
        WhileOpen(Runtime.Current.Display.IsFullScreen.Subscribe(isOn => _fullScreen.IsOn = isOn));
    }

    /// <summary>The event log needn't note that the player opens the settings.</summary>
    protected override void SendOpenedEvent() { }

    void ChangeSound(float volume)
    {
        _audio.Volume = volume;
        _audio.PlaySound(AudioEvent.ClickUI);
    }

    void ChangeVibration(bool isOn)
    {
        _vibration.HapticEnabled = isOn;
        _vibration.PlayVibro(VibroEvent.VibrationEnabled, force: true);
    }

    void Restore() => _ui.ShowWindowByFade<AlertPopup>().Apply(
        new("settings_purchases".Localized().InCapitals(), _store.RestorePurchases() ? "settings_restored" : "settings_none_lasting", Icon: Icon.Refresh));

    void CopyIds(Button button)
    {
        Runtime.Current.Host.Clipboard = _support.PlayerInfo;
        _tips.ShowTip("Copied", button.Rect);
    }

    void AskSupport(SupportButtonType type, Button button)
    {
        if (!_support.TryOpen(type))
            _tips.ShowTip("support_copied", button.Rect);
    }
}
