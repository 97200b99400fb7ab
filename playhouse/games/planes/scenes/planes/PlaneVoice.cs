using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>How a plane sounds in each way of flying, and its answer to a tap.</summary>
internal static class PlaneVoice
{
    /// <summary>The level of engines in dB, low since they are heard for long.</summary>
    private const float EngineLevel = -10;

    private static readonly (AirVehicleFlyingState State, string Sound, bool Loops)[] _sounds =
    [
        (AirVehicleFlyingState.StartEngine, "start", false),
        (AirVehicleFlyingState.Idling, "idle", true),
        (AirVehicleFlyingState.TakeOff, "fast", true),
        (AirVehicleFlyingState.CalmFlying, "calm", true),
        (AirVehicleFlyingState.Climbing, "climb", true),
        (AirVehicleFlyingState.Falling, "dive", true),
        (AirVehicleFlyingState.Manual, "fast", true),
        (AirVehicleFlyingState.Turbo, "turbo", true),
        // As it comes down to the road.
        (AirVehicleFlyingState.None, "calm", true),
        (AirVehicleFlyingState.Landing, "land", false),
    ];

    private static MixGroup Engines
    {
        get
        {
            var engines = MixGroup.Master.Add("Engines");
            engines.Volume = EngineLevel;
            return engines;
        }
    }

    /// <param name="name">Begins the names of its sounds.</param>
    /// <param name="body">The object with the animator, whose movements are heard too.</param>
    public static void AddTo(SceneObject plane, SceneObject body, string name)
    {
        var engine = plane.Add("Engine");
        engine.Add(new AirVehicleSound
        {
            _airVehicleAudioSources = [AddSource(engine), AddSource(engine)],
            _airSoundCategories =
                [.. _sounds.Select(sound => new AirVehicleSoundCategory(sound.State, Clip($"{name}-{sound.Sound}"), sound.Loops))],
        });
        body.Add(new SoundSource());
        body.Add(new AirVehicleSoundAnimationEvent { sound = Clip($"{name}-call") });
    }

    public static void AddRotor(SceneObject plane)
    {
        plane.Add(new SoundSource { Group = Engines });
        plane.Add(new HelicopterPropellerSound { sound = Clip("rotor"), volume = 0.6f });
    }

    private static AirVehicleAudioSource AddSource(SceneObject engine) => new(engine.Add(new SoundSource { Group = Engines }));

    private static SoundClip Clip(string name) => Content.Sound($"planes/{name}");
}
