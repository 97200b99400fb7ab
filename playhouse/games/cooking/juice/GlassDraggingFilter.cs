/*
 * Asks the glass that was set last whether it is dragged; without one, null != true still permits.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Permits while nobody carries the glass.</summary>
public sealed class GlassDraggingFilter : Component, IFilterBehaviour
{
    internal IDraggable? _draggable;

    public void SetGlassObject(SceneObject glass) => _draggable = glass.Get<IDraggable>();

    public bool IsPermitted() => _draggable.Alive()?.IsDragging() != true;
}
