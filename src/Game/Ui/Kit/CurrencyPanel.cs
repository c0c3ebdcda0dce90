namespace Game;

/// <summary>How much of a currency the player has, with a way to get more.</summary>
public sealed class CurrencyPanel : Component
{
    internal Image Picture { get; init; }
    internal Label Label { get; init; }

    /// <summary>Null where the currency isn't sold.</summary>
    public KitButton? Plus { get; internal init; }

    internal Badge Gift { get; init; }

    /// <summary>Marks the plus when the player can get some of the currency without paying money.</summary>
    public bool HasGift { set => Gift.Text = value ? "!" : ""; }

    /// <summary>Whether the plus is there. Without it, the number has its room too.</summary>
    public bool CanBuy
    {
        set
        {
            Plus?.Node.ActiveSelf = value;
            Label.Fill(new(94, 0, value ? 82 : 26, 0));
        }
    }

    /// <summary>Where flying icons land.</summary>
    public Rect Target => Picture.Rect;

    public string Text { get => Label.Text; set => Label.Text = value; }
    public Sprite Icon { get => Picture.Sprite!; set => Picture.Sprite = value; }

    /// <summary>Lets the panel pulse when something has arrived.</summary>
    public void Punch()
    {
        Runtime.Current.Tweens.Complete(Transform);
        this.ScaleTo(1.12f, .075f).OnComplete(() => this.ScaleTo(1, .075f));
    }
}

partial class Kit
{
    public CurrencyPanel CurrencyPanel(Sprite icon, string text = "", bool canBuy = true, float width = 414)
    {
        const float height = 92;
        var picture = Icon(icon, 114).At(Corner.Left, Corner.Center, 38);
        var label = Make("text", new Label(text, Letters.Outlined(51)));
        var plus = canBuy ? IconButton(Look.Green, Art.Icon.Plus, 64).Sized(63, 66).At(Corner.Right, -13) : null;
        var gift = Badge(size: 40).At(Corner.TopRight, Corner.Center, 4, 4);
        var panel = Make(icon.Name, new CurrencyPanel { Picture = picture, Label = label, Plus = plus, Gift = gift }, width, height);
        panel.Node.Add(new Image(Surfaces.Panel(Tones.Navy, height / 2)));
        panel.With(picture, label);
        if (plus is not null)
            panel.With(plus.With(gift));
        panel.CanBuy = canBuy;
        return panel;
    }
}
