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
    private bool _hasFailed;

    private SoundDevice(Mixer mixer, Log log)
    {
        _mixer = mixer;
        _log = log;
        _self = GCHandle.Alloc(this);
    }

    /// <summary>Null when there is none, which the log tells.</summary>
    public static SoundDevice? Open(Mixer mixer, Log log)
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            log.Write(new(LogLevel.Warning, $"No sound device, the game plays silently: {SDL_GetError()}"));
            return null;
        }
        var device = new SoundDevice(mixer, log);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        device._stream = SDL_OpenAudioDeviceStream(
            SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(device._self));
        if (device._stream != null && SDL_ResumeAudioStreamDevice(device._stream))
            return device;

        log.Write(new(LogLevel.Warning, $"The sound device does not open, the game plays silently: {SDL_GetError()}"));
        device.Dispose();
        return null;
    }

    public void Dispose()
    {
        if (_stream != null)
            SDL_DestroyAudioStream(_stream);
        _stream = null;
        if (_self.IsAllocated)
            _self.Free();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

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
