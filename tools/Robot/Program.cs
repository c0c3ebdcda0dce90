using Robot;

// dotnet run -c Release --project tools/Robot -- --levels 0-18 [--crew asked|common|found|legend|cars] [--seed N] [--seeds N] [--diary MINUTES]
// dotnet run -c Release --project tools/Robot -- month [--days 30] [--seed N] [--keep FOLDER]
// dotnet run -c Release --project tools/Robot -- locks [--days 3] [--seed N]
// dotnet run -c Release --project tools/Robot -- events [ID...]
// dotnet run -c Release --project tools/Robot -- garden [--runs 1000]
// dotnet run -c Release --project tools/Robot -- taps [--level N] [--seed N] [--seeds 10] [--minutes 10]
// dotnet run -c Release --project tools/Robot -- finger [--seed 1] [--seeds 2] [--minutes 30] [--size 1280x720] [--event NAME --save FOLDER]
// dotnet run -c Release --project tools/Robot -- traffic [--first 0] [--plans 200] [--minutes 60] [--fps 60]
// dotnet run -c Release --project tools/Robot -- flow [--level 5] [--seconds 4]
// dotnet run -c Release --project tools/Robot -- money [--level 3] [--minutes 1440]
// dotnet run -c Release --project tools/Robot -- profile [--levels 3]
// dotnet run -c Release --project tools/Robot -- machines [--runs 300] [--seed 1]
// dotnet run -c Release --project tools/Robot -- crashes [--levels 2] [--times 300]
// dotnet run -c Release --project tools/Robot -- claims [NAME...]
// dotnet run -c Release --project tools/Robot -- games [--steps 3]
// dotnet run -c Release --project tools/Robot -- cards [--decks 10000]
// dotnet run -c Release --project tools/Robot -- story [SCENE...]
// dotnet run -c Release --project tools/Robot -- tutorials [[--from 0] [--levels 3] [--heir] | restarts]
switch (args)
{
    case ["--levels", var levels, .. var options]:
        return LevelsCommand.Run(levels, options);
    case ["month", .. var options]:
        return MonthCommand.Run(options);
    case ["locks", .. var options]:
        return LocksCommand.Run(options);
    case ["events", .. var ids]:
        return EventsCommand.Run(ids);
    case ["garden", .. var options]:
        return GardenDrill.Report(options);
    case ["taps", .. var options]:
        return TapsCommand.Run(options);
    case ["finger", .. var options]:
        return FingerCommand.Run(options);
    case ["traffic", .. var options]:
        return TrafficCommand.Run(options);
    case ["flow", .. var options]:
        return FlowDrill.Run(options);
    case ["money", .. var options]:
        return MoneyDrill.Run(options);
    case ["profile", .. var options]:
        return ProfileDrill.Report(options);
    case ["machines", .. var options]:
        return MachinesDrill.Report(options);
    case ["crashes", .. var options]:
        return CrashDrill.Report(options);
    case ["claims", .. var names]:
        return ClaimDrill.Report(names);
    case ["games", .. var options]:
        return GameDrill.Report(options);
    case ["cards", .. var options]:
        return CardDrill.Report(options);
    case ["story", .. var scenes]:
        return SkipDrill.Report(scenes);
    case ["tutorials", .. var options]:
        return TutorialsCommand.Run(options);
    default:
        Console.Error.WriteLine("Say what to play: --levels 0-5, month, locks, events, taps, finger, traffic, flow, money, profile, machines, crashes, claims, games, cards, garden, story, tutorials");
        return 1;
}
