using System.Numerics;

namespace Features;

partial class VaultForgeScreen
{
    const float CardHeight = 367;

    /// <summary>In a window that lies: from the fire to where its pipes begin, and how long they are.</summary>
    const float ToPipes = 505, PipeLength = 367;

    readonly Kit _kit = new();
    readonly Image[] _pipes = new Image[ForgePipes.Count];
    Image _glow, _flash;
    Node _stage, _parts;
    Label _text;
    RoundButton _info;
    KitButton _forge;
    Amount _count;
    ParticleSystem _sparks;

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -18);
        _count = kit.Amount(VaultIcons.Blueprint);
        var content = Node.Ui("content").Sized(1320, 2347).At(Corner.Center);
        for (var place = 0; place < _pipes.Length; place++)
            content.Add(_pipes[place] = kit.Surface().Sized(1320, PipeLength).At(Corner.Top, 0, -1360).Lies(pipe =>
                pipe.At(Corner.Center, Fire.X + ToPipes + PipeLength / 2, 0).Transform.LocalRotation = Rotations.Euler(0, 0, 90)));
        content.With(
            AtFire(_stage = Node.Ui("stage")),
            AtFire(kit.Effect(_sparks = Glints.Burst())).Node,
            _info = AtFire(kit.RoundButton(Icon.Info, 92), -300, 320),
            _text = kit.Value("", Letters.Outlined(46, 0x241828)).Sized(1180, 76).At(Corner.Top, 0, -1270).Lies(text => ToDo(text.Sized(1000, 76), 60)),
            _parts = Node.Ui("parts").Fill(),
            kit.Text("vault_furnace", Letters.Title(92, 0x4A1420)).Sized(900, 120).At(Corner.Top, 0, -26).Lies(title => ToDo(title, 190)),
            _forge = kit.Button(Look.Green, "vault_forge", _count).Sized(796, 224).At(Corner.Bottom, 0, 44).Lies(forge => ToDo(forge, -150)),
            close);
        content.Lies(content => content.Fill());
        return kit.Room(close).With(Lying.Framed(Node.Ui("furnace").With(
            kit.Hearth(() => Fire),
            _glow = AtFire(kit.Icon(Surfaces.Halo(0xFFB84A), 2100)),
            AtFire(kit.Effect(Ambience.Motes(new(900, 1000), 0xFFD27A))).Node,
            kit.Surface(Surfaces.Fade(0x160A24)).Sized(6000, 312).At(Corner.Top),
            content,
            _flash = AtFire(kit.Icon(Surfaces.Halo(0xFFF6D0), 3600)))));
    }

    /// <summary>Where the card is born, from the middle. In a window that lies, the cards that melt stand at its right, and the buttons beyond them.</summary>
    static Vector2 Fire => Lying.IsNow ? new(620 + Lying.Spare - Lying.Width / 2, 92) : new(0, CardHeight);

    static T AtFire<T>(T part, float x = 0, float y = 0) where T : IPlaced =>
        part.At(Corner.Center, x, CardHeight + y).Lies(part => part.At(Corner.Center, Fire.X + x, Fire.Y + y));

    /// <summary>Places something to do: beside the cards, or below the fire in a narrow window.</summary>
    static void ToDo(IPlaced part, float y) => part.At(Corner.Center, Lying.Folds ? 910 : Fire.X, Lying.Folds ? y : y - 540);

    void Show()
    {
        var (look, possible, blueprints) = (Model.Look, _vault.GetPossibleForgings(Model), _vault.GetBlueprints(Model));
        (_flash.Alpha, _glow.Alpha) = (0, .5f);
        var plan = _kit.Surface(VaultSurfaces.BlueprintPaper(look)).Sized(458, 508).At(Corner.Center, 250, 80)
            .With(_kit.Icon(_pictures.Of(Model, ThingStyle.Plan), 330));
        plan.Transform.LocalRotation = Rotations.Euler(0, 0, -13);
        plan.Node.ActiveSelf = blueprints > 0;
        var card = _kit.VaultBigCard(Model, _pictures).With(Named(Model)).At(Corner.Center, -36, 0);
        (card.Transform.LocalScale, card.Transform.LocalRotation) = (new(.8f), Rotations.Euler(0, 0, 2));
        _stage.Holding(plan, _kit.Icon(Surfaces.Halo(0xFFFBD0), 1000).At(Corner.Center), card);
        _text.Text = "vault_melts".Localized($"<color=#{look.Tones.Top:X6}>{Model.Rarity.Title}</color>");
        _count.Text = $"{possible} / {blueprints}";
        _forge.Look = _vault.CanForge(Model) ? Look.Green : Look.Quiet;
        _parts.DestroyChildren();
        // Where one stands above the other, the lower one's mark reaches over the upper one.
        foreach (var (place, part) in _vault.GetIngredients(Model).Index().Reverse())
        {
            _pipes[place].Sprite = ForgePipes.Draw(place, part.Copies > 0 ? part.Look : null);
            _parts.Add(Ingredient(part).At(Corner.TopLeft, Corner.Top, 181 + place * 319, -1688).Lies(part =>
                part.At(Corner.Center, Fire.X + ToPipes + PipeLength + 130, place * 319 - 478).Transform.LocalScale = new(.92f)));
        }
    }

    Node Ingredient(VaultBuff card)
    {
        var size = new Vector2(293, 341);
        var view = Node.Ui(card.Key).Sized(size.X, size.Y).With(
            _kit.CardGround(card.Look, size, 11, 95, 32),
            _kit.Surface(Surfaces.WindowShade(card.Look.Dark, 22)).Sized(271, 70).At(Corner.Bottom, 0, 95),
            _kit.Icon(_pictures.Of(card), 222).At(Corner.Top, 0, 4),
            _kit.Value(card.Title, Letters.Outlined(38, card.Look.Dark)).Sized(275, 54).At(Corner.Bottom, 0, 84),
            _kit.Surface(Surfaces.Panel(Tones.Navy, 30, shadow: false)).Sized(170, 56).At(Corner.Bottom, 0, 18)
                .With(_kit.Value($"{card.Copies}/1", Letters.Outlined(40)).Fill()),
            Named(card));
        if (card.Copies > 0)
            return view.With(_kit.DoneMark(70));
        view.Add<Group>().Alpha = .6f;
        return view;
    }

    /// <summary>A tap on a card tells its name: some languages have little room for it there. In a window that lies, beside it: above it is the next card.</summary>
    static Image Named(VaultBuff card) =>
        Make("name", new Image { Color = Color.Clear }).Fill().Explaining(card.Name, Lying.IsNow ? TipDirection.Sideways : TipDirection.Up);

    /// <summary>The fire leaps up, and the card appears before it.</summary>
    void Kindle()
    {
        var motion = new Sequence(this).Unscaled().Link(Node)
            .Insert(0, _glow.FadeTo(.5f, .6f).FromAtStart(1))
            .Insert(0, _glow.ScaleTo(1, .6f).FromAtStart(new(1.5f)).Ease(Ease.OutCubic))
            .Insert(.1, _stage.ScaleTo(1, .45f).FromAtStart(new(.5f)).Ease(Ease.OutBack));
        foreach (var (place, pipe) in _pipes.Index())
            motion.Insert(.25 + place * .1, pipe.FadeTo(1, .25f).FromAtStart(0));
    }

    /// <summary>The cards melt away into their pipes, and the furnace turns white.</summary>
    Tween Melt()
    {
        _audio.Play(Effects.Suspense);
        var motion = new Sequence(this).Unscaled().Link(Node);
        foreach (var (place, part) in _parts.Children.Index())
            motion.Insert(place * .12, (Lying.IsNow ? part.SlideXTo(part.Rect.AnchoredPosition.X - 200, .5f) : part.SlideYTo(part.Rect.AnchoredPosition.Y + 200, .5f)).Ease(Ease.InQuad))
                .Insert(place * .12, part.ScaleTo(Lying.IsNow ? new(.6f, 0, 1) : new Vector3(0, .6f, 1), .5f).Ease(Ease.InQuad));
        return motion
            .Insert(.5, _glow.ScaleTo(1.6f, .7f).Ease(Ease.InQuad))
            .Insert(.6, _flash.FadeTo(1, .5f).Ease(Ease.InQuad))
            .Call(1.1, () => _sparks.Emit(60));
    }
}
