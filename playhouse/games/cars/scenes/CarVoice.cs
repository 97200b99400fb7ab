namespace Playhouse.Games.Cars;

/// <summary>The sounds of a car. All cars share one set, each at a pitch of its own, and each has its own call.</summary>
internal static class CarVoice
{
    public static CarSounds Make(CarModel model) => new()
    {
        startEngine = Sound("engine-start"),
        engineNormal = Sound("engine-idle"),
        engineAcceleration = Sound("engine-drive"),
        acceleration = Sound("engine-rev"),
        breaks = Sound("brakes"),
        wind = Sound("wind-high"),
        fallSound = Sound("thump"),
        specSound = Sound(model.Call),
        enginePitch = model.Pitch,
        fallSoundPitch = model.Pitch,
        engineVol = 0.3f,
        engineAccelrationVol = 0.5f,
        accelrationVol = 0.5f,
        breakVol = 0.6f,
        specSoundVol = 0.7f,
    };

    /// <summary>Louder with the speed; silent while its object is off, as in the garage.</summary>
    public static void AddTyres(SceneObject to, string sound = "tyres")
    {
        var quiet = MixGroup.Master.Add("Tyres");
        quiet.Volume = -12;
        to.Add(new CarSoundVolume
        {
            _audio = to.Add(new SoundSource { Clip = Sound(sound), Loops = true, PlayOnEnable = true, Volume = 0, Group = quiet }),
        });
    }

    /// <summary>Very quiet, as two or three of them roll at once.</summary>
    public static SoundOnRoad OfWheel()
    {
        var quiet = MixGroup.Master.Add("Wheels");
        quiet.Volume = -20;
        return new SoundOnRoad { _clip = Sound("road-rumble"), _group = quiet };
    }

    private static SoundClip Sound(string name) => Content.Sound($"cars/{name}");
}
