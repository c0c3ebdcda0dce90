namespace Events;

/// <summary>A reward of a pass, on a plate whose colour tells whether it is free, bought, ready or taken.</summary>
sealed class PrizeCell(Image ground, Image icon, Label amount, Image done, Image padlock, Pill? claim) : Button
{
    public static readonly Tones Free = new(0x64B4F6, 0x2F78DC), Paid = new(0xFFC04A, 0xF08A1E), Ready = new(0xD8FF9A, 0x9AE85A);

    static readonly Tones Taken = new(0x8C9CC4, 0x63749E);

    /// <param name="row">0: the free row; 1: the one that is bought.</param>
    /// <param name="saysClaim">Whether the cell itself says that it can be taken, because no button elsewhere does.</param>
    public static PrizeCell Make(Kit kit, int row, float width, float height, bool saysClaim = false)
    {
        var (ground, icon, amount) = (kit.Surface(), kit.Icon(Icon.Gift, 140), kit.Value("", Letters.Outlined(66, row == 0 ? 0x1B3F8A : 0x8A4A0Eu)));
        var (done, padlock) = (kit.Icon(Icon.Done, 70), kit.Icon(Icon.Lock, 70));
        var claim = saysClaim ? kit.Tag("claim".Localized(), TagLook.Green, 42, 66, 230) : null;
        var cell = Kit.Make("prize", new PrizeCell(ground, icon, amount, done, padlock, claim), width, height);
        cell.Node.Add(new Image { Color = Color.Clear });
        cell.With(ground.Fill(), icon.At(Corner.Left, 36, 2), amount.Sized(250, 100).At(Corner.Right, -30, 2), done.At(Corner.TopRight, -6, 4), padlock.At(Corner.TopRight, -8, 6));
        if (claim is not null)
            cell.With(claim.At(Corner.BottomRight, -28, 16).Stirring(Bounce.Invitation));
        return cell;
    }

    /// <param name="state">Null while the player isn't in the event.</param>
    /// <param name="isBought">The player has this row.</param>
    /// <param name="elsewhere">The money of the event's level, if the player isn't there. Its amount depends on the level, so none is shown.</param>
    public void Show(Reward reward, int row, TrackPlaceState? state, bool isBought, LocalMoney? elsewhere = null)
    {
        var (look, purse) = (RewardLooks.Of(reward), reward.Type.IsMoney ? elsewhere?.Purse : null);
        (icon.Sprite, amount.Text) = (purse ?? look.Icon, purse is null ? look.GetAmountText(reward) : "");
        icon.At(purse is null ? Corner.Left : Corner.Center, purse is null ? 36 : 0, 2);
        ground.Sprite = Surfaces.Block(state switch { TrackPlaceState.Ready => Ready, TrackPlaceState.Taken => Taken, _ => row == 0 ? Free : Paid }, 26);
        icon.Alpha = amount.Alpha = state == TrackPlaceState.Taken ? .5f : 1;
        done.Node.ActiveSelf = state == TrackPlaceState.Taken;
        padlock.Node.ActiveSelf = row > 0 && !isBought && state != TrackPlaceState.Taken;
        claim?.Node.ActiveSelf = state == TrackPlaceState.Ready;
        // Leaves room for the padlock, and for the tag below.
        amount.At(Corner.Right, padlock.Node.ActiveSelf ? -52 : -30, claim is not null && state == TrackPlaceState.Ready ? 32 : 2);
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(this, .96f);
}
