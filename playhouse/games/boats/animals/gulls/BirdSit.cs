namespace Playhouse.Games.Boats;

/// <summary>A gull that comes to sit on its buoy when a boat is near.</summary>
public sealed class BirdSit : SeaGull
{
    private static readonly NameId _gullIdle = "Gull_Idle";

    private protected override float Rise => 1;

    protected override void OnEnable()
    {
        if (IsAtPlace)
            _animator.Play(_gullIdle);
    }

    /// <summary>Lands on the buoy, and comes back there once it has flown away. One that is on its way goes on.</summary>
    public void FlyToBuoy()
    {
        if (!IsAtPlace && !IsFlyingIn && !IsFlyingOut)
            FlyToPlace(land: () => _animator.Set(IsBoatDetected, true));
    }

    public override void FlyOut()
    {
        _animator.Set(IsBoatDetected, false);
        base.FlyOut();
    }
}
