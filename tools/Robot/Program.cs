using Robot;

// dotnet run -c Release --project tools/Robot -- traffic [--plans 200] [--minutes 60]
if (args is ["traffic", .. var options])
    return TrafficCommand.Run(options);
Console.Error.WriteLine("Say what to play: traffic");
return 1;
