using System.Numerics;

namespace Features;

partial class VaultLootScreen
{
    const float BoxHeight = -560, StageHeight = 150, PegSize = 191, PegGap = 14, PegRoom = 1260;

    readonly List<VaultBigCard> _cards = [];
    PegWall _wall;
    Workbench _bench;
    Image _beam, _aura, _flash;
    Label _counter, _hint;
    VaultEvolutionBar _evolution;
    RowLayout _pegs;
    Node _stage;
    GridLayout _all;
    ParticleSystem _burst;
    KitButton _done;

    protected override Node Build(Kit kit) =>
        Node.Ui("loot").Fill().With(
            _wall = kit.PegWall(VaultSurfaces.Night(RarityLook.Common)),
            _beam = kit.Surface(Surfaces.Beam()).Sized(1320, 1100).At(Corner.Center, Corner.Bottom, 0, BoxHeight - 40),
            _bench = kit.LootBench(),
            kit.Surface(Surfaces.Fade(0x0C0A2C)).Sized(6000, 300).At(Corner.Top),
            _counter = kit.Value("", Letters.Title(84, 0x1E1250)).Sized(600, 110).At(Corner.Top, 0, -30),
            _evolution = kit.VaultEvolutionBar(980).At(Corner.Top, 0, -146),
            _pegs = kit.Row(PegGap).Sized(PegRoom, 220).At(Corner.Top, 0, -275),
            _aura = kit.Icon(Surfaces.Halo(0xFFFFFF), 1500).At(Corner.Center, 0, StageHeight),
            kit.Effect(Ambience.Twinkles(new(1200, 1300))).At(Corner.Center, 0, 100),
            kit.Effect(_burst = Glints.Burst()).At(Corner.Center, 0, StageHeight),
            _stage = Node.Ui("stage").At(Corner.Center),
            _all = kit.Grid(4, 293, 330),
            _flash = kit.Icon(Surfaces.Halo(0xFFFFFF), 3400).At(Corner.Center, 0, StageHeight),
            _hint = kit.TapHint(),
            TapArea,
            // Stands above the place of the button that buys cards: a player who taps on in one place buys none.
            _done = kit.Button(Look.Green, "vault_hang_up").Sized(620, 190).At(Corner.Bottom, 0, 330));

    /// <summary>Sets the stage as it is before the first card.</summary>
    void Dress()
    {
        var kit = new Kit();
        var first = Model.Cards[0].Card.Look;
        _wall.Shine(VaultSurfaces.Night(first));
        _evolution.Node.ActiveSelf = Model.Before is not null;
        // Who collects cars has no wall.
        _done.Text = Model is { Before: null, IsForged: false } ? "got_it" : "vault_hang_up";
        if (Model.Before is { } before)
            _evolution.Show(before);
        // As many pegs as fit side by side, however many there are.
        var size = Math.Min(1, ((PegRoom + PegGap) / Math.Max(1, Model.Cards.Count) - PegGap) / PegSize);
        foreach (var loot in Model.Cards)
        {
            var card = kit.VaultBigCard(loot.Card, _pictures, loot.Count > 1 ? $"x{loot.Count}" : "", loot.Card.IsForgeable && !Model.IsForged);
            card.Node.ActiveSelf = false;
            if (loot.IsNew)
                card.With(kit.NewMark(.8f));
            _cards.Add(card);
            _stage.Add(card.At(Corner.Center));
            _pegs.With(kit.Icon(VaultSurfaces.Peg, PegSize * size));
        }
        _pegs.Node.ActiveSelf = Model.Cards.Count > 1;
        _counter.Node.ActiveSelf = Model.Count > 1;
        _all.Node.ActiveSelf = false;
        (_beam.Alpha, _aura.Alpha, _flash.Alpha) = (0, 0, 0);
        _hint.Node.ActiveSelf = _done.Node.ActiveSelf = false;
        ShowCounter();
        ShowBox(0);
    }

    void ShowCounter() => _counter.Text = $"{_turned} / {Model.Count}";

    void ShowBox(int from) => _bench.Show([.. Model.Cards.Skip(from).Select(loot => loot.Card.Look)]);

    protected override void Clear()
    {
        _cards.Clear();
        foreach (var part in new[] { _stage, _pegs.Node, _all.Node })
            part.DestroyChildren();
    }

    /// <summary>The box jumps onto the bench, and its first card stirs.</summary>
    Sequence Arrive() => new Sequence()
        .Append(_bench.Hop())
        .Insert(0, _beam.FadeTo(.9f, .4f))
        .Call(() => Tween.After(0, GoOn).For(this).Unscaled());

