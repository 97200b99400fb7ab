/*
 * On a click, clears the MagicPaint found at the start with this component's color, if it is still
 * alive.
 */
namespace Playhouse.Painting;

/// <summary>Paints the whole picture in one color.</summary>
public sealed class ClearByClolor : Component, IPointerClick
{
    internal Color _ClearColor = Color.White;

    private MagicPaint? _paint;

    protected override void OnStart() => _paint = Scenes.Find<MagicPaint>();

    public void OnPointerClick(PointerEvent pointer) => _paint.Alive()?.Clear(_ClearColor);
}
