using System.Numerics;
using R3;

namespace Events;

/// <summary>The picture of the mine, and the show that plays there. The player can drag it up and down, and tap its blocks.</summary>
sealed partial class MineShow : Component, IMineShow, IPressable
{
    /// <summary>How far a finger may move before it counts as dragging, in canvas units.</summary>
    const float Slack = 22;

    readonly MineStage _stage = new();
    readonly ModelView _view;
    readonly MineCamera _camera;
    readonly Image _sky, _veil;
    readonly MineAir _air;
    readonly Acts _acts = new();
    readonly Subject<Cell> _tapped = new();
    readonly ParticleSystem _sparks = MineSparks.Blow(), _dust = MineSparks.Dust();
    Cell _miner;
    float _dragged;
    bool _isFollowing = true;

    public MineShow(Kit kit)
    {
        _sky = kit.Surface(MineSky.Dusk).Fill();
        _view = Make("mine", new ModelView(_stage.Scene) { Pitch = 9, LargestDetailed = 1536, IsLively = true }).Fill();
        _air = Make("air", new MineAir(kit)).Fill();
        _veil = kit.Surface(MineSky.Night).Fill();
        _veil.Alpha = 0;
        _camera = new(_view);
        _stage.Miner.Hit += Strike;
    }

    /// <summary>The player has tapped a block.</summary>
    public Observable<Cell> Tapped => _tapped;

    /// <summary>A block has burst.</summary>
    public event Action<Cell>? Opened;

    /// <summary>A sound is to be played.</summary>
    public event Action<SoundRecipe>? Heard;

    public bool HasPass { get; set; }
    public bool IsPlaying => _acts.ArePlaying;

    public MineField Field => _stage.Field;

    /// <summary>Whether the picture is wider than high.</summary>
    public bool Lies { get; set; }

    /// <summary>The width of a cell, in canvas units.</summary>
    public float CellSize => MineGrid.Size * _camera.Metre;

    /// <summary>Where a block is seen, from the middle of the picture.</summary>
    public Vector2 Seen(Cell block) => _view.Seen(Field.Middle(block));

    public void Show(MineField field, Cell miner)
    {
        Skip();
        _stage.Build(field);
        Place(miner);
        OnRectSizeChanged();
        _camera.Height = Home;
        Look();
    }

    public void Skip() => _acts.Skip();

    void IPressable.OnPress(Pointer pointer) => _dragged = 0;

    void IPressable.OnMove(Pointer pointer)
    {
        var way = pointer.Delta.Y / Node.GetInParents<Canvas>()!.PixelsPerUnit;
        _dragged += Math.Abs(way);
        if (_dragged < Slack || _acts.ArePlaying)
            return;
        _isFollowing = false;
        _camera.Height = _camera.Within(_camera.Height - way / _camera.Metre);
    }

    void IPressable.OnRelease(Pointer pointer)
    {
        if (_dragged >= Slack || BlockAt(pointer.On(Rect) - Rect.Center) is not { } block)
            return;
        Answer(block);
        _tapped.OnNext(block);
    }

    Cell? BlockAt(Vector2 place)
    {
        foreach (var block in Field.Places)
        {
            var way = Vector2.Abs(place - Seen(block));
            var reach = block == Field.Last ? new(Field.Width(), MineGrid.LastHeight) : new Vector2(MineGrid.Size);
            if (way.X < reach.X / 2 * _camera.Metre && way.Y < reach.Y / 2 * _camera.Metre)
                return block;
        }
        return null;
    }

    protected override void OnCreate()
    {
        Node.Add(new Image { Color = Color.Clear });
        Node.Add(_sky.Node, _view.Node, _air.Node, Make("dust", _dust, 0, 0).At(Corner.Center).Node, Make("sparks", _sparks, 0, 0).At(Corner.Center).Node, _veil.Node);
    }

    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnDisable() => Skip();
    protected override void OnDestroy() => _acts.Dispose();

    protected override void OnRectSizeChanged()
    {
        if (_stage.Field is null || Rect.Width < 1)
            return;
        _camera.Fit(Rect.Size, Field, Lies);
        // A ride begins above all that the player may look at.
        if (!_acts.ArePlaying)
            _camera.Height = _camera.Within(_camera.Height);
    }

    protected override void OnUpdate()
    {
        if (_stage.Field is null)
            return;
        if (_isFollowing && !_acts.ArePlaying)
            _camera.Height += (Home - _camera.Height) * (1 - MathF.Exp(-4 * Clock.UnscaledDelta));
        Look();
    }

    /// <summary>Where the camera rests: with the miner a little above the middle.</summary>
    float Home => _camera.Within(_stage.Miner.Transform.LocalPosition.Y - .6f);

    void Look()
    {
        _stage.CarryLight();
        _camera.Look(Clock.UnscaledTime);
        if (_stage.Light.At(_camera.Height, _stage.Scene.Parent?.Transform.Position ?? default) is { } light)
            _view.Lighting = light;
        var miner = _stage.Miner.Transform.LocalPosition;
        _air.Follow(_view.Seen(miner + new Vector3(.3f, 1.2f, 0)), _view.Seen(default).Y,
            _stage.Lunch is { } lunch && lunch.Parent == _stage.Mine ? _view.Seen(lunch.Transform.LocalPosition + new Vector3(0, .3f, .4f)) : null);
    }

    void Place(Cell miner)
    {
        _miner = miner;
        _stage.Miner.Stand(WorkPlace.Of(Field, miner));
    }

    Task Act(Sequence motion, CancellationToken token)
    {
        _isFollowing = true;
        return _acts.Play(motion, token);
    }

    void Play(SoundRecipe sound) => Heard?.Invoke(sound);
}
