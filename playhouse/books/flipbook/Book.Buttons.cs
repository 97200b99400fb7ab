namespace Playhouse.Books.FlipBook;

// Buttons are printed on the pages, and felt through them.
public sealed partial class Book
{
    /// <summary>The size of both pages together, in the units of the buttons' records.</summary>
    private static readonly Vector2 _spread = (1024, 768);

    /// <summary>A finger that rests longer was no tap.</summary>
    private const float TapSeconds = 0.5f;

    /// <summary>Pixels that a finger may move during a tap.</summary>
    private const int TapReach = Screen.Width / 4;

    /// <summary>The finger came down on an open page or a shut cover, and may still become a tap.</summary>
    internal bool pageHit;

    internal ButtonComponent? activeButton;

    private void TouchPage(in Touch touch, in MeshHit hit)
    {
        if (IsShut || (touch.Phase != TouchPhase.Began && !touch.HasEnded))
            return;
        var (x, y) = (hit.Uv.X / 2 + (hit.Collider == cover.rightPageCollider ? 0.5f : 0), 1 - hit.Uv.Y);
        var buttons = ButtonsAt((x * _spread.X, y * _spread.Y));
        var pointer = new PointerEvent(touch.Position, touch.Finger);
        if (touch.Phase == TouchPhase.Began)
        {
            pageHit = true;
            activeButton = buttons.FirstOrDefault();
            Pointers.Tell<IPointerDown>(activeButton?.SceneObject, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
        }
        else if (EndsTap(touch))
        {
            foreach (var button in buttons.ToArray())
                Pointers.Tell<IPointerClick>(button.SceneObject, pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
        }
    }

    /// <summary>A tap lets a shut book fall open.</summary>
    private void TouchCover(in Touch touch, Vector3 place)
    {
        if (!IsShut || player.IsChanging || !cover.IsShutAt(place))
            return;
        if (touch.Phase == TouchPhase.Began)
            pageHit = true;
        else if (EndsTap(touch))
            OpenAgain();
    }

    private bool EndsTap(in Touch touch) =>
        touch.HasEnded && pageHit && Clock.UnscaledTime - mouseDownTime < TapSeconds
        && Vector2.Distance(touch.Position, mouseDownPosition) < TapReach;

    private void ReleaseButton()
    {
        pageHit = false;
        var pointer = new PointerEvent(Touches.Position);
        Pointers.Tell<IPointerUp>(activeButton.Alive()?.SceneObject, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
        activeButton = null;
    }

    /// <summary>A button's node tells its upper left corner and its size.</summary>
    private IEnumerable<ButtonComponent> ButtonsAt(Vector2 place) =>
        from node in player.CurrentScene!.children.OfType<Node>()
        where node is { buttonComponent: not null, visible: true, opacity: > 0 }
        let way = place - (Vector2)node.Transform.LocalPosition
        let size = node.Transform.Scale
        where way.X >= 0 && way.Y >= 0 && way.X < size.X && way.Y < size.Y
        select node.buttonComponent;
}
