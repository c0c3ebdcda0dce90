namespace Game;

/// <summary>A round button at the side of the screen, with a short caption below it.</summary>
public sealed class RoundButton : Button
{
    AnimatableLock? _padlock;

    internal Pill Caption { get; init; }
    public Image Picture { get; internal init; }

    public Sprite Icon { get => Picture.Sprite!; set => Picture.Sprite = value; }
    public Badge Badge { get; internal init; }

    /// <summary>Time left or progress. Empty: hidden.</summary>
    public string Text
    {
        get => Caption.Text;
        set
        {
            Caption.Text = value;
            Caption.Node.ActiveSelf = value.Length > 0;
        }
    }

    /// <summary>Shows the remaining time as the caption. Null or no time hides it.</summary>
    public TimeSpan? TimeLeft { set => Text = value is { Ticks: > 0 } left ? left.FormatTimeEV4Max2() : ""; }

    /// <summary>Colours the caption red, because the player will lose something when the time is over.</summary>
    public bool IsUrgent
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Caption.Node.Require<Image>().Sprite = Surfaces.Panel(value ? Tones.Red : Tones.Navy, 22, Inking.Ink, 5.5f, shadow: false);
        }
    }

    /// <summary>The player can't have yet what the button leads to. It has a padlock until he can; a tap may tell him when that will be.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            if (field == value)
                return;
            (field, Badge.IsHushed, Picture.Alpha) = (value, value, value ? .45f : 1);
            if (_padlock is null)
                this.With(_padlock = new Kit().AnimatableLock(80));
            if (value)
                _padlock.Show();
            else
                _padlock.AnimateUnlock();
        }
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(this, .92f);
}

partial class Kit
{
    /// <summary>An event or offer of the main screen.</summary>
    public RoundButton RoundEventButton(Sprite icon, Tones tones, string text = "", string badge = "") =>
        Round(icon, tones, 136, 99, text, badge);

    /// <summary>A small round button for settings and explanations.</summary>
    public RoundButton RoundButton(Sprite icon, float size = 114) => Round(icon, new(0x6C86D0, 0x3F559C), size, size * .87f, "", "");

    RoundButton Round(Sprite icon, Tones tones, float size, float iconSize, string text, string badge)
    {
        var caption = Tag(text, TagLook.Navy, 30, 44).At(Corner.Bottom, Corner.Center, 0, -4);
        caption.Node.Add(new Inwards());
        caption.Node.ActiveSelf = text.Length > 0;
        var mark = Badge(badge, 48).At(Corner.TopRight, Corner.Center, -18, -18);
        var picture = Icon(icon, iconSize);
        var button = Make(icon.Name, new RoundButton { Picture = picture, Caption = caption, Badge = mark }, size, size);
        button.Node.Add(new Image(Surfaces.Disc(tones, size)));
        return button.With(picture, caption, mark);
    }
}
