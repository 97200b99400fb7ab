namespace Stage;

// How it moves, by fingers and by itself.
public partial class ScrollView
{
    public virtual void OnBeforeDrag(PointerEvent pointer)
    {
        _outer?.OnBeforeDrag(pointer);
        StopMovement();
    }

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (_outer != null && (!IsRunning || Content == null || !Scrolls(MathF.Abs(way.X) > MathF.Abs(way.Y) ? Axis.X : Axis.Y)))
        {
            if (!_outer.IsDragging)
                _outerDrag = pointer;
            _outer.OnBeginDrag(pointer);
            return;
        }
        if (!IsRunning || Content == null || IsDragging)
            return;
        StopMovement();
        View.PointUnder(pointer, out _dragPoint);
        _dragFrom = _lastAt = Content.AnchoredPosition;
        (_drag, _dragTarget) = (pointer, pointer.DragTarget);
        pointer.Pressed.Alive()?.Get<UiControl>()?.Release();
        Started.Raise();
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (pointer == _outerDrag)
        {
            _outer?.OnDrag(pointer);
            return;
        }
        if (pointer != _drag || Content == null || !View.PointUnder(pointer, out var point))
            return;
        var goal = _dragFrom + point - _dragPoint;
        var offset = OffsetAfter(goal - Content.AnchoredPosition);
        goal += offset;
        if (Edges == ScrollEdges.Elastic)
            goal -= new Vector2(GiveWay(offset.X, View.Size.X), GiveWay(offset.Y, View.Size.Y));
        MoveContent(goal);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (pointer == _outerDrag)
        {
            _outerDrag = null;
            _outer?.OnEndDrag(pointer);
        }
        else if (pointer == _drag)
        {
            // A finger that only slipped throws nothing.
            if (pointer.IsTap)
                _velocity = Vector2.Zero;
            EndDrag();
        }
    }

    public virtual void OnPointerWheel(PointerEvent pointer)
    {
        if (Content == null || WheelStep == 0)
            return;
        // Quick notches add up: each counts from where the one before leads.
        var from = _glide?.To ?? Content.AnchoredPosition;
        var to = SnapsToChildren && Scrolls(Axis.X)
            ? RestBeyond(from, _notches.Add(pointer.WheelForward))
            : WithinEdges(from + WheelWay(pointer) * WheelStep);
        // Rounding differs a little. At an end, each fine step of a touchpad would begin the way there anew.
        if (Vector2.Distance(to, from) < PositionTolerance)
            return;
        // Any quicker at its start, and large items flash when a wheel is turned to and fro.
        if (SnapsToChildren || StepsAreItems)
            GlideTo(to, ChildSeconds, Ease.OutQuad);
        else
            GlideTo(to, WheelSeconds);
    }

    /// <summary>Moves the content on. Called once a frame, after its layout.</summary>
    internal void Advance(float frameTime)
    {
        if (Content.Alive() is not { } content || frameTime <= 0)
            return;
        // A thing in the list may have taken the drag over, and then nobody tells of its end.
        if (_drag?.DragTarget != _dragTarget)
            EndDrag();
        if (HoldsWhatFits)
            BringBackWhatFits(content);
        if (_glide != null)
        {
            Glide(frameTime);
        }
        else if (IsDragging)
        {
            if (Inertia)
                _velocity = Calc.Lerp(_velocity, (content.AnchoredPosition - _lastAt) / frameTime, frameTime * 20);
        }
        else if (!_isLed && !GlidesToStep())
        {
            Drift(frameTime);
        }
        _isLed = false;
        _lastAt = content.AnchoredPosition;
        TellIfMoved();
    }

    /// <summary>Content may have shrunk while it was scrolled, and by now no finger and no wheel moves it.</summary>
    private void BringBackWhatFits(LayoutRect content)
    {
        if (Edges == ScrollEdges.Free)
            return;
        var bounds = Bounds;
        var way = new Vector2(
            Horizontal && !Scrolls(Axis.X) ? bounds.WayBack(Axis.X, 0) : 0,
            Vertical && !Scrolls(Axis.Y) ? bounds.WayBack(Axis.Y, 0) : 0);
        if (way != Vector2.Zero)
            content.AnchoredPosition += way;
    }

    /// <summary>In notches. A view with one axis follows whichever way the wheel turns more.</summary>
    private Vector2 WheelWay(PointerEvent pointer)
    {
        var forward = StepsAreItems ? _notches.Add(pointer.WheelForward) : pointer.WheelForward;
        return (Scrolls(Axis.X), Scrolls(Axis.Y)) switch
        {
            (true, true) => -pointer.Wheel,
            (true, false) => Vector2.Left * forward,
            (false, true) => Vector2.Up * forward,
            _ => Vector2.Zero,
        };
    }

    /// <summary>Where the content rests so many children to the right of the one that is nearest at a position.</summary>
    protected Vector2 RestBeyond(Vector2 position, int children)
    {
        var shown = Content!.ChildList.Where(CanRestOn);
        float[] rests = [.. shown.Select(child => Content.AnchoredPosition.X + WayToRestOn(child)).OrderDescending()];
        if (children == 0 || rests.Length == 0)
            return position;
        var nearest = rests.Index().MinBy(rest => MathF.Abs(rest.Item - position.X)).Index;
        return position with { X = rests[Math.Clamp(nearest + children, 0, rests.Length - 1)] };
    }

    /// <summary>What brings the content back inside once it has moved this way.</summary>
    private Vector2 OffsetAfter(Vector2 way)
    {
        if (Edges == ScrollEdges.Free)
            return Vector2.Zero;
        var bounds = Bounds;
        return new Vector2(
            Scrolls(Axis.X) ? bounds.WayBack(Axis.X, way.X) : 0,
            Scrolls(Axis.Y) ? bounds.WayBack(Axis.Y, way.Y) : 0);
    }

    /// <summary>The further it is pulled beyond an edge, the less it follows.</summary>
    private static float GiveWay(float beyond, float viewSize) =>
        viewSize == 0 ? 0 : (1 - 1 / (MathF.Abs(beyond) * 0.55f / viewSize + 1)) * viewSize * MathF.Sign(beyond);

    private void EndDrag()
    {
        if (!IsDragging)
            return;
        _drag = null;
        _passesChildren = true;
        Ended.Raise();
    }

    private void Glide(float frameTime)
    {
        var glide = _glide!.Value;
        MoveContent(glide.Advance(frameTime));
        _glide = glide;
        if (glide.IsOver)
            EndMotion();
    }

    private bool GlidesToStep()
    {
        if (!SnapsToSteps || WheelStep <= 0)
            return false;
        var way = new Vector2(Scrolls(Axis.X) ? WayToStep(Axis.X) : 0, Scrolls(Axis.Y) ? WayToStep(Axis.Y) : 0);
        if (way.Length < PositionTolerance)
            return false;
        var (at, speed) = (Content!.AnchoredPosition, _velocity);
        _velocity = Vector2.Zero;
        Started.Raise();
        _glide = new ScrollGlide(at, at + way, StepSeconds, Ease.InOutSine, speed);
        return true;
    }

    /// <summary>To the step, or the end, that is nearest to where it would come by itself.</summary>
    private float WayToStep(Axis axis)
    {
        var bounds = Bounds;
        // What is ahead comes in sight from the right or from below.
        var (start, forward) = axis == Axis.X ? (0, -1) : (1, 1);
        var end = MathF.Max(0, bounds.HiddenOn(axis));
        var passed = -forward * bounds.WayToShare(axis, start);
        var wanted = Calc.Clamp(passed - forward * _velocity.On(axis) / MathF.Log(Deceleration), 0, end);
        var step = MathF.Min(MathF.Round(wanted / WheelStep) * WheelStep, end);
        return forward * ((end - wanted < MathF.Abs(wanted - step) ? end : step) - passed);
    }

    private void Drift(float frameTime)
    {
        var offset = RestingOffset();
        if (offset == Vector2.Zero && _velocity == Vector2.Zero)
            return;
        var at = Content!.AnchoredPosition;
        at.X = Drift(at.X, offset.X, ref _velocity.X, frameTime);
        at.Y = Drift(at.Y, offset.Y, ref _velocity.Y, frameTime);
        if (Edges == ScrollEdges.Clamped)
            at += OffsetAfter(at - Content.AnchoredPosition);
        MoveContent(at);
    }

    private float Drift(float at, float offset, ref float velocity, float frameTime)
    {
        if (Edges == ScrollEdges.Elastic && offset != 0)
        {
            if (MathF.Abs(offset) > NearEnough)
                return Calc.Damp(at, at + offset, ref velocity, Elasticity, frameTime);
            velocity = 0;
            return at + offset;
        }
        velocity = Inertia ? velocity * MathF.Pow(Deceleration, frameTime) : 0;
        if (MathF.Abs(velocity) < SlowEnough)
            velocity = 0;
        return at + velocity * frameTime;
    }

    /// <summary>The way to where it may stay: inside, and on a child if it rests on children.</summary>
    protected Vector2 RestingOffset()
    {
        var offset = OffsetAfter(Vector2.Zero);
        if (MathF.Abs(offset.X) < SlowEnough)
            offset.X = 0;
        if (MathF.Abs(offset.Y) < SlowEnough)
            offset.Y = 0;
        // Only until it is slow enough once: on its way to the child that it then chooses it may be quick again.
        _passesChildren &= MathF.Abs(_velocity.X) > PassingSpeed;
        if (SnapsToChildren && !_passesChildren && Scrolls(Axis.X) && NearestChild(out var way) is var index and >= 0)
        {
            offset.X = way;
            if (SnappedChild != index)
            {
                SnappedChild = index;
                SnappedChildChanged.Raise(index);
            }
        }
        return offset;
    }

    /// <summary>Of those ahead while it moves, of all when it stands.</summary>
    private int NearestChild(out float way)
    {
        var nearest = -1;
        way = 0;
        if (_velocity.X != 0 && MathF.Abs(_velocity.X) <= SlowEnough)
            return nearest;
        for (var i = 0; i < Content!.ChildList.Count; i++)
        {
            var child = Content.ChildList[i];
            var toChild = WayToRestOn(child);
            var isBehind = _velocity.X != 0 && toChild * _velocity.X <= 0;
            var isNearer = nearest < 0 || MathF.Abs(toChild) < MathF.Abs(way);
            if (CanRestOn(child) && !isBehind && isNearer)
                (nearest, way) = (i, toChild);
        }
        return nearest;
    }

    private static bool CanRestOn(Transform child) => child is LayoutRect && child.SceneObject.Active;

    /// <summary>Sideways, to the viewport's pivot.</summary>
    protected float WayToRestOn(Transform child) => -View.ToLocal(child.Position).X;

    private void MoveContent(Vector2 position)
    {
        var at = Content!.AnchoredPosition;
        position = new Vector2(Scrolls(Axis.X) ? position.X : at.X, Scrolls(Axis.Y) ? position.Y : at.Y);
        if ((position - at).LengthSquared >= 1e-10f)
            Content.AnchoredPosition = position;
    }

    private void TellIfMoved()
    {
        var now = (Bounds, _lastAt);
        if (_told == now)
            return;
        _told = now;
        Moved.Raise(now.Bounds.Share);
    }
}
