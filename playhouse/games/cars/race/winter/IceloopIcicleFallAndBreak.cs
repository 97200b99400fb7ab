/*
 * Moves through three states: hanging, falling with a dynamic body, and broken, when it is hidden
 * and held still. A touch by the car makes it fall and a touch by the road breaks it, each with a
 * random clip from its own list. Once broken it ignores touches until ResetIce hangs it up again.
 */
namespace Playhouse.Games.Cars;

/// <summary>An icicle that falls when the car knocks against it, and shatters on the road.</summary>
public sealed class IceloopIcicleFallAndBreak : Component, ITriggerEnter
{
    /// <summary>The push downwards, for one physics step.</summary>
    internal float _speed = 2000;
    internal ParticleEmitter _icePiecesParticle = null!;
    internal SoundClip[] hitsAudioClips = [];
    internal SoundClip[] breaksAudioClips = [];

    /// <summary>How far away it is still heard.</summary>
    internal float maxDistance = 50;
    internal float minPitch = 0.85f;
    internal float maxPitch = 1.1f;

    private SpriteRenderer _spriteRenderer = null!;
    private Body _rigidbody2D = null!;
    private SoundSource _source = null!;
    private Vector2 _initialPosIce;

    public bool isFalling { get; private set; }

    public bool isBroken { get; private set; }

    protected override void OnWake()
    {
        _spriteRenderer = Get<SpriteRenderer>()!;
        _rigidbody2D = Get<Body>()!;
        // Kept relative to the parent, so it still fits after the parent has moved.
        _initialPosIce = Transform.LocalPosition;
        _source = SceneObject.Add(new SoundSource());
    }

    public void OnTriggerEnter(Collider other)
    {
        if (isBroken)
            return;
        if (other.SceneObject.Tag == ConstantsCars.Car)
        {
            PlayHitSound();
            Fall();
        }
        else if (other.SceneObject.Tag == ConstantsCars.Road)
        {
            PlayBreakSound();
            Break();
        }
    }

    public void Fall()
    {
        isFalling = true;
        _rigidbody2D.Kind = BodyKind.Dynamic;
        _rigidbody2D.AddForce((0, -_speed));
    }

    public void Break()
    {
        // An icicle that still hangs stays whole, even if it touches the road.
        if (!isFalling)
            return;
        isBroken = true;
        // No longer dynamic and without speed, it stays where it shattered. Only its picture goes;
        // the object stays, so it can be reset.
        _rigidbody2D.Kind = BodyKind.Kinematic;
        _rigidbody2D.Stop();
        _icePiecesParticle.Play();
        _spriteRenderer.Enabled = false;
    }

    /// <summary>Hangs a broken icicle up again.</summary>
    public void ResetIce()
    {
        if (!isBroken)
            return;
        // Both flags go, so Break does nothing until the next Fall.
        isBroken = isFalling = false;
        _spriteRenderer.Enabled = true;
        _rigidbody2D.Kind = BodyKind.Static;
        Transform.LocalPosition = _initialPosIce;
    }

    public void PlayHitSound() => PlayOneOf(hitsAudioClips);

    public void PlayBreakSound() => PlayOneOf(breaksAudioClips);

    public void PlaySound()
    {
        (_source.Pitch, _source.Reach) = (Chance.Range(minPitch, maxPitch), maxDistance);
        _source.Play();
    }

    private void PlayOneOf(SoundClip[] clips)
    {
        // A clip that is still playing is not cut off; the new one is dropped instead.
        if (_source.IsPlaying || clips.Length == 0)
            return;
        _source.Clip = Chance.Pick(clips);
        PlaySound();
    }
}
