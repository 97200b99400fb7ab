/*
 * Each late frame puts the rod at the hand, in x and y only, from Initialize until ResetObject
 * lets go and restores the pose taken on waking.
 */
namespace Playhouse.Games.Boats;

/// <summary>The rod: it follows the hand of the raccoon who fishes.</summary>
public sealed class FishingRod : Component
{
    internal FishingHero _fishingHero = null!;

    private Transform? _rodPosition;
    private LocalPose _initialPose;

    protected override void OnWake() => _initialPose = LocalPose.Of(Transform);

    protected override void OnLateFrame()
    {
        if (_rodPosition.Alive() is { } hand)
            Transform.SetPositionXY(hand.Position);
    }

    public void Initialize()
    {
        // Still null before the hero's OnStart has run; the rod then stays where it is.
        _rodPosition = _fishingHero.fishingRodPosition?.rodPosition;
        Transform.LocalRotation = Quaternion.Identity;
    }

    public void ResetObject()
    {
        _rodPosition = null;
        _initialPose.ApplyTo(Transform);
    }
}
