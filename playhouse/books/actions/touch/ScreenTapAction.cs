using InstantiatedObject = Playhouse.Books.InstantiateAction.InstantiatedObject;

namespace Playhouse.Books;

/// <summary>
/// Follows a finger anywhere on the page. Relations to an <see cref="InstantiateAction"/> tell what it does with that one's copies: the
/// entry "Return" makes one under the finger, "Update" leads it along, and "Destroy" takes it away.
/// </summary>
public sealed class ScreenTapAction : BaseAction
{
    /// <summary>Units between the camera and a copy.</summary>
    private const float CopyDistance = 20;

    internal bool isActive;

    /// <summary>The copy goes with the finger.</summary>
    internal bool followOnMove;

    /// <summary>The finger that it follows; -1 for none.</summary>
    internal int fingerId = -1;

    /// <summary>The copy that was made last; null once it was removed.</summary>
    internal InstantiatedObject? instantiatedObject;

    /// <summary>Where the finger was last, in pixels of the picture.</summary>
    internal Vector2 mousePosition;

    private InstantiatedObject? Copy => instantiatedObject.Alive();

    /// <summary>A page without a camera of its own is seen only on a table.</summary>
    private Camera? View => scene.sceneCamera?.ShownBy ?? player.flipBook?.cameraControl.rayCamera;

    private Vector3 PlaceOfCopy =>
        View?.FromViewport((mousePosition.X / Screen.Width, mousePosition.Y / Screen.Height, CopyDistance)) ?? Vector3.Zero;

    public override void Start()
    {
        base.Start();
        isActive = true;
        fingerId = -1;
    }

    /// <summary>The copy stays.</summary>
    public override void StopPlaying() => isActive = false;

    public override void ResetAction()
    {
        base.ResetAction();
        fingerId = -1;
        instantiatedObject = null;
    }

    public override void Update()
    {
        if (scene.IsPaused || player.flipBook?.IsShut == true)
        {
            ForgetLifted();
            return;
        }
        foreach (var touch in Touches.All)
            if (touch.Phase == TouchPhase.Began)
                Begin(touch);
            else if (touch.Finger == fingerId)
                Follow(touch);
    }

    public void TouchDown() => RunInstantiate("MouseDown");

    public void TouchMove()
    {
        if (followOnMove)
            Copy?.SetPosition(PlaceOfCopy);
        RunInstantiate("MouseMove");
    }

    public void TouchUp()
    {
        DestroyInstantiate();
        if (isActive)
            InvokeRelations("MouseUp");
    }

    /// <summary>Makes a copy, if this exit asks for one: one for each finger, or one for each of its steps. Then it is reached.</summary>
    public void RunInstantiate(string exit)
    {
        if (Copy == null || exit == "MouseMove")
            if (FindCopier(exit, "Return", static copier => copier.isActive) is { } copier)
            {
                instantiatedObject = copier.Instantiate(PlaceOfCopy);
                followOnMove = FindCopier("MouseMove", "Update", other => other == copier) != null;
            }
        InvokeRelations(exit);
    }

    public void DestroyInstantiate()
    {
        if (Copy is not { } copy || FindCopier("MouseUp", "Destroy", copier => copier == copy.action) == null)
            return;
        copy.Remove();
        instantiatedObject = null;
    }

    /// <summary>Forgets a finger that has lifted while something lay over the page.</summary>
    private void ForgetLifted()
    {
        if (fingerId < 0 || Touches.Find(fingerId) is { HasEnded: false })
            return;
        fingerId = -1;
        DestroyInstantiate();
    }

    private void Begin(in Touch touch)
    {
        if (!isActive || fingerId >= 0 || project.hudScene?.sceneCamera?.isTouchDown == true)
            return;
        (fingerId, mousePosition) = (touch.Finger, touch.Position);
        TouchDown();
    }

    private void Follow(in Touch touch)
    {
        if (touch.HasEnded)
        {
            fingerId = -1;
            TouchUp();
        }
        else if (Copy != null && touch.Position != mousePosition)
        {
            mousePosition = touch.Position;
            TouchMove();
        }
    }

    private InstantiateAction? FindCopier(string exit, string entry, Predicate<InstantiateAction> fits)
    {
        foreach (var relation in relations)
            if (relation.exitPoint == exit && relation.inPoint == entry
                && relation.TargetIn(project) is InstantiateAction copier && fits(copier))
                return copier;
        return null;
    }
}
