namespace Game;

/// <summary>Slides the knob of a switch to where its value is. Taps on it click.</summary>
public sealed class Switch : Component
{
    internal Image Knob { get; init; }

    void Construct(MAudio audio) => Node.Require<Toggle>().Wanted += _ => audio.Play(Effects.Switch);

    protected override void OnEnable()
    {
        Node.Require<Toggle>().Changed += Slide;
        Show(Node.Require<Toggle>().IsOn);
        Knob.Rect.AnchoredPosition = new(Place, 0);
    }

    protected override void OnDisable() => Node.Require<Toggle>().Changed -= Slide;

    float Place => (Node.Require<Toggle>().IsOn ? 1 : -1) * (Rect.Width - Rect.Height) / 2;

    void Slide(bool on)
    {
        Show(on);
        Runtime.Current.Tweens.Kill(Knob.Transform);
        Knob.Transform.LocalScale = new(1);
        Knob.SlideXTo(Place, .2f).Unscaled().OnComplete(() => Knob.PunchScale(.15f, .2f).Unscaled());
    }

    void Show(bool on) => Node.Require<Image>().Sprite = Surfaces.Panel(on ? Tones.Green : Tones.Locked, Rect.Height / 2, shadow: false);
}

partial class Kit
{
    /// <summary>A switch for on and off. A tap only tells the owner, who then changes the value.</summary>
    public Toggle Switch(bool isOn = false)
    {
        var knob = Make("knob", new Image(Surfaces.Disc(Tones.White, 77)) { TakesTaps = false }, 77, 77);
        var toggle = Make("switch", new Toggle { IsOn = isOn }, 165, 77);
        toggle.Node.Add(new Image());
        toggle.Node.Add(new Switch { Knob = knob });
        return toggle.With(knob);
    }

    public Slider Slider(float value, float min = 0, float max = 1, float step = 0, float width = 600)
    {
        const float height = 55;
        var bar = Make("bar", new Image(Surfaces.BarFill(Tones.Sky, height - 11)) { TakesTaps = false }).Fill(new(5.5f));
        var knob = Make("knob", new Image(Surfaces.Disc(Tones.White, 84)) { TakesTaps = false }, 84, 84);
        var slider = Make("slider", new Slider { Min = min, Max = max, Step = step, Value = value, Bar = bar.Rect, Knob = knob.Rect }, width, height);
        slider.Node.Add(new Image(Surfaces.BarTrack(height)));
        // The knob stays within the track, or it would hang over the card that holds both.
        return slider.With(bar, Node.Ui("way").Fill(new(36, 0)).With(knob));
    }
}
