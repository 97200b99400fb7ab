/*
 * Checks that an AirVehicleSound passes between two sources so that in the end the clip of the
 * last flying state alone is heard, and that a HelicopterPropellerSound can start again after its
 * object was switched off. The constructor puts one engine on two sources and gives it three
 * categories, one of them without a clip. The tests then send flying states, through the static
 * signal or straight to ChangeSoundState, let the host play on, and read volume and clip from the
 * sources.
 */
using Playhouse.Games.Planes;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How a plane's engine goes from one sound over to the next.</summary>
public sealed class EngineTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly AirVehicleSound _engine;
    private readonly SoundSource[] _sources = [new(), new()];

    public EngineTests()
    {
        _host.Root.Add("Sources", _sources[0], _sources[1]);
        _engine = _host.Root.Add("Engine").Add(new AirVehicleSound
        {
            _airVehicleAudioSources = [.. _sources.Select(source => new AirVehicleAudioSource(source))],
            _airSoundCategories =
            [
                new(AirVehicleFlyingState.CalmFlying, Clip("calm"), Loop: true),
                new(AirVehicleFlyingState.Climbing, Clip("up"), Loop: true),
                new(AirVehicleFlyingState.Turbo, null, Loop: true),
            ],
        });
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("CalmFlying", "calm")]
    [InlineData("CalmFlying Climbing", "up")]
    [InlineData("CalmFlying Climbing CalmFlying", "calm")]
    [InlineData("CalmFlying Turbo", "")]
    [InlineData("CalmFlying Falling", "")]
    [InlineData("CalmFlying Falling Climbing", "up")]
    public void The_last_way_of_flying_is_heard_alone_however_quickly_it_came(string states, string heard)
    {
        // With a pause of 0 the states follow each other at once, with 2 they have time to settle.
        // The engine is not rebuilt between rounds, so each later round starts from the sound that
        // the round before ended with.
        foreach (var pause in (float[])[0, 0.1f, 0.4f, 2])
        {
            foreach (var state in states.Split(' ').Select(Enum.Parse<AirVehicleFlyingState>))
            {
                Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(state);
                _host.Play(pause);
            }
            _host.Play(2);
            // Names of sources heard together are joined, so an old sound that lingers gives two
            // names and fails. Silence gives an empty text, which is right for Turbo, whose clip
            // is null, and for Falling, which has no category.
            Assert.Equal(heard, string.Join(' ',
                _sources.Where(source => source is { IsPlaying: true, Volume: > 0 }).Select(source => source.Clip!.Name)));
            // A fade that was broken off by the next state must not leave a source somewhere
            // between.
            Assert.All(_sources, source => Assert.True(source.Volume is 0 or 1));
        }
    }

    [Fact]
    public void One_sound_fades_into_the_other()
    {
        _engine.ChangeSoundState(AirVehicleFlyingState.CalmFlying);
        _host.Play(1);
        _engine.ChangeSoundState(AirVehicleFlyingState.Climbing);
        // In the middle of the fade both must be partly heard; a hard switch would put one at 0
        // and the other at 1.
        _host.Play(0.35f);
        Assert.All(_sources, source => Assert.InRange(source.Volume, 0.2f, 0.8f));
        // Both fall silent at once here: no frame is played between switching off and looking.
        _engine.Enabled = false;
        Assert.All(_sources, source => Assert.Equal((0, false), (source.Volume, source.IsPlaying)));
    }

    [Fact]
    public void A_rotor_that_was_hidden_in_the_air_is_heard_again()
    {
        var source = new SoundSource();
        var rotor = _host.Root.Add("Rotor", source, new HelicopterPropellerSound { sound = Clip("rotor") });
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(AirVehicleFlyingState.StartEngine);
        Assert.False(source.IsPlaying);
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(AirVehicleFlyingState.Idling);
        Assert.True(source.IsPlaying);

        rotor.Active = false;
        rotor.Active = true;
        // Being shown again does not start the rotor by itself. It takes the next signal, and
        // CalmFlying must do as well as Idling did.
        Assert.False(source.IsPlaying);
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(AirVehicleFlyingState.CalmFlying);
        Assert.True(source.IsPlaying);
    }

    private static SoundClip Clip(string name) => SoundClip.FromSamples(name, new float[48_000]);
}
