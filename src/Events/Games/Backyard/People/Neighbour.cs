using System.Numerics;

namespace Events;

/// <summary>One of the garden's owners, who watches how it is dug up.</summary>
sealed class Neighbour(PersonLook look, int idle) : Component
{
    /// <summary>Leans people back a little, since the camera looks down at them.</summary>
    static readonly Quaternion Lean = Rotations.Euler(10, 0);

    /// <summary>In metres a second.</summary>
    const float RunningSpeed = 2.9f;

    const float Forever = float.PositiveInfinity;

    Animator _body;
    FaceEmotionController _face;
    Tween? _calming;
    ParticleSystem? _tears;
    (Vector3 Place, float Turn, float Scale) _home;

    /// <summary>Where the person usually stands.</summary>
    public Vector3 Place => _home.Place;

    /// <summary>The point above the head, where a speech bubble begins.</summary>
    public Vector3 Crown => _home.Place + new Vector3(0, 1.8f * _home.Scale, 0);

    public static Neighbour On(Node stage, PersonLook look, Vector3 place, float turn, float scale, int idle)
    {
        var neighbour = new Neighbour(look, idle) { _home = (place, turn, scale) };
        var person = People.MakeCloseUp(look);
        person.Add(new GroundShadow { Box = new(new(-.3f, 0, -.26f), new(.3f, 1.55f, .26f)) });
        person.Add(neighbour);
        stage.Add(person);
        (neighbour._body, neighbour._face) = (person.Require<Animator>(), person.Require<FaceEmotionController>());
        neighbour.GoHome();
        return neighbour;
    }

    /// <summary>Puts the person at the usual place, with the usual face.</summary>
    public void GoHome()
    {
        Transform.KillTweens();
        (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (_home.Place, Lean * Rotations.Yaw(_home.Turn), new(_home.Scale));
        Calm();
    }

    /// <summary>Ends a walk at the usual place at once, and work, too.</summary>
    public void Stay()
    {
        if (_body.StateOf() is "walk" or "WalkWithRun" or "Dig" || Transform.LocalPosition != _home.Place)
            GoHome();
    }

    /// <param name="movement">Any trigger of a person's animator.</param>
    /// <param name="seconds">How long it takes until the person calms down.</param>
    public void Act(string movement, Emotion mood, float seconds)
    {
        _body.ResetAllTriggers();
        _body.SetTrigger(movement);
        _face.SetEmotion(mood.Id);
        _calming?.Kill();
        _calming = seconds < Forever ? Tween.After(seconds, Calm).For(this).Unscaled().Link(Node) : null;
    }

    /// <summary>Cries until another act begins.</summary>
    public void Weep()
    {
        Act("MakeCry", Mood.Sad, Forever);
        if (_tears is null)
            Node.Find(Physique.Head)!.Add(new Node("tears") { (_tears = Fx.Tears()) }.At(0, .33f, -.24f));
        _tears.Play();
    }

    /// <summary>Walks up the path to the house, and goes in.</summary>
    /// <param name="path">Where the path begins.</param>
    /// <param name="size">The person's size at the door: the house is far smaller than people.</param>
    public async Task Leave(Vector3 path, Vector3 door, float size, CancellationToken token)
    {
        Walk();
        await WalkTo(path, _home.Scale, token);
        await WalkTo(door, size, token);
        await this.ScaleTo(0, .5f).Ease(Ease.InSine).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Comes down the path from the house to the usual place.</summary>
    /// <param name="from">Where on the path the person is first seen, and how large.</param>
    /// <param name="path">Where the path ends.</param>
    public async Task Come((Vector3 Place, float Size) from, Vector3 path, CancellationToken token)
    {
        (Transform.LocalPosition, Transform.LocalScale) = (from.Place, new(from.Size));
        Walk();
        await WalkTo(path, _home.Scale, token);
        await WalkTo(_home.Place, _home.Scale, token);
        _ = this.RotateLocalTo(Lean * Rotations.Yaw(_home.Turn), .25f).Unscaled().Link(Node);
        Calm();
    }

    void Walk()
    {
        _calming?.Kill();
        _body.ResetAllTriggers();
        _body.SetFloat("WalkSpeed", 1.3f);
        _body.SetTrigger("Walk");
    }

    async Task WalkTo(Vector3 to, float size, CancellationToken token)
    {
        var way = to - Transform.LocalPosition;
        var seconds = way.Length() / 2.1f;
        _ = this.RotateLocalTo(Rotations.Look(way), .4f).Unscaled().Link(Node);
        _ = this.ScaleTo(size, seconds).Ease(Ease.Linear).Unscaled().Link(Node);
        await this.MoveLocalTo(to, seconds).Ease(Ease.Linear).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Runs to where the chest seems to come down, and back to where it does, with open arms and too late.</summary>
    public async Task Chase(Vector3 wrong, CancellationToken token)
    {
        _calming?.Kill();
        _face.SetEmotion(Mood.Happy.Id);
        _body.SetBool("WalkWithRun", true);
        _body.SetFloat("RunningBlending", 1);
        _body.SetFloat("WalkSpeed", 1.6f);
        _body.ResetAllTriggers();
        _body.SetTrigger("Walk");
        await RunTo(wrong, token);
        for (var reach = 0d; reach < Vector3.Distance(wrong, _home.Place) / RunningSpeed; reach += .5)
            _ = Tween.After(reach, () => _body.SetTrigger("Push")).For(this).Unscaled().Link(Node);
        await RunTo(_home.Place, token);
        _ = this.RotateLocalTo(Lean * Rotations.Yaw(_home.Turn), .25f).Unscaled().Link(Node);
        Calm();
    }

    async Task RunTo(Vector3 to, CancellationToken token)
    {
        var way = to - Transform.LocalPosition;
        _ = this.RotateLocalTo(Lean * Rotations.Look(way), .15f).Unscaled().Link(Node);
        await this.MoveLocalTo(to, way.Length() / RunningSpeed).Ease(Ease.Linear).Unscaled().Link(Node).Wait(token);
    }

    void Calm()
    {
        _calming?.Kill();
        _tears?.Stop();
        _body.ResetAllTriggers();
        _body.SetBool("WalkWithRun", false);
        _body.SetInt("IdleRandom", idle);
        _body.SetTrigger("Idle");
        _face.SetEmotion(look.Mood.Id);
    }
}
