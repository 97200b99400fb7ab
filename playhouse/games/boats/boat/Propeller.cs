namespace Playhouse.Games.Boats;

/// <summary>A propeller, heard while it turns in the water.</summary>
public sealed class Propeller : Component
{
    internal LoopSound _churning = null!;
    internal BoatAnimatorSync _boat = null!;

    // Shares of the boat's full speed.
    private const float Turning = 0.1f;
    private const float Racing = 0.6f;

    protected override void OnFrame()
    {
        if (_boat.Pace < Turning || BoatFloat.HeightAboveWater(Transform.Position) > 0)
            _churning.DisabledMode();
        else if (_boat.Pace < Racing)
            _churning.NormalMode();
        else
            _churning.FastMode();
    }
}
