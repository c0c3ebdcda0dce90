namespace Events;

/// <summary>Announces a new race, with what there is to win. A tap on a chest tells what is in it.</summary>
public sealed class GeneralLeaderboardActiveAnnouncePopup : ActiveAnnouncePopup
{
    GeneralRace _race;

    void Construct(GeneralRace race) => _race = race;

    protected override Node Build(Kit kit) => Poster(kit, new(Stand, new(0x2E8BFF, 0xB4E4FF), new(0x6E42D8, 0x3F1C78), 0x34187A,
        "general_leaderboard_title", "general_leaderboard_invitation", "announce_enter")
    {
        Prizes = EventPoster.Chests(kit, _race.Prizes.Select(prize => prize.Chest).Where(chest => chest != LootBoxType.none)),
    });

    /// <summary>The empty winners' stand, on which June and a cactus try out how it feels.</summary>
    static ModelView Stand()
    {
        var (june, cup) = (People.MakeCloseUp(Cast.June), Laurels.Of(1).ToModel());
        Put(june, 1, 1.3f, turn: 165);
        Put(cup, 0, 1.4f);
        june.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Grin.Id);
        june.Add(new Gesture(june.Require<Animator>(), "HandWavingShort"));
        var stand = new Node("stand") { StandModel.Gate(), StandModel.Seats(), june, cup, Put(Hopeful.Placed(), 2, 1) };
        stand.Add([.. Enumerable.Range(0, 3).Select(StandModel.Crowd), .. Enumerable.Range(0, StandModel.Blocks.Count).Select(StandModel.Block)]);
        return new(stand) { Pitch = 1, Width = 6.9f, Middle = new(0, 3.1f, 0), Detail = 1, Lighting = Podium.Noon };

        static Node Put(Node who, int place, float scale, float turn = 0)
        {
            who.Transform.SetPose(new(StandModel.Blocks[place].X, StandModel.Blocks[place].Height, .2f), Rotations.Yaw(turn));
            who.Transform.LocalScale = new(scale);
            return who;
        }
    }

    static Mesh Hopeful => Stages.Model("hopeful cactus", mesh =>
    {
        const float height = 2;
        var plant = Plants.Cactus(2);
        var scale = height / plant.Mesh.Bounds.Size.Y;
        plant.AddTo(mesh, 0, 0, scale: scale);
        using (mesh.At(0, height - .32f, roll: -8, scale: .8f))
            Hat.Cowboy(new(mesh, Cast.June.Head, new(1, 1), fine: true), Cast.June with { HatColor = 0xFFC62E });
    });
}

/// <summary>Tells the player that his first trophy has taken him into a new race, once he has had the lesson about it.</summary>
sealed class GeneralLeaderboardInvitation(GeneralRace race, GeneralLeaderboardButton button, MUI ui, Linker level) : IEventInvitation
{
    public LiveEvent? Event => race.Event;
    public bool IsForPlayers => true;

    public bool IsReady =>
        PrefsManager.GetBool(GeneralLeaderboardKeys.GeneralLeaderboardFirstEventTutorialEnded) && race.Board.Results.State.CurrentValue != ResultState.Ready;

    public AnnouncePopup Open(WindowOpenSource source)
    {
        var popup = ui.GetWindow<GeneralLeaderboardActiveAnnouncePopup>();
        popup.Init(() => race.IsOn ? race.Event.SecondsLeft.CurrentValue : null, popup => Lead(popup).Detach());
        popup.SetNextOpenSource(source);
        popup.OpenByFade();
        return popup;
    }

    async Task Lead(AnnouncePopup popup)
    {
        popup.CloseByFade();
        await popup.WaitClosed(level.Token);
        await button.ShowWay();
    }
}
