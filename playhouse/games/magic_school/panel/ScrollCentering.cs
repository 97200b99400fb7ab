/*
 * Spaces the elements evenly along X and slides the whole row until a chosen one stands at the
 * central transform. The layout also sets startPos and endPos on ScrollMenuDragManager, which uses
 * them each late frame to lead elements round from one end to the other. Elements are found by
 * unique name or by nearness, and both ways end in Shift, which moves all by the same distance and
 * so keeps the gaps.
 */
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Lays the elements out in a row, and brings any of them to the middle of the picture.</summary>
public sealed class ScrollCentering : Component
{
    private const float CenteringSeconds = 0.1f;
    private const float CentralizationSeconds = 0.3f;

    internal ScrollMenuDragManager _scrollManager = null!;
    internal Transform _scrollMenuHandle = null!;
    internal List<BaseElement> elementsToScroll = [];

    /// <summary>Where it is, an element is in the middle.</summary>
    internal Transform _centeralTransform = null!;

    private Dictionary<string, BaseElement> elementsDictionary = [];
    private float _startXOffset;

    /// <summary>Units from one element to the next.</summary>
    public float _xdifference { get; private set; }

    /// <summary>
    /// Two elements with the same unique name make this throw. Has and CenterAnElement know only
    /// the names present here.
    /// </summary>
    protected override void OnWake() => elementsDictionary = elementsToScroll.ToDictionary(element => element.GetUniqueName());

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ElementToCenterSignal>(), CenterAnElement);

    protected override void OnStart()
    {
        (var handleX, _xdifference, _startXOffset) = ScreenTypeDefiner.instance!.screenType switch
        {
            ScreenType.Type4x3 => (-7, 3.35f, 8.25f),
            ScreenType.Type16x9 => (-8, 3.5f, 10.5f),
            _ => (-11, 3.5f, 14),
        };
        // SetUpObjects needs the step and the offset, so it comes after the switch.
        _scrollMenuHandle.LocalPosition = _scrollMenuHandle.LocalPosition.WithX(handleX);
        SetUpObjects();
    }

    public bool Has(string elementUniqueID) => elementsDictionary.ContainsKey(elementUniqueID);

    /// <summary>Most elements lie to the right of the picture, so that the ring is closed far outside of it.</summary>
    public void SetUpObjects()
    {
        // The first element stands three offsets left of the middle: at 16:9 that is 31.5 units,
        // or nine steps of 3.5.
        var y = Transform.LocalPosition.Y;
        var x = Transform.ToLocal(MSMainCamera.instance!.camera.ToWorld(Screen.All.Center)).X - 3 * _startXOffset;
        // The start border lies one step before the first element, and the end border on the last.
        // With ten elements 3.5 apart the borders are 35 units apart, so one that wraps lands a
        // full step from its neighbour and the seam doesn't show.
        _scrollManager.startPos = (x - _xdifference, y);
        foreach (var element in elementsToScroll)
        {
            element.Transform.LocalPosition = _scrollManager.endPos = (x, y);
            x += _xdifference;
        }
    }

    public void CenterAnElement(string elementUniqueID)
    {
        if (!elementsDictionary.TryGetValue(elementUniqueID, out var element))
        {
            Log.Error($"Element with id: {elementUniqueID} not found!");
            return;
        }
        // Without this the manager leaves the borders unchecked, and the shift could carry
        // elements off one end with none coming in at the other.
        _scrollManager.canCheckBorders = true;
        Shift(elementsToScroll, _centeralTransform.Position.X - element.Transform.Position.X, CenteringSeconds);
    }

    /// <summary>Brings the element to the middle that is nearest to it.</summary>
    public void Centralization(BaseElement[] elementsToScroll)
    {
        var center = _centeralTransform.Position;
        if (GetNearestDropObject(elementsToScroll, center) is { } nearest)
            Shift(elementsToScroll, center.X - nearest.Transform.Position.X, CentralizationSeconds);
    }

    public SceneObject? GetNearestDropObject(BaseElement[] spriteButtons, Vector3 position) =>
        spriteButtons.MinBy(element => Vector3.Distance(element.Transform.Position, position))?.SceneObject;

    private static void Shift(IEnumerable<BaseElement> elements, float distance, float seconds)
    {
        foreach (var element in elements)
        {
            var transform = element.Transform;
            // The distance was measured from where the elements are now, so an earlier move must
            // not go on beside the new one.
            Tweens.Kill(transform);
            transform.MoveLocalTo((transform.LocalPosition.X + distance, transform.LocalPosition.Y), seconds).Ease(Ease.OutBack);
        }
    }
}
