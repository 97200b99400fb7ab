using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The lightning of a cloud. It tickles the plane that it hits, once: nobody steers for a moment.</summary>
public sealed class ThunderCloudController : Component, IParticleHit
{
    /// <summary>Crackles around the plane that was hit.</summary>
    internal ParticleEmitter _lightningsFollow = null!;
    internal Sound _sound = null!;

    /// <summary>Raised when lightning hits the plane.</summary>
    internal readonly SceneEvent _struck = new();

    /// <summary>The clip of <see cref="_sound"/> for a hit.</summary>
    private const int Tickle = 6;

    /// <summary>Units a second.</summary>
    private const float Speed = 10;
    private const float Seconds = 2;

    private SceneObject _mainParent = null!;
    private PlaneHitTrigger? _planeHitTrigger;
    private PlaneBehaviour? _plane;

    /// <summary>It has struck, and is harmless from now on.</summary>
    private bool _isGoodCloud;
    private Coroutine? _controlLoss;

    protected override void OnStart()
    {
        _mainParent = SceneObject.Parent!;
        _planeHitTrigger = PlaneData.instance?.currentPlaneHitTrigger;
        if (_planeHitTrigger != null)
            Get<ParticleEmitter>()!.HitLayers = 1 << _planeHitTrigger.SceneObject.Layer;
    }

    protected override void OnDisable()
    {
        _controlLoss?.Stop();
        if (_plane.Alive()?.Rescue(this) == true)
            LetGo();
    }

    public void OnParticleHit(Collider other)
    {
        if (!other.IsPlane())
            return;
        _plane = PlaneHitTrigger.PlaneOf(other);
        ControlLoss();
    }

    /// <summary>Takes the plane from the child for a moment, unless it has struck already or something else has the plane.</summary>
    public void ControlLoss()
    {
        _plane ??= _planeHitTrigger.Alive()?.planeBehaviour;
        if (_isGoodCloud || _plane.Alive() is not { } plane || !plane.TryHold(this))
            return;
        _isGoodCloud = true;
        PlayEffects();
        SetParentForFollowingParticles(plane.SceneObject);
        Restart();
        _struck.Raise();
    }

    public void PlayEffects()
    {
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Stun);
        _lightningsFollow.Play();
        PlaySound(Tickle);
    }

    public void PlaySound(int index) => _sound.PlaySoundClip(index);

    public void SetParentForFollowingParticles(SceneObject parent) => _lightningsFollow.SceneObject.SetParent(parent, Keep.Local);

    /// <summary>Lets the plane fly by itself for the full time from now on.</summary>
    public void Restart()
    {
        _controlLoss?.Stop();
        _controlLoss = StartCoroutine(LoseControl(_plane!));
    }

    private IEnumerator<Wait> LoseControl(PlaneBehaviour plane)
    {
        plane.DisablePlane(PlaneMode.Autopilot, Speed);
        yield return Wait.Seconds(Seconds);
        LetGo();
        // A finger that is down steers at once. Without one, the plane would race on in any other mode.
        if (plane.Release(this))
            plane.EnablePlane(PlaneMode.Autopilot, flightStatusOn: true);
    }

    private void LetGo()
    {
        _lightningsFollow.Stop();
        SetParentForFollowingParticles(_mainParent);
    }
}
