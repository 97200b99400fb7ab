using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>
/// Soap bubbles that burst under a finger, and on whatever they hit. Each is heard when its time is over, where it was born.
/// </summary>
public sealed class BubbleCanon : Component, IParticleHit
{
    internal ParticleEmitter bubblesParticleSystem = null!;

    /// <summary>The drops of a bubble that bursts.</summary>
    internal ParticleEmitter _drops = null!;

    /// <summary>The greatest distance from a finger to the middle of a bubble that it bursts, in pixels.</summary>
    internal float bubblePopOffset = 50;

    /// <summary>The sounds of a burst, of which a random one is heard.</summary>
    internal SoundClip[] _bubbleBurst = [];
    internal float _maxDistanceOfAudibility = 100;
    internal float _volume;

    private const int Drops = 8;

    private readonly List<Ending> _endings = [];
    private int _lastNumber;

    protected override void OnEnable() => SubscribeToEvent();

    protected override void OnLateFrame()
    {
        CountDown();
        foreach (ref readonly var bubble in bubblesParticleSystem.Particles)
            if (bubble.Number > _lastNumber)
            {
                _lastNumber = bubble.Number;
                _endings.Add(new(bubble.Life - bubble.Age, bubblesParticleSystem.PlaceOf(bubble)));
            }
    }

    protected override void OnDisable()
    {
        UnsubscribeFromEvent();
        _endings.Clear();
    }

    public void SubscribeToEvent() => Gestures.TouchStart.Add(TouchBegan);

    public void UnsubscribeFromEvent() => Gestures.TouchStart.Remove(TouchBegan);

    public void TouchBegan(Gesture gesture)
    {
        foreach (ref var bubble in bubblesParticleSystem.Particles)
        {
            var place = bubblesParticleSystem.PlaceOf(bubble);
            if (bubble.Age >= bubble.Life || (Camera.Main!.ToScreen(place) - gesture.Position).Length >= bubblePopOffset)
                continue;
            bubble.Age = bubble.Life;
            Burst(place);
            return;
        }
    }

    /// <summary>The bubble bursts somewhere on the front of the plane: nobody can tell which one it was.</summary>
    public void OnParticleHit(Collider other) => Burst(other.Transform.ToWorld((Chance.Range(0.4f, 1.6f), Chance.Range(-0.6f, 0.6f))));

    public void PlayBubbleBurst(Vector3 position) =>
        SoundsPlayer.instance?.PlaySoundOneShot(Chance.Pick(_bubbleBurst), position, _volume, _maxDistanceOfAudibility);

    private void Burst(Vector3 place)
    {
        _drops.EmitAt(place, Drops);
        PlayBubbleBurst(place);
    }

    private void CountDown()
    {
        for (var i = _endings.Count - 1; i >= 0; i--)
        {
            var (seconds, place) = _endings[i];
            _endings[i] = new(seconds - Clock.FrameTime, place);
            if (seconds > Clock.FrameTime)
                continue;
            _endings.RemoveAt(i);
            PlayBubbleBurst(place);
        }
    }

    /// <param name="Seconds">Until a bubble's time is over.</param>
    private readonly record struct Ending(float Seconds, Vector3 Place);
}