    /// <summary>A card flies up with its back to the player, turns in the air and flashes. The one before finds its peg.</summary>
    Sequence Turn(int index)
    {
        const float rise = .45f, wait = .12f, turn = .12f;
        var (loot, card) = (Model.Cards[index], _cards[index]);
        var look = loot.Card.Look;
        var suspense = wait + .2f * Math.Max(0, look.Rank - 1);
        var shown = rise + suspense + turn;
        var motion = new Sequence()
            .Call(0, () =>
            {
                (card.Node.ActiveSelf, card.IsTurned, _hint.Node.ActiveSelf) = (true, false, false);
                ShowBox(index + 1);
                Audio.PlaySound(AudioEvent.LootBoxShowNextLoot);
            })
            .Insert(0, card.SlideYTo(StageHeight, rise).From(BoxHeight).Ease(Ease.OutBackBy(1.2)))
            .Insert(0, card.ScaleTo(.9f, rise).From(new(.12f)).Ease(Ease.OutCubic))
            .Insert(0, card.TurnTo(default, rise).From(new(0, 0, index % 2 == 0 ? 30 : -30)))
            .Insert(0, _aura.FadeTo(0, .2f))
            .Insert(rise, _wall.ShineLike(VaultSurfaces.Night(look), suspense + turn))
            .Insert(rise + suspense, card.ScaleTo(new Vector3(0, .95f, 1), turn).Ease(Ease.InQuad))
            .Call(shown, () => Reveal(card, loot))
            .Insert(shown, card.ScaleTo(1, .35f).Ease(Ease.OutBackBy(2.4)))
            .Insert(shown, card.TurnTo(new(0, 0, -2.5f), .35f))
            .Insert(shown, _aura.FadeTo(.75f, .3f))
            .Insert(shown, _flash.FadeTo(0, .4f).FromAtStart(look.Rank > 1 ? .95f : .5f));
        if (Count(loot) is { } standing)
            motion.Insert(shown, _evolution.MoveTo(standing, .4f));
        return index > 0 ? motion.Insert(0, HangUp(index - 1)) : motion;
    }

    void Reveal(VaultBigCard card, VaultLootCard loot)
    {
        card.IsTurned = true;
        ShowCounter();
        _burst.Emit(12 + 12 * loot.Card.Look.Rank);
        Audio.Play(loot.Card.Look.Rank > 1 ? Effects.LevelUp : Effects.Find);
        Vibration.PlayVibro(HapticType.LightImpact);
        if (Model.Cards.Count == 1)
            ShowEnd();
        else
        {
            _hint.SetText(_next < Model.Cards.Count ? "vault_turn_next" : "tap_to_continue");
            _hint.Node.ActiveSelf = true;
        }
    }

    void ShowEnd()
    {
        _done.Node.ActiveSelf = true;
        _done.ScaleTo(1, .25f).From(new(.6f)).Ease(Ease.OutBack).Unscaled();
    }

    Sequence HangUp(int index)
    {
        var (card, peg) = (_cards[index], _pegs.Node.Children[index]);
        var place = _stage.Transform.ToLocal(peg.Rect.ToWorld(new(peg.Rect.Center, 0)));
        return new Sequence()
            .Append(card.SlideTo(new(place.X, place.Y), .35f).Ease(Ease.InOutSine))
            .Join(card.ScaleTo(peg.Rect.Width / VaultBigCard.Size.X * .9f, .35f).Ease(Ease.InOutSine))
            .Join(card.TurnTo(default, .35f))
            .Call(() =>
            {
                card.Node.ActiveSelf = false;
                var loot = Model.Cards[index];
                var found = new Kit().VaultSmallCard(loot.Card, _pictures, loot.Count, loot.Card.IsForgeable && !Model.IsForged).At(Corner.Center);
                found.Transform.LocalScale = new(peg.Rect.Width / PegSize);
                peg.Add(found);
            });
    }

    /// <summary>All that was in the box, side by side.</summary>
    Sequence ShowAll()
    {
        var kit = new Kit();
        foreach (var loot in Model.Cards)
            _all.With(Node.Ui("cell").With(Enlarged(kit.VaultSmallCard(loot.Card, _pictures, loot.Count, loot.Card.IsForgeable && !Model.IsForged))));
        _all.Columns = Math.Min(Model.Cards.Count, Model.Cards.Count > 6 ? 4 : 3);
        _all.CentersLastRow = true;
        _all.Gap = new(20);
        var rows = (Model.Cards.Count + _all.Columns - 1) / _all.Columns;
        _all.Sized(1290, rows * 350).At(Corner.Center, 0, 130);
        _all.Node.ActiveSelf = true;
        Runtime.Current.Ui.LayOut(Rect);
        var last = _cards[^1];
        var motion = new Sequence()
            .Call(0, () => (_hint.Node.ActiveSelf, _pegs.Node.ActiveSelf) = (false, false))
            .Insert(0, last.ScaleTo(0, .2f).Ease(Ease.InBack))
            .Insert(0, _aura.FadeTo(.35f, .2f));
        foreach (var (place, cell) in _all.Node.Children.Index())
            motion.Insert(.1 * place, cell.ScaleTo(1, .3f).From(Vector3.Zero).Ease(Ease.OutBack));
        return motion.Call(() =>
        {
            last.Node.ActiveSelf = false;
            ShowEnd();
        });

        static Node Enlarged(Node card)
        {
            card.At(Corner.Center).Transform.LocalScale = new(1.5f);
            return card;
        }
    }
}
