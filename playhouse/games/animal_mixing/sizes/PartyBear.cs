namespace Playhouse.Games.AnimalMixing;

/// <summary>A guest who follows the things with its eyes, reaches for its own, declines the others, and is ticklish.</summary>
internal sealed class PartyBear : Component, IPointerDown
{
    /// <summary>All things of the game.</summary>
    internal DragObjectSize[] _things = [];
    internal DragController.PositionPaste _size;

    /// <summary>What is dropped in this part of the world is meant for it.</summary>
    internal Rect _column;
    internal Transform _eyes = null!;

    // A thing this far away is looked at from the corner of the eye.
    private const float Far = 3;
    private const float GlanceTime = 0.12f;

    private static readonly NameId _lookX = "LookX";
    private static readonly NameId _lookY = "LookY";
    private static readonly NameId _eager = "Eager";

    private Animator _animator = null!;
    private Vector3 _look;
    private Vector3 _lookSpeed;

    protected override void OnWake()
    {
        _animator = Get<Animator>()!;
        foreach (var thing in _things)
            thing.Missed.Add(() => Decline(thing));
    }

    protected override void OnFrame()
    {
        var held = Held();
        _animator.Set(_eager, held?._positionPaste == _size && _column.Contains(held.Transform.Position));
        Look(held == null ? Vector3.Zero : held.Transform.Position - _eyes.Position);
    }

    public void OnPointerDown(PointerEvent pointer) => _animator.Set("Tickled");

    public void Say(string sound) => Get<SoundSource>()!.PlayOnce(Content.Sound(sound));

    private void Decline(DragObjectSize thing)
    {
        if (_column.Contains(thing.DropPoint))
            _animator.Set("No");
    }

    /// <summary>The thing that a finger holds; of several, the one that belongs to this bear.</summary>
    private DragObjectSize? Held()
    {
        DragObjectSize? held = null;
        foreach (var thing in _things)
            if (thing.IsHeld && (held == null || thing._positionPaste == _size))
                held = thing;
        return held;
    }

    private void Look(Vector3 way)
    {
        _look = Calc.Damp(_look, Calc.ClampLength(way / Far, 1), ref _lookSpeed, GlanceTime, Clock.FrameTime);
        _animator.Set(_lookX, (_look.X + 1) / 2);
        _animator.Set(_lookY, (_look.Y + 1) / 2);
    }
}
