namespace Playhouse.Painting;

/// <summary>Chooses the color of its own picture. Of all colors beside it, the chosen one hangs lower.</summary>
public sealed class MPColor : Component, IPointerClick
{
    private const float ChosenHeight = -0.8f;

    private MagicPaint? _paint;

    private Color Color => Get<SpriteRenderer>()!.Color;

    protected override void OnStart() => _paint = Scenes.Find<MagicPaint>();

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_paint.Alive() is { } paint)
        {
            // A sticker takes no color, but the next tool paints in it.
            paint._PaintColor = Color;
            paint.SetColor(Color);
        }
        MoveTo(ChosenHeight);
        foreach (var color in SceneObject.Parent!.GetAllBelow<MPColor>())
            color.Reset(Color);
    }

    /// <summary>Moves back up unless this is the chosen color.</summary>
    public void Reset(Color color)
    {
        if (color != Color)
            MoveTo(0);
    }

    private void MoveTo(float height) => Transform.LocalPosition = (Transform.LocalPosition.X, height);
}
