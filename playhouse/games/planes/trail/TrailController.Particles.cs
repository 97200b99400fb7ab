/*
 * Switches between two emitters behind the plane: a burst of given sprites, and the cruise emitter
 * otherwise. TakeParticles starts the sound routine at once and the burst after a delay; the
 * burst's tween ends in EndCustomParticle, which hands over to the cruise emitter. While
 * _customParticlePlaying is set, PlayAutopilotParticle does nothing, which keeps the two apart.
 * BringParticles runs as the component is enabled, and PutParticlesAway stops what is still
 * pending as it is disabled.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

// The small things that fly behind the plane, and their sound.
public sealed partial class TrailController
{
    /// <summary>Seconds from taking new things to leaving them behind.</summary>
    internal float _delayEatParticle = 0.3f;

    /// <summary>
    /// With 0.7 seconds before each sound, the tenth comes at 7 seconds, just before a burst begun
    /// by TakeParticles ends at 0.3 + 7 = 7.3.
    /// </summary>
    private const int ParticlesCount = 10;
    private const float ParticleSoundDelay = 0.7f;
    private const float CustomParticleSeconds = 7;
    private const float ScaleSeconds = 0.5f;

    /// <summary>Smaller than this, they are gone.</summary>
    private const float MinScale = 0.1f;

    private bool _customParticlePlaying;
    private SoundClip? _particleSound;
    private Coroutine? _soundPlayRoutine;
    private Tween? _customParticleTween;
    private Sequence? _particlesScale;

    public void SetParticleSound(SoundClip? clip) => _particleSound = clip;

    public void StopParticleSound()
    {
        _soundPlayRoutine?.Stop();
        _soundPlayRoutine = null;
    }

    /// <summary>Lets the cruising plane leave its small things behind, unless other things fly or a line is drawn.</summary>
    public void PlayAutopilotParticle()
    {
        if (!_customParticlePlaying && !IsPainting && _plane.Alive()?.Mode is PlaneMode.Turn or PlaneMode.Autopilot)
            _autopilotParticle?.Play();
    }

    /// <summary>Leaves these behind for a while, with a sound for each of the first ones.</summary>
    public void TakeParticles(Sprite[] sprites, SoundClip? sound)
    {
        SetParticleSound(sound);
        _customParticle?.Sprites = sprites;
        // A second call within the delay replaces the first, so that the burst begins once,
        // counted from the last call.
        CancelDelays(PlayCustomParticle);
        Delay(PlayCustomParticle, _delayEatParticle);
        PlayParticleSound();
    }

    public void PlayCustomParticle()
    {
        _customParticlePlaying = true;
        // Without this, the end of an earlier burst would cut the new one short.
        _customParticleTween?.Kill();
        _customParticleTween = Tweens.Call(CustomParticleSeconds, EndCustomParticle).BoundTo(this);
        _autopilotParticle?.Stop();
        _customParticle?.Play();
    }

    public void PlayParticleSound()
    {
        if (_particleSound == null || SoundsPlayer.instance == null)
            return;
        StopParticleSound();
        _soundPlayRoutine = StartCoroutine(PlaySoundTrailParticle());
    }

    /// <summary>Small while the plane is hidden, as in a portal.</summary>
    public void ScaleParticles(float scale)
    {
        if (_customParticle == null || _autopilotParticle == null)
            return;
        // Growth that begins while the shrinking still runs must kill it, or its callback would
        // stop the emitters and set their scale to zero.
        _particlesScale?.Kill();
        _particlesScale = new Sequence()
            .Join(_customParticle.Transform.ScaleTo(scale, ScaleSeconds))
            .Join(_autopilotParticle.Transform.ScaleTo(scale, ScaleSeconds))
            .Call(() =>
            {
                if (scale > MinScale)
                    return;
                StopParticles();
                SetParticlesScale(0);
            });
    }

    private IEnumerator<Wait> PlaySoundTrailParticle()
    {
        for (var i = 0; i < ParticlesCount; i++)
        {
            yield return Wait.Seconds(ParticleSoundDelay);
            // Both are read anew after each wait: the player may be gone by then, and a changed
            // clip is heard from the next sound on.
            SoundsPlayer.instance?.PlaySoundOneShot(_particleSound);
        }
        _soundPlayRoutine = null;
    }

    private void EndCustomParticle()
    {
        // Cleared first, since PlayAutopilotParticle refuses while it is set.
        _customParticlePlaying = false;
        _customParticle?.Stop();
        PlayAutopilotParticle();
    }

    private void StopParticles()
    {
        _customParticle?.Stop();
        _autopilotParticle?.Stop();
        StopParticleSound();
    }

    private void BringParticles()
    {
        SetParticlesActive(true);
        SetParticlesScale(1);
    }

    private void PutParticlesAway()
    {
        StopParticleSound();
        // Drops a burst that still waits out its delay and so has no tween to kill yet.
        CancelDelays(PlayCustomParticle);
        _customParticleTween?.Kill();
        _particlesScale?.Kill();
        _customParticlePlaying = false;
        SetParticlesActive(false);
        SetParticlesScale(0);
    }

    private void SetParticlesActive(bool isActive)
    {
        _customParticle?.SceneObject.Active = isActive;
        _autopilotParticle?.SceneObject.Active = isActive;
    }

    private void SetParticlesScale(float scale)
    {
        _customParticle?.Transform.Scale = Vector3.One * scale;
        _autopilotParticle?.Transform.Scale = Vector3.One * scale;
    }
}
