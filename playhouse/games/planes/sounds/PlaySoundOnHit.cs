using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>Lets a thing be heard when the plane hits it, while it stays inside, when it leaves, and now and then by itself.</summary>
public sealed class PlaySoundOnHit : Component, IContactEnter, ITriggerEnter, ITriggerExit
{
    internal Sound? _soundScript;
    internal Parameters _onHit = new();
    internal Parameters _onStay = new();

    /// <summary>Says whether there is a sound as the thing leaves: it is that of <see cref="_onHit"/>.</summary>
    internal Parameters _onExit = new();
    internal Parameters _idle = new();

    /// <summary>Has no effect: movements play their sounds themselves.</summary>
    internal Parameters _forAnimations = new();

    /// <summary>Its first activation is silent: the thing is heard from its start on.</summary>
    internal bool trigger = true;

    /// <summary>Units from the plane within which it is as loud as it can be.</summary>
    private const float NearDistance = 10;

    private Coroutine? _idleSound;
    private Coroutine? _staySound;

    protected override void OnEnable()
    {
        if (trigger)
            trigger = false;
        else
            PlayIdleSounds();
    }

    protected override void OnStart()
    {
        if (_soundScript == null)
            Log.Info("No sound file specified.");
        PlayIdleSounds();
    }

    protected override void OnDisable()
    {
        _idleSound?.Stop();
        _staySound?.Stop();
    }

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.IsPlane())
            Play(_onHit);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane())
            return;
        Play(_onHit);
        if (_onStay.thisEnabled)
            Repeat(_onStay, ref _staySound);
    }

    public void OnTriggerExit(Collider other)
    {
        if (!other.IsPlane())
            return;
        if (_onExit.thisEnabled)
            Play(_onHit);
        _staySound?.Stop();
    }

    private void PlayIdleSounds()
    {
        if (_idle.thisEnabled)
            Repeat(_idle, ref _idleSound);
    }

    private void Repeat(Parameters sounds, ref Coroutine? coroutine)
    {
        coroutine?.Stop();
        coroutine = StartCoroutine(PlayAgainAndAgain(sounds));
    }

    private IEnumerator<Wait> PlayAgainAndAgain(Parameters sounds)
    {
        while (true)
        {
            Play(sounds);
            yield return Wait.Seconds(sounds.soundDelay > 0 ? sounds.soundDelay : LengthOf(sounds));
        }
    }

    private float LengthOf(Parameters sounds) =>
        _soundScript?.clips.ElementAtOrDefault(sounds.currentIndex)?.Seconds ?? 1;

    private void Play(Parameters sounds) => sounds.PlaySound(_soundScript, VolumeAtDistance(sounds.maxVolume));

    private float VolumeAtDistance(float maxVolume)
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { } plane)
            return maxVolume;
        var distance = ((Vector2)(plane.Transform.Position - Transform.Position)).Length;
        return MathF.Min(NearDistance / distance, maxVolume);
    }
}
