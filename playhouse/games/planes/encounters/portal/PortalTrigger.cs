using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>One gate of a <see cref="Portal"/>.</summary>
public sealed class PortalTrigger : Component, ITriggerEnter
{
    internal Portal? _portal;

    /// <summary>The name of the gate, which has an "A" or a "B" in it.</summary>
    internal string portalTag = "";
    internal Animator? animator;
    internal SoundClip[] _sounds = [];

    /// <summary>How near the plane must be for its sounds to start, in units.</summary>
    private const float Near = 10;

    /// <summary>How far they are heard, in units.</summary>
    private const float Reach = 40;

    private static readonly NameId _hit = "Hit";
    private static readonly NameId _out = "Out";

    /// <summary>Sends the plane on its way. Whoever flies along with it stays here.</summary>
    public void OnTriggerEnter(Collider other)
    {
        if (_portal == null)
            return;
        var company = PlaneData.instance?.currentPlaneController;
        company?.currentBirdFlock?.FlyAwayImmediately();
        company?.currentFollowingBot?.FlyAwayImmediately();
        if (PlaneHitTrigger.PlaneOf(other) is { } plane)
            _portal.Catch(this, plane);
    }

    /// <summary>Shows that it swallows something.</summary>
    public void SetTriggerHit() => animator?.Set(_hit);

    /// <summary>Shows that something is on its way out of it.</summary>
    public void SetTriggerOut() => animator?.Set(_out);

    public void Rebind() => animator?.Reset();

    public void PlaySound(int index)
    {
        if (CanPlaySound())
            SoundsPlayer.instance?.PlaySoundOneShot(_sounds[index], Transform.Position, Reach);
    }

    public bool CanPlaySound() => PlaneData.instance?.currentPlaneBehaviour is { } plane
        && ((Vector2)(plane.Transform.Position - Transform.Position)).Length < Near;
}
