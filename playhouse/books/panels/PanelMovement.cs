/*
 * Slides a panel between closedPosition and openPosition and takes its linked panels along. A tap
 * goes through Toggle, while a drag sets the position directly until OnEndDrag picks the nearer
 * end; both finish in MoveTo, which starts the slide and passes Show or Hide on to the linked
 * panels. _isOpen tells which end was aimed for last, not where the panel is during a slide.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A panel that slides out and in along a line, by a tap or with the finger.</summary>
public sealed class PanelMovement : HUDPanel, IPointerDown, IPointerUp, IPointerClick, IDrag, IEndDrag
{
    private const float SlideSeconds = 0.5f;

    internal Vector3 openPosition;
    internal Vector3 closedPosition;

    /// <summary>Nodes whose panels follow this one.</summary>
    internal int[]? linkedPanelIds;

    /// <summary>A finger that opens it closes all others, but those that follow it.</summary>
    internal bool isAlone;

    private HUDPanel[]? _linked;
    private TapGuard _guard = null!;
    private Vector3 _grip;
    private bool _isOpen;
    private bool _isHeld;
    private bool _isLeading;

    /// <summary>How far it is out, from 0 to 1.</summary>
    internal float Share => CanMove ? MathF.Sqrt(DistanceTo(closedPosition) / Way.LengthSquared) : 0;

    private Vector3 Way => openPosition - closedPosition;

    private bool CanMove => openPosition != closedPosition;

    /// <summary>
    /// Looked up at first use and then kept, so later changes to linkedPanelIds have no effect. Ids
    /// that lead to no node or no HUDPanel drop out.
    /// </summary>
    private HUDPanel[] Linked => _linked ??=
        [.. (linkedPanelIds ?? []).Select(id => node.project.Find<Node>(id)?.Get<HUDPanel>()).OfType<HUDPanel>()];

    public override void Show() => MoveTo(openPosition, isOpen: true);

    public override void Hide() => MoveTo(closedPosition, isOpen: false);

    public override void SetProgress(float progress)
    {
        if (_isLeading)
            return;
        _isOpen = progress >= 0.5f;
        if (CanMove)
            Transform.LocalPosition = closedPosition + Way * Calc.Clamp01(progress);
    }

    public void Toggle()
    {
        if (_isOpen)
            Hide();
        else
            ShowAlone();
    }

    protected override void OnWake() => _guard = SceneObject.Add(new TapGuard());

    protected override void OnEnable()
    {
        base.OnEnable();
        _isOpen = _isHeld = false;
        Transform.LocalPosition = closedPosition;
        LeadLinked();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        _isHeld = CanMove;
        // The offset between finger and panel, kept so that the panel doesn't jump to the finger
        // when a drag begins.
        _grip = PlaceOf(pointer) - Transform.LocalPosition;
    }

    public void OnPointerUp(PointerEvent pointer) => _isHeld = false;

    public void OnPointerClick(PointerEvent pointer) => Toggle();

    public void OnDrag(PointerEvent pointer)
    {
        if (!_isHeld)
            return;
        // A slide still running would write the position against the finger.
        TweenUI.Stop(this);
        // Projects the finger onto the way, so sideways movement doesn't count: with a way of
        // (100, 0) and an offset of (30, 40) from the closed place, 3000 / 10000 gives 0.3.
        // _isHeld is only set when the ends differ, which keeps the divisor above 0.
        var share = Vector3.Dot(PlaceOf(pointer) - _grip - closedPosition, Way) / Way.LengthSquared;
        Transform.LocalPosition = closedPosition + Way * Calc.Clamp01(share);
        LeadLinked();
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!CanMove)
            return;
        // Squared lengths compare like lengths. Exactly halfway, the panel opens.
        if (DistanceTo(openPosition) > DistanceTo(closedPosition))
            Hide();
        else
            ShowAlone();
    }

    private void ShowAlone()
    {
        if (isAlone)
            foreach (var panel in node.scene.hudPanels ?? [])
                if (panel != this && !Linked.Contains(panel))
                    panel.Hide();
        Show();
    }

    private void MoveTo(Vector3 place, bool isOpen)
    {
        // Two panels may lead each other.
        if (_isLeading)
            return;
        _isLeading = true;
        // What is on it slides under the finger.
        if (_isOpen != isOpen)
            _guard.Restart();
        _isOpen = isOpen;
        LeadLinked();
        foreach (var panel in Linked)
            if (isOpen)
                panel.Show();
            else
                panel.Hide();
        _isLeading = false;
        if (Transform.LocalPosition != place)
            TweenUI.Move(this, SlideSeconds).To(place).Ease(TweenUI.EaseType.easeOutQuart).Tags("hud-panel").Start();
    }

    /// <summary>Moves the linked panels along. They get the square of the share by which this one is open.</summary>
    private void LeadLinked()
    {
        if (!CanMove)
            return;
        // Both lengths are squared: halfway out on a way of 100, 2500 / 10000 gives 0.25. A linked
        // panel that switches at 0.5 therefore does so at about 0.71 of this way.
        var progress = DistanceTo(closedPosition) / Way.LengthSquared;
        foreach (var panel in Linked)
            panel.SetProgress(progress);
    }

    private float DistanceTo(Vector3 place) => (Transform.LocalPosition - place).LengthSquared;

    private Vector3 PlaceOf(PointerEvent pointer) => Transform.Parent!.ToLocal(pointer.PointAt(Transform.Position.Z));
}
