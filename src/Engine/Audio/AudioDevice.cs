using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Lets the player hear a game. Where there is no sound device, it does nothing.</summary>
public sealed unsafe class AudioDevice : IDisposable
{
    /// <summary>Frames that are mixed ahead: short enough for a tap to be heard at once.</summary>
    const int BufferSize = 1024;

    /// <summary>Milliseconds.</summary>
    const int LongestGoodbye = 1000;

    static Audio? _heard;

    readonly Audio _audio;
    readonly AudioStream _stream;
    readonly bool _isOpen;

    public AudioDevice(Audio audio)
    {
        _audio = audio;
        if (MayExist())
            Raylib.InitAudioDevice();
        _isOpen = Raylib.IsAudioDeviceReady();
        if (!_isOpen)
        {
            Logger.For<AudioDevice>().Info("No sound device: the game plays silently");
            return;
        }
        Raylib.SetAudioStreamBufferSizeDefault(BufferSize);
        _stream = Raylib.LoadAudioStream(Sound.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
        _heard = audio;
        audio.IsHeard = true;
    }

    public void Pause()
    {
        if (_isOpen)
            Raylib.PauseAudioStream(_stream);
    }

    public void Resume()
    {
        if (_isOpen)
            Raylib.ResumeAudioStream(_stream);
    }

    public void Dispose()
    {
        if (!_isOpen)
            return;
        _audio.IsHeard = false;
        Raylib.StopAudioStream(_stream);
        Raylib.UnloadAudioStream(_stream);
        _heard = null;
        // Linux's sound system never answers once it has been started anew, and the game would go on without a window.
        if (OperatingSystem.IsLinux())
            Task.Run(Raylib.CloseAudioDevice).Wait(LongestGoodbye);
        else
            Raylib.CloseAudioDevice();
    }

    /// <summary>Checked first, because Linux's sound system fills the console with complaints where there is no device.</summary>
    static bool MayExist() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") ||
        Environment.GetEnvironmentVariable("PULSE_SERVER") is not null ||
        File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run", "pulse/native"));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* samples, uint frames) => _heard?.Mix(new(samples, (int)frames * 2));
}
