/*
 * Remembers an object's local place and scale when it wakes; From then sets it onto another thing
 * and tweens it back there, sorted on top until it arrives.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>Comes to the place where it woke from wherever something else is, over all others.</summary>
internal sealed class FliesIn : Component
{
    private const float Seconds = 0.35f;

    private Vector3 _place;
    private Vector3 _size;
    private TopmostSorting _topmostSorting = null!;

    protected internal override void OnWake()
    {
        (_place, _size) = (Transform.LocalPosition, Transform.Scale);
        _topmostSorting = SceneObject.Add(new TopmostSorting());
    }

    public void From(Transform other)
    {
        // Ends a flight that is still under way, whose tweens would otherwise pull against the new
        // ones.
        Tweens.Kill(Transform);
        (Transform.Position, Transform.Scale) = (other.Position, other.WorldScale);
        _topmostSorting.Enabled = true;
        Transform.ScaleTo(_size, Seconds);
        Transform.MoveLocalTo(_place, Seconds).Ease(Ease.InOutSine).OnDone(() => _topmostSorting.Enabled = false);
    }
}
