using Art;
using Engine;
using Game;
using Shared;
using static Game.DialogueAlign;
using static Game.PlayerDialogueAnimation;

namespace Robot;

/// <summary>The smallest scene there can be: two people, and a car. June has been waiting at the road for somebody whom she can help.</summary>
public sealed class WrongTurn(Studio studio)
    : Episode(studio, Ended, new(StateName.Nevada, Level: 0, Business: 0, BusinessLevel: 5) { SeenFrom = 3 })
{
    public const string Ended = "WrongTurnEnded";

    static readonly PlayerDialogueConfig June = PlayerDialogueConfig.HeroLeft, Boone = new(Right, DialoguePlayerType.Visitor);

    public override bool IsEvidence => false;

    protected override void Linger(Stage stage)
    {
        stage.Hero.TeleportTo(stage.Mark(3.2f, 10.3f, 8, 14));
        stage.Hero.Act(Thinking);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, boone, car) = (stage.Hero, stage.Add(Boone), stage.Add(new(Cars.Camper), CarPaint.All[2]));
        using var road = Run.Hold(Forecourt.StopTraffic());
        Film(stage.Point(6, 9.8f, 1.5f), new(30, 22, -20));
        await car.ArriveAt(stage.Road.Kerb(6, flow: 1), from: -60, token);
        await stage.GetOut(car.Transform, token, boone);
        await boone.WalkTo(Pose.Facing(stage.Site.At(5, 10.1f), june.Transform.Position), token);
        await Talk("wrong_turn", token,
            new(Boone, "wrong_turn_boone", Mood.Worried, HandsUp),
            new(June, "wrong_turn_june", Mood.Happy, PointigUp) { Emoji = Emoji.Satisfied });
        await stage.GetIn(car.Transform, WalkStyle.Run, token, boone);
        june.Act(Waving);
        await car.DriveOff(to: -60, token);
        await Say(june, "wrong_turn_last", token);
        stage.Leave(june);
    }

    /// <summary>A plug-in finds its module, texts and keys by itself.</summary>
    public sealed class Module : ITutorialModule, IPrefKeySource
    {
        public IEnumerable<(string Name, PrefKeyType Type)> Keys => [(Ended, PrefKeyType.Int)];

        public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(this);

        public void Core(ScopeBuilder services)
        {
            services.Scene<WrongTurn>();
            Texts.Add("en", new Dictionary<string, string>
            {
                ["wrong_turn_boone"] = "Loretta wants to see the ocean. Is it far?",
                ["wrong_turn_june"] = "Two states. And you're pointing at the other one.",
                ["wrong_turn_last"] = "He SIGNALED.",
            });
        }
    }
}
