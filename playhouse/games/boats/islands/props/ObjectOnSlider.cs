/*
 * Replaces the shelf's jump with a straight move, during which the slider's animation runs; the
 * thing answers fingers only when the move is done.
 */
namespace Playhouse.Games.Boats;

/// <summary>A shelf that brings its thing on a slider.</summary>
public sealed class ObjectOnSlider : ObjectOnShelf
{
    internal Animator sliderAnimator = null!;
    internal Transform? destinationPoint;

    private static readonly NameId ShouldSlide = "ShouldSlide";

    private Vector3 _destination;

    public override void MoveObject()
    {
        if (_onshelf is not { } thing)
            return;
        // Without a destination point the last value stays, which is the origin if none was set.
        if (destinationPoint != null)
            _destination = (destinationPoint.LocalPosition + thing._onShelfOffset) with { Z = Nearer };
        sliderAnimator.Set(ShouldSlide, true);
        thing.Transform.MoveLocalTo(_destination, _duration).Ease(Ease.Linear).OnDone(() =>
        {
            sliderAnimator.Set(ShouldSlide, false);
            GiveToChild();
        });
    }
}
