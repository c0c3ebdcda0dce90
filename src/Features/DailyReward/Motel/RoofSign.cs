namespace Features;

/// <summary>Stands on the roof, and says whose treat it is. It lights up letter by letter.</summary>
sealed class RoofSign(Label title, Label worth) : Component
{
    const float LetterTime = .045f;

    public void Show(DailyPage page, int gems)
    {
        title.SetText("daily_title");
        worth.SetText("daily_worth", page.LastDay - page.FirstDay + 1, $"{gems:N0}");
    }

    public void LightUp()
    {
        var letters = title.Layout.CharacterCount;
        title.ShownCharacters = 0;
        new Sequence(this).Unscaled()
            .Append(title.TypeTo(letters, letters * LetterTime).Ease(Ease.Linear))
            .Call(() => title.ShownCharacters = int.MaxValue)
            .Append(worth.FadeTo(1, .2f).From(0))
            .Join(worth.PunchScale(.12f, .4f, 4));
    }
}

static partial class MotelParts
{
    public static RoofSign RoofSign(this Kit kit)
    {
        const float width = 880, height = 250;
        var look = new RarityLook(new(0x2FC4B8, 0x14827A), 0x0A4A46, 0xB8FFF4);
        var title = kit.Text("", Letters.Title(108, look.Dark)).Sized(width - 110, 120).At(Corner.Top, 0, -42);
        var worth = kit.Text("", Letters.Outlined(46, look.Dark)).Sized(width - 120, 60).At(Corner.Bottom, 0, 42);
        var sign = Make("sign", new RoofSign(title, worth), width, height);
        foreach (var side in new[] { -1, 1 })
            sign.With(kit.Surface(Surfaces.Panel(new(0xFFF4DF, 0xC8B090), 6, width: 6, shadow: false)).Sized(34, 90).At(Corner.Bottom, Corner.Top, side * 300, 40));
        return sign.With(kit.Surface(Surfaces.Glow(look, new(width - 50, height - 50), 34)).Fill(new(25)), kit.LampFrame(width, height, 34), title, worth);
    }
}
