using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Somebody who plays in a scene of the story, and is hidden until placed. Cancelling a move stops the figure, so that a
/// skipped scene leaves nobody walking.
/// </summary>
public class SceneCharacter : Component
{
    const float Hurry = 1.25f, TurnTime = .5f;

    /// <summary>How many times as long as the straight way somebody may take, and seconds for corners on top.</summary>
    const float Detour = 3, Corners = 4;

    static readonly Logger Log = Logger.For<SceneCharacter>();

    /// <summary>Whose lines this figure acts; none for those without any.</summary>
    public DialoguePlayerType? Speaker { get; private set; }
    public PersonLook Look { get; private set; }
    public CharacterInfo CharacterInfo { get; private set; }

    /// <summary>Over the head, where bubbles and emoji appear.</summary>
    public Transform DialoguePoint => CharacterInfo.DialoguePoint;

    /// <summary>Somebody with a part, and a face that the camera may come close to. Add its node to the stage.</summary>
    public static T Make<T>(DialoguePlayerType speaker) where T : SceneCharacter, new() => Dress(new T { Speaker = speaker }, Speakers.Looks[speaker]);

    /// <summary>Somebody who looks in the level as he does in the dialogue.</summary>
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

    /// <summary>False: nobody sees the figure, which stands, walks and acts all the same.</summary>
    public bool IsSeen
    {
        set
        {
            foreach (var part in Node.All<IDrawn>().OfType<Component>())
                part.Enabled = value;
        }
    }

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

    /// <summary>Ends on arrival, where the figure turns the way of the pose. Who is stuck is there all the same after a while, so that no scene waits for ever.</summary>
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

    /// <summary>Stands about in one of the six ways of it, with the usual face.</summary>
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

    /// <param name="mood">None: the usual face.</param>
    public void Feel(Emotion? mood) => Get<FaceEmotionController>()?.SetEmotion((mood ?? Look.Mood).Id);

    /// <summary>What both hands hold when he walks as one who carries. None: a crate.</summary>
    public void Carry(Mesh? thing) => Node.Require<ToolBelt>().Burden = thing;

    /// <summary>Ends with the flash.</summary>
    public async Task TakePhoto(CancellationToken token)
    {
        Act("TakePhoto");
        await Wait.Seconds(.95, token);
        Fx.Play(Node.Parent!, Fx.Flash(), Transform.ToWorld(new(0, 1.15f, -.45f)));
    }

    /// <summary>From the shoulders up, with a cherry on top. Whoever is rinsed changes back.</summary>
    public void CoverInFoam()
    {
        Fx.Play(Node.Parent!, Fx.Puff(), DialoguePoint.Position - Vector3.UnitY * .6f);
        ChangeInto(Look with { Name = Look.Name + "-foamed", Extras = [.. Look.Extras, Extra.FoamCap], Neckwear = Neckwear.FoamCollar });
    }

    public void ChangeInto(PersonLook look) => new Figure(Look = look, fine: Speaker is not null).PutOn(Node);

    /// <summary>Straight there in a movement that is no walk, whatever lies in between.</summary>
    protected async Task Slide(string movement, Vector3 to, float seconds, CancellationToken token)
    {
        CharacterInfo.Stop();
        Transform.KillTweens();
        Act(movement);
        await this.MoveTo(to, seconds).Ease(Ease.Linear).Link(Node).Wait(token);
        token.ThrowIfCancellationRequested();
    }
}
