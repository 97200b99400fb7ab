namespace Stage;

// How bodies and water move each other.
public partial class WaterSurface
{
    // Shares of the speed that a wholly sunken body loses in a second.
    private const float DragAcross = 0.6f;
    private const float DragUpright = 4;
    private const float DragTurning = 4;

    // Of the weight of the heaviest floating body: what is heavier is carried no better, and sinks.
    private const float LiftOfDivers = 0.9f;

    // How strongly columns follow what moves through them, in a second.
    private const float Grip = 4;

    private void ApplyBuoyancy(FloatingBody floating, in Bounds bounds)
    {
        var body = floating.Body;
        var (left, right) = (SurfaceAt(bounds.Min.X), SurfaceAt(bounds.Max.X));
        var slope = bounds.Size.X > 0 ? (right - left) / bounds.Size.X : 0;
        var submersion = new Submersion(left - slope * bounds.Min.X, slope);
        foreach (var collider in floating.Shape)
            if (FloatingBody.IsSolid(collider))
                submersion.Add(collider.Outline);

        var wet = submersion.Share;
        var strikes = !floating.IsWet && -body.Velocity.Y >= SplashSpeed;
        floating.IsWet = wet > 0;
        if (wet == 0)
            return;
        var carried = body.Mass <= MaxFloatingMass ? body.Mass * Buoyancy : MaxFloatingMass * LiftOfDivers;
        body.AddForce((0, -Body.Gravity * body.GravityFactor * carried * wet), submersion.Center);
        var velocity = body.Velocity;
        body.AddForce(new Vector2(velocity.X * DragAcross, velocity.Y * DragUpright) * (-body.Mass * wet));
        body.AddTorque(-body.AngularVelocity * Calc.ToRadians * body.Inertia * DragTurning * wet);
        // What cuts the surface moves it.
        if (wet < 1)
            Columns.Drag(ColumnAt(bounds.Min.X), ColumnAt(bounds.Max.X), velocity, Grip * HostClock.StepTime);
        if (strikes)
            Strike(floating, bounds);
    }

    /// <summary>Above the water at rest, and still in the water.</summary>
    private bool IsOnCrest(in Bounds bounds) => bounds.Min.Y > Line && bounds.Min.Y <= HeightAt(bounds.Center.X);

    private float SurfaceAt(float x) => HeightAt(Calc.Clamp(x, Left, Left + Size.X)) ?? Line;

    private int ColumnAt(float x) => Calc.Clamp((int)MathF.Round(PlaceOf(x)), 0, Columns.Count - 1);
}
