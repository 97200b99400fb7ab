namespace Playhouse.Games.Dressing;

/// <summary>Brings the photo's camera as near to its hero as hat and props allow, with the same floor at the lower edge.</summary>
internal sealed class PhotoFraming : Component
{
    /// <summary>The picture's lower edge.</summary>
    public const float Floor = -4.02f;

    /// <summary>Half the height that the highest hat needs, in the middle of a leap.</summary>
    public const float Farthest = 5;

    private const float Nearest = 4.1f;
    private const float Margin = 0.25f;
    private const float Proportions = 900 / 780f;

    internal Camera _camera = null!;

    protected override void OnLateFrame()
    {
        var seen = Bounds.Around(SceneObject.Parent!.GetAllBelow<SpriteRenderer>().Select(picture => picture.WorldBounds));
        var width = MathF.Max(seen.Max.X, -seen.Min.X) + Margin;
        var height = (seen.Max.Y + Margin - Floor) / 2;
        _camera.Size = Calc.Clamp(MathF.Max(height, width / Proportions), Nearest, Farthest);
        _camera.Transform.LocalPosition = (0, Floor + _camera.Size, -10);
    }
}
