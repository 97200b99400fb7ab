namespace Stage;

/// <summary>A sound at a point of the world, heard less the farther it is from the main camera; depth doesn't count.</summary>
/// <param name="Reach">From here on it is silent.</param>
internal readonly record struct SoundPlace(Voice Voice, float Volume, Vector2 Point, float Reach)
{
    public static float ShareAt(Vector2 point, float reach)
    {
        if (float.IsPositiveInfinity(reach) || Camera.Main is not { } ear)
            return 1;
        return reach > 0 ? Calc.Clamp01(1 - Vector2.Distance(point, ear.Transform.Position) / reach) : 0;
    }

    public void Advance() => Voice.Volume = Volume * ShareAt(Point, Reach);
}
