/*
 * Remembers its scale and place on waking and returns to them whenever the trick enables it again.
 * A catch is passed on to the trick, which counts it and chooses the next note.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Planes;

/// <summary>A star of a trick, which comes back when the trick does.</summary>
public sealed class StarController : CaughtStar
{
    internal TrickController _trickController = null!;

    private Collider _starCollider = null!;
    private Vector3 _startDefaultScale;
    private Vector3 _place;

    internal SoundClip Note { set => Get<Sound>()?.clip = value; }

    protected override void OnWake()
    {
        _starCollider = Get<Collider>()!;
        _startDefaultScale = star.Transform.Scale;
        // Local, so that the star keeps its place in the figure wherever the trick is moved.
        _place = Transform.LocalPosition;
    }

    public void EnableStar()
    {
        // Tweens go first, or one still running could change the values restored below.
        KillTweens();
        Transform.LocalPosition = _place;
        star.Transform.Scale = _startDefaultScale;
        star.Active = _starCollider.Enabled = true;
        InitStar();
    }

    public void DisableStar()
    {
        KillTweens();
        star.Transform.Scale = _startDefaultScale;
        star.Active = _starCollider.Enabled = false;
    }

    private protected override void OnCaught() => _trickController.NextStar();

    private protected override void Hide() => DisableStar();
}
