using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Stage;

/// <summary>The computer's loudspeakers. A thread of the device's own asks for the next samples.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    private readonly Mixer _mixer;
    private readonly Log _log;
    private readonly float[] _samples = new float[2048];
    private GCHandle _self;
    private SDL_AudioStream* _stream;
    private bool _isMissing;
    private bool _hasFailed;

    public SoundDevice(Mixer mixer, Log log)
    {
        _mixer = mixer;
        _log = log;
        _self = GCHandle.Alloc(this);
    }

    /// <summary>Whether the system still lists the one that plays. One that has gone may ask on, and nobody hears it.</summary>
    public bool IsKnown
    {
        get
        {
            // SDL tells only the name of the one that it has chosen.
            var name = SDL_GetAudioDeviceName(SDL_GetAudioStreamDevice(_stream));
            using var devices = SDL_GetAudioPlaybackDevices();
            for (var i = 0; i < devices?.Count; i++)
                if (SDL_GetAudioDeviceName(devices[i]) == name)
                    return true;
            return false;
        }
    }

    /// <summary>
    /// Opens the one that the system has chosen; the one before must be closed. False when there is none, which the log tells once.
    /// </summary>
    public bool Open()
    {
        // Only a fresh start finds a device that has come since the last one.
        StopSystem();
        var fault = Start();
        if (fault != null && !_isMissing)
            _log.Write(new(LogLevel.Warning, $"{fault}, the game plays silently: {SDL_GetError()}"));
        _isMissing = fault != null;
        return !_isMissing;
    }

    /// <summary>Drops the word of devices that have come or gone. Only for the game's thread.</summary>
    public static void ForgetChanges()
    {
        SDL_PumpEvents();
        SDL_FlushEvents((uint)SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED, (uint)SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED);
    }

    /// <summary>Waits for the sound service, however long it takes.</summary>
    public void Close()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    public void Dispose()
    {
        Close();
        StopSystem();
        if (_self.IsAllocated)
            _self.Free();
    }

    /// <returns>What went wrong; null when it plays.</returns>
    private string? Start()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return "No sound device";
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(_self));
        return _stream != null && SDL_ResumeAudioStreamDevice(_stream) ? null : "The sound device does not open";
    }

    /// <summary>Without effect unless it is on. It stays on without a device, to tell when one comes.</summary>
    private static void StopSystem() => SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(IntPtr self, SDL_AudioStream* stream, int wantedBytes, int totalBytes) =>
        ((SoundDevice)GCHandle.FromIntPtr(self).Target!).Feed(stream, wantedBytes / sizeof(float));

    private void Feed(SDL_AudioStream* stream, int wanted)
    {
        // An error must not leave through the device's own code: the game would end.
        try
        {
            while (wanted > 0)
            {
                var part = _samples.AsSpan(0, Math.Min(wanted, _samples.Length));
                _mixer.Feed(part);
                fixed (float* first = part)
                    SDL_PutAudioStreamData(stream, (IntPtr)first, part.Length * sizeof(float));
                wanted -= part.Length;
            }
        }
        catch (Exception error)
        {
            if (!_hasFailed)
                _log.Write(new(LogLevel.Error, "The sound mix failed", error));
            _hasFailed = true;
        }
    }
}
