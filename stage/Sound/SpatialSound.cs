namespace Stage;

/// <summary>A sound at a point of the world, heard less the farther it is from the main camera; depth doesn't count.</summary>
/// <param name="Reach">From here on it is silent.</param>
internal readonly record struct SpatialSound(Voice Voice, float Volume, Vector2 Point, float Reach)
{
    /// <summary>The share that is heard. Without a camera it is 0: a scene's sounds may begin before its camera is there.</summary>
    public static float ShareAt(Vector2 point, float reach)
    {
        if (float.IsPositiveInfinity(reach))
            return 1;
        return reach > 0 && Camera.Main is { } ear ? Calc.Clamp01(1 - Vector2.Distance(point, ear.Transform.Position) / reach) : 0;
    }

    public void Advance() => Voice.Volume = Volume * ShareAt(Point, Reach);
}
