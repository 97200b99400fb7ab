namespace Playhouse.Games.Planes;

/// <summary>Lets penguins climb out of their tower and slide down, one after the other.</summary>
internal sealed class PenguinSlide : Component
{
    internal PenguinSlideJump[] _penguins = [];

    /// <summary>The way down the slide.</summary>
    internal Vector3[] _way = [];

    /// <summary>From the top of the way to where a penguin stands.</summary>
    private static readonly Vector3 _top = (-0.7f, 0.4f);

    /// <summary>From there to where it waits behind the wall.</summary>
    private static readonly Vector3 _hidden = (0.4f, -1.7f);

    private const float ClimbSeconds = 0.12f;
    private const float SlideSeconds = 0.45f;
    private const float Pause = 0.35f;

    /// <summary>How many copies of one penguin stick in the snow, until there is room again.</summary>
    private const int MaxFallenCopies = 2;

    private static readonly NameId Hit = "Hit";

    private readonly Queue<PenguinSlideJump> _waiting = [];

    protected override void OnWake()
    {
        foreach (var penguin in _penguins)
            penguin._fell.Add(() => Wait(penguin));
    }

    protected override void OnEnable()
    {
        _waiting.Clear();
        foreach (var penguin in _penguins)
            Wait(penguin);
    }

    protected override void OnDisable()
    {
        CancelDelays();
        foreach (var penguin in _penguins)
        {
            Tweens.Kill(penguin.Transform);
            penguin.DisableAllPenguins();
        }
    }

    public void SendAll()
    {
        for (var i = 0; i < _penguins.Length; i++)
            Delay(SendNext, i * Pause);
    }

    public void SendNext()
    {
        if (!_waiting.TryDequeue(out var penguin))
            return;
        if (penguin.FallenCount >= MaxFallenCopies)
            penguin.DisableAllPenguins();
        Content.Sound("planes/penguin-whee").PlayOnce(volume: 0.6f, pitch: Chance.Range(0.9f, 1.25f));
        penguin.Transform.MoveLocalTo(_way[0] + _top, ClimbSeconds).Ease(Ease.OutBack).OnDone(() => Slide(penguin));
        if (_waiting.TryPeek(out var next))
            next.Transform.MoveLocalTo(_way[0] + _top, Pause).Ease(Ease.OutBack);
    }

    private void Slide(PenguinSlideJump penguin)
    {
        penguin.Get<Animator>()!.Set(Hit);
        penguin.Transform.MoveLocalAlong(_way, SlideSeconds).TurnedAlong(nose: 90).Ease(Ease.InQuad).OnDone(() =>
        {
            penguin.SwitchBodyType(isDynamic: true);
            penguin.PenguinJump();
        });
    }

    /// <summary>The first one stands on the tower, the others within.</summary>
    private void Wait(PenguinSlideJump penguin)
    {
        penguin.Transform.LocalPosition = _way[0] + _top + (_waiting.Count == 0 ? Vector3.Zero : _hidden);
        penguin.Transform.LocalRotation = Quaternion.Identity;
        _waiting.Enqueue(penguin);
    }
}
