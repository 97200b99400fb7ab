namespace Playhouse.Games.Dressing;

/// <summary>Brings the photo's camera as near to its hero as hat and props allow, with the same floor at the lower edge.</summary>
internal static class PhotoFraming
{
    /// <summary>The picture's lower edge.</summary>
    public const float Floor = -4.02f;

    /// <summary>Half the height that the highest hat needs, in the middle of a leap.</summary>
    public const float Farthest = 5;

    private const float Nearest = 4.1f;
    private const float Margin = 0.25f;
    private const float Proportions = 900 / 780f;

    /// <param name="model">The hero's copy with its props.</param>
    public static void Frame(Camera camera, SceneObject model)
    {
        var seen = model.PictureBounds();
        var width = MathF.Max(seen.Max.X, -seen.Min.X) + Margin;
        var height = (seen.Max.Y + Margin - Floor) / 2;
        camera.Size = Calc.Clamp(MathF.Max(height, width / Proportions), Nearest, Farthest);
        camera.Transform.LocalPosition = (0, Floor + camera.Size, -10);
    }
}
