using SDL;
using static SDL.SDL3;

namespace Stage.Tests;

/// <summary>A device that nobody hears, opened as in a game with a window.</summary>
[Collection(nameof(WindowTests))]
public sealed class SoundDeviceTests : IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 640, Height = 360 });
    private readonly TestHost _host = new();

    public SoundDeviceTests()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        _host.Host.Mixer.OpenDevice();
    }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
    }

    [Fact]
    public void Events_are_read_while_the_device_is_opened_again_and_again()
    {
        // Frames follow each other so fast that the device seems to ask for nothing.
        for (var frames = 0; frames < 150_000; frames++)
        {
            for (var reads = 0; reads < 20; reads++)
                GameLoop.ReadEvents(_window, _host.Host);
            _host.Frame();
        }
    }

    [Fact]
    public void A_device_that_hangs_keeps_no_game_from_ending()
    {
        using var goesOn = new ManualResetEventSlim();
        var (hangs, hasWaited) = (false, false);
        _host.Host.Log.Written += _ =>
        {
            hangs = true;
            goesOn.Wait(10_000);
            hasWaited = true;
        };
        // The device's thread tells the log that it can't mix this one.
        _host.Host.Mixer.Start(SoundClip.FromSamples("none", [0]), new Voice(null!));
        Assert.True(SpinWait.SpinUntil(() => Volatile.Read(ref hangs), 10_000));

        _host.Dispose();

        Assert.False(hasWaited);
        goesOn.Set();
        Assert.True(SpinWait.SpinUntil(() => SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0, 10_000));
    }
}
