namespace Playhouse.Games.Boats;

/// <summary>What a boat sounds like, by the names of her effects.</summary>
/// <param name="Start">Until the engine runs, or the sail is up.</param>
/// <param name="Rest">All the time.</param>
/// <param name="Way">Over it while she is pushed.</param>
/// <param name="Call">Of herself, now and then.</param>
internal sealed record BoatVoice(string Start, string Rest, string Way, string Call)
{
    /// <summary>When a push begins.</summary>
    public string Push { get; init; } = "motor-push";

    /// <summary>To a finger that taps her; by default her call.</summary>
    public string? Answer { get; init; }

    /// <summary>The water along her hull is heard when she is below too.</summary>
    public bool IsDiver { get; init; }

    public void AddTo(SceneObject boat, Animator animator)
    {
        boat.Add(new BoatSounds
        {
            startEngine = Sound(Start),
            engineNormal = Sound(Rest),
            engineAcceleration = Sound(Way),
            acceleration = Sound(Push),
            breaks = Sound("water-brake"),
            specSound = Sound(Call),
            wind = Sound("sea-wind"),
            startEngineVol = 0.6f,
            engineVol = 0.25f,
            engineAccelrationVol = 0.45f,
            accelrationVol = 0.4f,
            breakVol = 0.6f,
            specSoundVol = 0.5f,
        });
        var answer = boat.Add("Answer", new SoundSource { Clip = Sound(Answer ?? Call), Volume = 0.8f });
        boat.Get<BoatDrag>()!._onClick.Add(answer.Get<SoundSource>()!.Play);

        boat.Add(new BoatSoundOnWater { boatAnimator = animator, distanceToPlaySound = 0.3f, playSoundUnderWater = IsDiver });
        boat.Add("Water along the hull",
            new SoundSource { Clip = Sound("hull-water"), Loops = true, PlayOnEnable = true, Volume = 0 },
            new HullWater { _animator = animator, _course = boat.Get<BoatCourse>()! });
    }

    private static SoundClip Sound(string name) => Content.Sound($"boats/{name}");
}
