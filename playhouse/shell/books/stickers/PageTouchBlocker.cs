using Playhouse.Books;
using Player = Playhouse.Books.Player;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Shell;

/// <summary>Keeps fingers from what it hides of a book's page.</summary>
internal sealed class PageTouchBlocker : Component, IPhysicsRaycastable, IPointerDown, IDrag
{
    public Scene? GetScene() => Player.instance?.CurrentScene;

    public int GetSortingOrder() => short.MaxValue;

    public void OnPointerDown(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer) { }
}
