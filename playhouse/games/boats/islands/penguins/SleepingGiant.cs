namespace Playhouse.Games.Boats;

/// <summary>
/// A huge penguin that sleeps until it is woken: by turns it laughs, sneezes its hat into the air, or hides under it. Then it falls asleep
/// again.
/// </summary>
public sealed class SleepingGiant : Component
{
    internal Figure _face = null!;
    internal SoundSource _voice = null!;
    internal SoundClip? _sneeze;

    // Seconds.
    private const float SurpriseTime = 1;
    private const float LaughTime = 0.6f;
    private const float PeepTime = 0.6f;
    private const float InhaleTime = 0.45f;
    private const float HatFlightTime = 1.1f;
    private const float HideTime = 0.25f;

    private const int Laughs = 4;

    // How far the hat goes up from the head, or down over the eyes.
    private const float HatHop = 0.35f;
    private const float HatFlight = 2.3f;
    private const float HatOverEyes = 0.78f;

    /// <summary>How far eyes and mouth stretch with each laugh.</summary>
    private static readonly Vector3 _stretch = (0.12f, 0.3f, 0);

    private Transform _hat = null!;
    private Vector3 _hatPlace;
    private int _wakings;

    public bool IsAwake { get; private set; }

    protected override void OnWake()
    {
        _hat = _face.Part("hat").Transform;
        _hatPlace = _hat.LocalPosition;
    }

    public void WakeUp()
    {
        Rest();
        IsAwake = true;
        StartCoroutine((_wakings++ % 3) switch
        {
            0 => Laugh(),
            1 => Sneeze(),
            _ => PlayPeekaboo(),
        });
    }

    public void FallAsleep()
    {
        Rest();
        IsAwake = false;
    }

    /// <summary>Answers a finger: half asleep he peeps out from below his hat, which hops.</summary>
    public void Stir()
    {
        _voice.Play();
        if (IsAwake)
            return;
        Rest();
        _hat.JumpLocalTo(_hatPlace, HatHop, 1, PeepTime / 2);
        StartCoroutine(Peep());
    }

    private IEnumerator<Wait> Peep()
    {
        Look("eyes.open", "mouth.none");
        Stretch("eyes.open");
        yield return Wait.Seconds(PeepTime);
        FallAsleep();
    }

    private IEnumerator<Wait> Laugh()
    {
        Look("eyes.open", "mouth.open");
        Stretch("eyes.open");
        yield return Wait.Seconds(SurpriseTime);
        Look("eyes.laugh", "mouth.open");
        for (var i = 0; i < Laughs; i++)
        {
            _voice.Play();
            Stretch("eyes.laugh");
            Stretch("mouth.open");
            yield return Wait.Seconds(LaughTime);
        }
        FallAsleep();
    }

    private IEnumerator<Wait> Sneeze()
    {
        _sneeze?.PlayOnce();
        for (var i = 0; i < 2; i++)
        {
            Look("eyes.asleep", "mouth.open");
            Stretch("mouth.open");
            _hat.JumpLocalTo(_hatPlace, HatHop, 1, InhaleTime);
            yield return Wait.Seconds(InhaleTime);
        }
        Look("eyes.laugh", "mouth.open");
        Stretch("mouth.open");
        _hat.JumpLocalTo(_hatPlace, HatFlight, 1, HatFlightTime);
        _hat.TurnBy(-360, HatFlightTime);
        yield return Wait.Seconds(HatFlightTime / 2);
        Look("eyes.open", "mouth.none");
        yield return Wait.Seconds(HatFlightTime / 2 + SurpriseTime);
        FallAsleep();
    }

    private IEnumerator<Wait> PlayPeekaboo()
    {
        for (var i = 0; i < 3; i++)
        {
            // Open eyes would look angry below the hat's edge.
            Look("eyes.asleep", "mouth.none");
            _hat.MoveLocalTo(_hatPlace - (0, HatOverEyes, 0), HideTime).Ease(Ease.OutSine);
            yield return Wait.Seconds(2 * HideTime);
            Look(i < 2 ? "eyes.open" : "eyes.laugh", "mouth.open");
            Stretch("mouth.open");
            _voice.Play();
            _hat.MoveLocalTo(_hatPlace, HideTime / 2).Ease(Ease.OutBack);
            yield return Wait.Seconds(LaughTime);
        }
        yield return Wait.Seconds(LaughTime);
        FallAsleep();
    }

    /// <summary>Closes his eyes and puts his hat on, whatever he did.</summary>
    private void Rest()
    {
        StopCoroutines();
        Tweens.Kill(_hat);
        (_hat.LocalPosition, _hat.Angle) = (_hatPlace, 0);
        Look("eyes.asleep", "mouth.none");
    }

    private void Look(string eyes, string mouth)
    {
        _face.Show(eyes);
        _face.Show(mouth);
    }

    private void Stretch(string part)
    {
        var shape = _face.Part(part).Transform;
        // A quick finger begins the next one before the last has ended.
        Tweens.Kill(shape);
        shape.Scale = Vector3.One;
        shape.PunchScale(_stretch, LaughTime, swings: 2, elasticity: 1);
    }
}
