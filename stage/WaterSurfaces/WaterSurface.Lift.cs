namespace Stage;

// How bodies and water move each other.
public partial class WaterSurface
{
    // Shares of the speed that a wholly sunken body loses in a second.
    private const float DragAcross = 0.6f;
    private const float DragUpright = 4;
    private const float DragTurning = 4;

    /// <summary>Below this share of their weight bodies beyond the heaviest floating one feel no more lift than it does.</summary>
    private const float LiftOfDivers = 0.9f;

    /// <summary>How strongly a column follows what moves through it, in a second.</summary>
    private const float Grip = 4;

    private void Carry(FloatingBody floating)
    {
        var body = floating.Body;
        var bounds = floating.Bounds;
        var (left, right) = (SurfaceAt(bounds.Min.X), SurfaceAt(bounds.Max.X));
        var slope = bounds.Size.X > 0 ? (right - left) / bounds.Size.X : 0;
        var submersion = new Submersion(left - slope * bounds.Min.X, slope);
        foreach (var collider in floating.Shape)
            if (collider.IsRunning)
                submersion.Add(collider.Outline);

        var wet = submersion.Share;
        if (wet == 0)
            return;
        var carried = body.Mass <= HeaviestFloating ? body.Mass * Lift : HeaviestFloating * LiftOfDivers;
        body.AddForce((0, -BodyWorld.Gravity * body.GravityFactor * carried * wet), submersion.Center);
        var velocity = body.Velocity;
        body.AddForce(new Vector2(velocity.X * DragAcross, velocity.Y * DragUpright) * (-body.Mass * wet));
        body.AddTorque(-body.AngularVelocity * Calc.ToRadians * body.Inertia * DragTurning * wet);
        if (wet < 1)
            Disturb(bounds, velocity);
    }

    /// <summary>What cuts the surface takes it along, and heaps it up on the side that it moves to.</summary>
    private void Disturb(in Bounds bounds, Vector2 velocity)
    {
        var share = Grip * HostClock.StepTime;
        var (first, last) = ((int)MathF.Ceiling(PlaceOf(bounds.Min.X)), (int)PlaceOf(bounds.Max.X));
        for (var i = first; i <= last; i++)
        {
            var side = last > first ? (i - first) / (float)(last - first) * 2 - 1 : 0;
            Columns.Drag(i, velocity.Y + velocity.X * side * 0.3f, share);
        }
    }

    private float SurfaceAt(float x) => HeightAt(Calc.Clamp(x, Left, Left + Size.X)) ?? Line;
}
