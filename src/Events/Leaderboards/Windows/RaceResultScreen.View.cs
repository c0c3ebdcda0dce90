using SkiaSharp;

namespace Events;

partial class RaceResultScreen
{
    const float StageHeight = 1590;
    const uint Dark = 0x3A1030;

    readonly Kit _kit = new();
    Group _whole;
    WinnersPlace _stage;
    Node _case, _place, _confetti;
    Label _title;
    KitButton _claim, _close;

    protected override Node Build(Kit kit)
    {
        var whole = Node.Ui("result").Fill();
        whole.Add(_whole = new());
        var show = Node.Ui("show").Fill().Lies(show => show.Fill(new(0, 0, Lying.Words, 0)));
        show.Add(new Mask());
        return whole.With(Lying.Framed(Node.Ui("frame").With(
            kit.Surface(Dusk).Fill(),
            show.With(
                _place = Node.Ui("place").Across(0, StageHeight).Lies(place => place.Fill()),
                Searchlight(kit, -560, 14), Searchlight(kit, -330, -5), Searchlight(kit, 330, 5), Searchlight(kit, 560, -14),
                _stage = Kit.Make("stage", new WinnersPlace()).Across(0, StageHeight).Lies(stage => stage.Fill()),
                _confetti = kit.Effect(Ambience.Confetti(1400)).At(Corner.Top, 0, 40).Node),
            // In a landscape window, the prize stands beside the winner.
            Node.Ui("prize").Fill().Lies(prize => prize.AtRight(Lying.Words)).With(
                kit.Surface(Shade).Fill(new(0, StageHeight - 330, 0, 0)).Lies(shade => shade.Fill()),
                _case = Node.Ui("case").Sized(1240, 620).At(Corner.Bottom, 0, 250).Lies(open => open.At(Corner.Bottom, 0, 440).Rect.LocalScale = new(Math.Min(1, (Lying.Words - 20) / 1240))),
                kit.Tag("announce_over".Localized(), TagLook.Navy, 42, 74).At(Corner.Top, 0, -44).Lies(tag => tag.At(Corner.Top, 0, -200)),
                _title = kit.Value("", Letters.Title(150, Dark) with { LowerColor = Color.Hex(0xFFD25A) }).Sized(1200, 200).At(Corner.Top, 0, -120)
                    .Lies(title => title.Sized(Lying.Words - 40, 200).At(Corner.Top, 0, -280)),
                _claim = kit.Button(Look.Green, "claim").Large().At(Corner.Bottom, 0, 44).Lies(claim => claim.At(Corner.Bottom, 0, 170)),
                _close = kit.CloseButton().At(Corner.TopRight, -29, -29)))));
    }

    void Show()
    {
        var place = Model.Place;
        if (Model.Look.Place is { } landmark)
            _place.Holding(landmark.View(_kit));
        _confetti.ActiveSelf = place <= 3;
        _stage.Show(Avatars.Of(_profile.PublicProfile.CurrentValue._avt).Look, Model.Look, place);
        ShowPrize();
        // The title counts from the end of the field up to the player's place.
        Tween.Between(Math.Max(50, place + 20), place, 1.1f, now => _title.Text = "race_result".Localized(RaceTexts.Place((int)MathF.Round(now)).InCapitals()), _title)
            .Ease(Ease.OutCubic).Unscaled().OnComplete(() =>
            {
                _title.PunchScale(.12f, .4f, 3).Unscaled();
                _stage.Crown();
            });
    }

    /// <summary>Shows the prize in the case that belongs to the event.</summary>
    void ShowPrize()
    {
        const float gap = 34, chestSize = 330;
        var (row, room) = (_kit.Row(gap).Sized(1000, 320).At(Corner.Center, 0, -16), 1140f);
        if (Model.Prize.Chest != LootBoxType.none)
        {
            var chest = _kit.Icon(Icon.Chest, chestSize);
            chest.Show(Model.Prize, _portraits);
            row.With(chest);
            room -= chestSize + gap;
        }
        foreach (var reward in _kit.RewardPreviews(Model.Prize.Rewards, 236, room, gap))
            row.With(reward);
        _case.Holding(_kit.Icon(Model.Look.Finale.Case).Sized(1240, 620), row);
    }

    /// <summary>A searchlight that sweeps the sky.</summary>
    static Node Searchlight(Kit kit, float x, float lean) =>
        Kit.Make("searchlight", new Searchlight(lean)).At(Corner.Top, Corner.Bottom, x, -1180).With(kit.Icon(Ray).Sized(420, 1500).At(Corner.Bottom));

    static Sprite Ray { get; } = new("ray", new(210, 750, canvas =>
    {
        using var shape = Shape.Path("M90 740 L10 10 H200 L120 740 Z");
        using var shader = SKShader.CreateLinearGradient(new(0, 740), new(0, 10), [Inking.Tone(0xFFF3C8, .62f), Inking.Tone(0xFFE0F0, 0)], SKShaderTileMode.Clamp);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, MaskFilter = soft };
        canvas.DrawPath(shape, paint);
    }) { Detail = 1 });

    protected override Tween FadeIn() => _whole.FadeTo(1, CoverDelay).From(0).Unscaled();
    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();

    static Sprite Dusk { get; } = Gradient("dusk", (0x141A4A, 1), (0x3A3486, 1), (0x8A4E9A, 1), (0xE8807A, 1));

    /// <summary>The ground before the stage, on which prize and button stand.</summary>
    static Sprite Shade { get; } = Gradient("shade", (0x1A0E34, 0), (0x1A0E34, .92f), (0x1A0E34, 1), (0x120A26, 1));

    static Sprite Gradient(string name, params (uint Color, float Alpha)[] colors) => new(name, new(64, 600, (canvas, size) =>
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height), [.. colors.Select(color => Inking.Tone(color.Color, color.Alpha))], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
