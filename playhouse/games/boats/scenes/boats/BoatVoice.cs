namespace Playhouse.Games.Boats;

/// <summary>What a boat sounds like, by the names of its effects.</summary>
/// <param name="Start">The engine as it starts, or the sail as it goes up.</param>
/// <param name="Rest">Heard all the time.</param>
/// <param name="Way">Heard besides while the boat is pushed.</param>
/// <param name="Call">Heard now and then.</param>
internal sealed record BoatVoice(string Start, string Rest, string Way, string Call)
{
    /// <summary>Heard as a push begins.</summary>
    public string Push { get; init; } = "motor-push";

    /// <summary>The answer to a tap; the call, if there is no other.</summary>
    public string? Answer { get; init; }

    /// <summary>The water along the hull is heard under water too.</summary>
    public bool IsDiver { get; init; }

    /// <summary>The pitches of its propeller, if that is heard.</summary>
    public (float Slow, float Fast)? Propeller { get; init; }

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
            new HullSound { _animator = animator, _boat = boat.Get<BoatAnimatorSync>()! });
        if (Propeller is var (slow, fast))
            AddPropeller(boat, animator, slow, fast);
    }

    private static void AddPropeller(SceneObject boat, Animator animator, float slow, float fast)
    {
        var place = boat.Transform.ToLocal(animator.Get<Figure>()!.Part("propeller").Transform.Position);
        var source = new SoundSource { Clip = Sound("propeller"), Loops = true, PlayOnEnable = true };
        var churning = new LoopSound { _source = source, _normalPitch = slow, _fastPitch = fast };
        boat.Add("Propeller", at: place, source, churning, new Propeller { _churning = churning, _boat = boat.Get<BoatAnimatorSync>()! });
    }

    private static SoundClip Sound(string name) => Content.Sound($"boats/{name}");
}
