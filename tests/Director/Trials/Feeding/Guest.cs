using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>Thinks of a treat, opens its mouth when that comes near, and kindly declines all others.</summary>
internal sealed class Guest : Component
{
    /// <summary>Seconds in which a treat gets to its mouth.</summary>
    public const float Reach = 0.25f;

    internal Wish _wish = null!;

    /// <summary>The child has come no further and was shown whose treat it is.</summary>
    internal readonly SceneEvent _begged = new();

    /// <summary>Seconds for which its treat can be carried about before it begs.</summary>
    private const float BeggingDelay = 3;

    private static readonly Clip _gape = new("gape", 0.5f,
        Clip.Lift("head", (0, 0), (0.2f, 0.012f)), Clip.Scale("eye*", (0, 1), (0.2f, 1.08f)), Clip.Show("mouth", (0, "open")))
    { ForFigures = true, StaysAtEnd = true };

    /// <summary>Leans across the table.</summary>
    private static readonly Clip _beg = new("beg", 1.6f,
        Clip.Scale("head", (0, 1), (0.3f, 1.1f), (1.2f, 1.1f), (1.6f, 1)),
        Clip.Lift("head", (0, 0), (0.3f, -0.02f), (0.6f, -0.005f), (0.9f, -0.02f), (1.2f, -0.005f), (1.6f, 0)),
        Clip.Scale("eye*", (0, 1), (0.3f, 1.08f), (1.2f, 1.08f), (1.6f, 1)),
        Clip.Show("mouth", (0.08f, "open"), (1.35f, null)))
    { ForFigures = true };

    /// <summary>What its treat does on the plate: hops to the left, straight ahead or to the right.</summary>
    private static readonly Clip[] _hops = [Hop(-1), Hop(0), Hop(1)];

    /// <summary>Shakes its head with a smile: it is no mistake to offer something.</summary>
    private static readonly Clip _decline = new("decline", 1.1f,
        Clip.Turn("head", (0, 0), (0.14f, 5), (0.32f, -7), (0.5f, 7), (0.68f, -6), (0.86f, 3), (1.1f, 0)),
        Clip.Move("face", (0, 0, 0), (0.14f, -0.016f, 0), (0.32f, 0.018f, 0), (0.5f, -0.018f, 0), (0.68f, 0.015f, 0), (1.1f, 0, 0)),
        Clip.Show("lids", (0.1f, "closed"), (0.86f, null)))
    { ForFigures = true };

    private static readonly AnimatorMachine _machine = new()
    {
        States =
        [
            new("idle"),
            new("eat") { Transitions = [new("cheer") { ExitTime = 0.7f }] },
            new("cheer") { Transitions = [new("idle")] },
            new("dance") { Transitions = [new("cheer") { ExitTime = 5 }] },
            new("decline", _decline) { Transitions = [new("idle")] },
            new("laugh") { Transitions = [new("idle")] },
        ],
        Above =
        [
            new("Plea", new MachineState("calm", Movements.Still), new MachineState("beg", _beg) { Transitions = [new("calm")] }),
            new("Mouth", "still", new MachineState("gape", _gape)),
        ],
    };

    private Animator _animator = null!;
    private SoundPlayer _voice = null!;
    private SoundItem _munch = null!;
    private SpawnableObject? _eaten;
    private int _contacts;
    private float _carriedTime;

    /// <summary>What it thinks of, until it has it.</summary>
    public SceneObject? Treat { get; private set; }

    public bool IsEnjoying => _animator.IsIn("eat") || _animator.IsIn("cheer");

    protected internal override void OnWake()
    {
        _animator = SceneObject.Add(new Animator(_machine));
        _voice = SceneObject.Add(new SoundPlayer { _track = "Effects" });
        _munch = SceneObject.AddSoundItem("picnic", "picnic-munch");
    }

    protected internal override void OnFrame()
    {
        _carriedTime = Treat?.Get<Draggable>() is { IsDragged: true } ? _carriedTime + Clock.FrameTime : 0;
        if (_carriedTime > BeggingDelay)
            Beg();
    }

    public void ThinkOf(SceneObject treat)
    {
        (Treat, _contacts) = (treat, 0);
        Get<ObjectIdentifier>()!._identifiersData = treat.Get<ObjectIdentifier>()!.IdentifiersData;
        _wish.Show(treat);
    }

    /// <summary>A treat can touch the guest and its thought at once, and pass from one to the other.</summary>
    public void OpenMouth(Collider near)
    {
        if (near.SceneObject == Treat && _contacts++ == 0)
            _animator.Play("gape");
    }

    public void CloseMouth(Collider gone)
    {
        if (gone.SceneObject == Treat && --_contacts == 0)
            _animator.Play("still");
    }

    /// <summary>Shows what belongs to it: itself, its thought and its treat.</summary>
    public void Beg()
    {
        if (Treat == null)
            return;
        _carriedTime = 0;
        _animator.PlayFrom("beg", 0, blend: 0.1f);
        _wish.Beat();
        var way = Transform.Position.X - Treat.Transform.Position.X;
        Treat.Get<ClipPlayer>()!.Play(_hops[1 + (int)Calc.Clamp(way, -1, 1)]);
        _begged.Raise();
    }

    public void Eat()
    {
        _eaten = Treat!.Get<SpawnableObject>();
        Treat = null;
        Get<ObjectIdentifier>()!._identifiersData = new IdentifiersData();
        _wish.Hide();
        _animator.Play("calm");
        _animator.Play("still");
        _animator.PlayFrom("eat", 0, blend: 0.1f);
        Delay(() => _voice.PlayOneShot(_munch), Reach);
    }

    /// <summary>Lets its last treat come again.</summary>
    public void ClearPlate()
    {
        _eaten?.ResetToDefault();
        _eaten = null;
    }

    public void Decline() => Answer("decline");

    public void Dance() => _animator.Play("dance");

    public void SitDown() => _animator.Play("idle", blend: 0.4f);

    public void Laugh() => Answer("laugh");

    /// <summary>Not with its mouth full.</summary>
    private void Answer(string state)
    {
        if (!_animator.IsIn("eat"))
            _animator.PlayFrom(state, 0, blend: 0.1f);
    }

    private static Clip Hop(float side) => new($"hop {side}", 0.8f,
        Clip.Move(Clip.Whole, (0, 0, 0), (0.12f, 0, 0), (0.32f, side * 0.3f, 0.5f), (0.56f, 0, 0), (0.8f, 0, 0)),
        Clip.Turn(Clip.Whole, (0.12f, 0), (0.32f, side * -14), (0.56f, 0)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.1f, 0.84f), (0.2f, 1.1f), (0.5f, 1.06f), (0.62f, 0.88f), (0.8f, 1)))
    { ForFigures = true };
}
