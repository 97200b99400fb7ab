namespace Playhouse.Games.Boats;

/// <summary>A propeller, heard while it turns in the water.</summary>
public sealed class Propeller : Component
{
    internal LoopSound _churning = null!;
    internal BoatCourse _course = null!;

    // Shares of the boat's full speed.
    private const float Turning = 0.1f;
    private const float Racing = 0.6f;

    protected override void OnFrame()
    {
        if (_course.Pace < Turning || BoatFloat.HeightAboveWater(Transform.Position) > 0)
            _churning.DisabledMode();
        else if (_course.Pace < Racing)
            _churning.NormalMode();
        else
            _churning.FastMode();
    }
}
