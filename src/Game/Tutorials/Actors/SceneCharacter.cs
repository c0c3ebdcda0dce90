using System.Numerics;

namespace Game;

/// <summary>
/// Somebody who plays in a scene of the story, and is hidden until placed. Cancelling a move stops the figure, so that a
/// skipped scene leaves nobody walking.
/// </summary>
public class SceneCharacter : Component
{
    const float Hurry = 1.25f, TurnTime = .5f;

    /// <summary>When somebody counts as stuck: after so many times the time for the straight way, and so many seconds on top.</summary>
    const float Detour = 3, Corners = 4;

    static readonly Logger Log = Logger.For<SceneCharacter>();

    /// <summary>The part whose lines this figure acts. Null for somebody without any.</summary>
    public DialoguePlayerType? Speaker { get; private set; }
    public PersonLook Look { get; private set; }
    public CharacterInfo CharacterInfo { get; private set; }

    /// <summary>The place over the head where bubbles and emoji appear.</summary>
    public Transform DialoguePoint => CharacterInfo.DialoguePoint;

    /// <summary>Somebody with a part, and a face that the camera may come close to. Add its node to the stage.</summary>
    public static T Make<T>(DialoguePlayerType speaker) where T : SceneCharacter, new() => Dress(new T { Speaker = speaker }, Speakers.Looks[speaker]);

    /// <summary>Somebody who looks the same in the level as in the dialogue.</summary>
    public static SceneCharacter Make(PlayerDialogueConfig voice) => Dress(new SceneCharacter { Speaker = voice.DialoguePlayerType }, voice.Appearance);

    /// <summary>Somebody who has nothing to say.</summary>
    public static SceneCharacter MakeExtra(PersonLook look) => Dress(new SceneCharacter(), look);

    static T Dress<T>(T character, PersonLook look) where T : SceneCharacter
    {
        (character.Look, character.CharacterInfo) = (look, CharacterInfo.Make(look, hasMoods: character.Speaker is not null));
        character.CharacterInfo.Node.ActiveSelf = false;
        character.CharacterInfo.Node.Add(character);
        return character;
    }

    /// <inheritdoc cref="CharacterInfo.IsSeen"/>
    public bool IsSeen { set => CharacterInfo.IsSeen = value; }

    /// <summary>Shows the figure there, standing still.</summary>
    public void TeleportTo(Pose pose)
    {
        var appears = !Node.ActiveSelf;
        Node.ActiveSelf = true;
        Transform.KillTweens();
        CharacterInfo.TeleportTo(pose.Position, pose.Rotation);
        if (appears)
            Feel(null);
    }

    public void Hide() => Node.ActiveSelf = false;

    /// <summary>Slips through a door.</summary>
    public async Task Vanish(CancellationToken token)
    {
        await this.ScaleTo(0, .3f).Ease(Ease.InBack).Link(Node).Wait(token);
        Hide();
        Transform.LocalScale = new(Physique.Scale);
    }

    public Task WalkTo(Pose to, CancellationToken token) => GoTo(to, WalkStyle.Walk, token);
    public Task RunTo(Pose to, CancellationToken token) => GoTo(to, WalkStyle.Run, token);

    public Task WalkFromTo(Pose from, Pose to, CancellationToken token)
    {
        TeleportTo(from);
        return WalkTo(to, token);
    }

    public Task RunFromTo(Pose from, Pose to, CancellationToken token)
    {
        TeleportTo(from);
        return RunTo(to, token);
    }

    /// <summary>Walks to a place and turns the way of the pose. Somebody who gets stuck is put there after a while, so that no scene waits forever.</summary>
    public async Task GoTo(Pose to, WalkStyle style, CancellationToken token)
    {
        Transform.KillTweens();
        (CharacterInfo.Style, CharacterInfo.SpeedMultiplier.Value) = (style, style == WalkStyle.Run ? Hurry : 1);
        var agent = Node.Require<NavAgent>();
        try
        {
            if (await Flow.Race(token, walk => CharacterInfo.GoTo(to.Position, to.Position + to.Forward, walk),
                walk => Wait.Seconds(Detour * agent.RemainingDistance / agent.Speed + Corners, walk)) == 0)
                return;
            Log.Error($"{Look.Name} can't get to {to.Position:0.0}, and stands at {Transform.Position:0.0}");
            TeleportTo(to);
        }
        catch (OperationCanceledException) when (this.Exists())
        {
            CharacterInfo.Rest();
            throw;
        }
    }

    public void RotateToPoint(Vector3 point)
    {
        Transform.KillTweens();
        _ = this.RotateTo(Pose.Facing(Transform.Position, point).Rotation, TurnTime).Ease(Ease.InOutSine).Link(Node);
    }

    /// <summary>Stands about in one of six ways, with the usual face.</summary>
    public virtual void SetIdle(int index = 0)
    {
        Node.Require<Animator>().SetInt("IdleRandom", Math.Max(index, 0) % 6);
        CharacterInfo.Rest();
        Feel(null);
    }

    public void Act(PlayerDialogueAnimation pose) => Act($"{pose}");

    /// <param name="movement">Any trigger of a person's animator.</param>
    public void Act(string movement)
    {
        if (Node.IsActive)
            CharacterInfo.Gesture(movement);
    }

    /// <param name="mood">Null for the usual face.</param>
    public void Feel(Emotion? mood) => Get<FaceEmotionController>()?.SetEmotion((mood ?? Look.Mood).Id);

    /// <summary>What the figure holds in both hands while carrying something. Null: a crate.</summary>
    public void Carry(Mesh? thing) => Node.Require<ToolBelt>().Burden = thing;

    /// <summary>Takes a photo. Ends with the flash.</summary>
    public async Task TakePhoto(CancellationToken token)
    {
        Act("TakePhoto");
        await Wait.Seconds(.95, token);
        Fx.Play(Node.Parent!, Fx.Flash(), Transform.ToWorld(new(0, 1.15f, -.45f)));
    }

    /// <summary>Covers the head and shoulders in foam, with a cherry on top. Changing back into the former look rinses it off.</summary>
    public void CoverInFoam()
    {
        Fx.Play(Node.Parent!, Fx.Puff(), DialoguePoint.Position - Vector3.UnitY * .6f);
        ChangeInto(Look with { Name = Look.Name + "-foamed", Extras = [.. Look.Extras, Extra.FoamCap], Neckwear = Neckwear.FoamCollar });
    }

    public void ChangeInto(PersonLook look) => new Figure(Look = look, fine: Speaker is not null).PutOn(Node);

    /// <summary>Moves straight to a place in a movement that is no walk, through whatever lies in between.</summary>
    protected async Task Slide(string movement, Vector3 to, float seconds, CancellationToken token)
    {
        CharacterInfo.Stop();
        Transform.KillTweens();
        Act(movement);
        await this.MoveTo(to, seconds).Ease(Ease.Linear).Link(Node).Wait(token);
        token.ThrowIfCancellationRequested();
    }
}
