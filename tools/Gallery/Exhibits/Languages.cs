namespace Gallery;

/// <summary>The same sentence in all languages of the game, each in its own script.</summary>
sealed class Languages : IExhibits
{
    static readonly (string Code, string Name, string Text)[] Samples =
    [
        ("en", "English", "Fill up 40 cars before lunch!"),
        ("ru", "Русский", "Заправьте 40 машин до обеда!"),
        ("es", "Español", "¡Llena el depósito de 40 coches antes de comer!"),
        ("de", "Deutsch", "Betanke 40 Autos vor dem Mittagessen!"),
        ("uk", "Українська", "Заправте 40 машин до обіду!"),
        ("fr", "Français", "Faites le plein de 40 voitures avant midi !"),
        ("zh-CN", "简体中文", "午饭前给四十辆车加满油，别让司机们等太久！"),
        ("pl", "Polski", "Zatankuj 40 samochodów przed obiadem!"),
        ("it", "Italiano", "Fai il pieno a 40 auto prima di pranzo!"),
        ("ja", "日本語", "お昼ごはんまでに40台の車を満タンにしよう！"),
        ("ko", "한국어", "점심시간 전에 자동차 40대에 기름을 가득 채우세요!"),
        ("tr", "Türkçe", "Öğle yemeğinden önce 40 arabanın deposunu doldur!"),
        ("id", "Bahasa Indonesia", "Isi penuh 40 mobil sebelum makan siang!"),
        ("hi", "हिन्दी", "दोपहर के भोजन से पहले 40 गाड़ियों में ईंधन भरिए!"),
        ("pt", "Português", "Abasteça 40 carros antes do almoço!"),
        ("ms", "Bahasa Melayu", "Isi penuh 40 kereta sebelum makan tengah hari!"),
    ];

    /// <summary>Makes the game offer all languages, translated or not.</summary>
    public static void Offer()
    {
        foreach (var (code, name, _) in Samples)
            Texts.Add(code, [new(Texts.Name, name)]);
    }

    public IEnumerable<Exhibit> List()
    {
        yield return new("texts", "languages", game =>
        {
            var kit = new Kit();
            var canvas = Node.Ui("canvas");
            canvas.Add<Canvas>();
            canvas.Add(new Image(Surfaces.Plate(Tones.Cream, 1)));
            var list = kit.Grid(2, 640, 170).Fill(new(Kit.Margin));
            canvas.Add(list);
            game.Scenes.Active.Add(canvas);
            foreach (var (code, name, text) in Samples)
            {
                // A text keeps the line breaks and letters of the language in which it is first laid out.
                Texts.Language = code;
                var title = kit.Value(name.InCapitals(), Letters.Title(64, 0x1F3F9C)).Sized(230, 90);
                var sentence = kit.Value(text, Letters.Paragraph(44) with { Align = TextAlign.Left }).Sized(390, 150);
                list.With(Node.Ui(code).With(title.At(Corner.Left), sentence.At(Corner.Right)));
                game.Ui.LayOut(canvas.Rect);
                _ = (title.Layout.Size, sentence.Layout.Size);
            }
        });
    }
}
