using Engine;

namespace Game;

partial class SettingsPopup
{
    protected override Node Build(Kit kit) => kit.Popup("settings_title", HeaderLook.Blue,
        Row(kit, Icon.Music, "settings_music", _music = kit.Switch()),
        Row(kit, Icon.Sound, "settings_sounds", _sounds = kit.Switch()));

    static Node Row(Kit kit, Sprite icon, string text, Node control) =>
        kit.Card(143, kit.Icon(icon, 100), kit.Text(text, Letters.Caption(48, Letters.Brown)), kit.Space(), control);
}
