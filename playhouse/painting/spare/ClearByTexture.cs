/*
 * On a click, calls Clear without a color on the MagicPaint found at the start, if still alive.
 */
namespace Playhouse.Painting;

/// <summary>Takes away all that was painted.</summary>
public sealed class ClearByTexture : Component, IPointerClick
{
    private MagicPaint? _paint;

    protected override void OnStart() => _paint = Scenes.Find<MagicPaint>();

    public void OnPointerClick(PointerEvent pointer) => _paint.Alive()?.Clear();
}
