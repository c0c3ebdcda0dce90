using R3;

namespace Features;

/// <summary>Once there is a profile, the player's picture hangs over the settings, in his frame and with the gear at its corner.</summary>
sealed class ProfileGear(UserProfileService profile, FeatureGates gates, MUI ui, Linker level)
{
    const float Width = 112, Edge = 7, GearSize = 58;

    public void OnAwake() => level.Own(gates.Of("profile").State.Where(state => state == GateState.Open).Take(1).Subscribe(_ => HangUp()));

    void HangUp()
    {
        var (button, kit) = (ui.GetWindow<GameScreen>().SettingsButton, new Kit());
        var picture = kit.Avatar(Width).At(Corner.Center);
        button.Node.Require<Image>().Sprite = Surfaces.Panel(new(0x6C86D0, 0x3F559C), 24, Inking.Ink, 5.5f, shadow: false);
        button.Rect.Size = picture.Rect.Size + new System.Numerics.Vector2(2 * Edge);
        button.Badge.At(Corner.TopRight, Corner.Center, -4, -8);
        button.Node.Add(picture);
        picture.Node.MoveToBack();
        button.Picture.Sized(GearSize, GearSize).At(Corner.BottomLeft, Corner.Center, 8, 10);
        // Half of it stands beyond the edge.
        button.Picture.TakesTaps = true;
        level.Own(profile.PublicProfile.Subscribe(player => picture.Show(player)));
    }
}
