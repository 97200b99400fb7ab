using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>Thinks of a treat, opens its mouth when that comes near, and kindly declines all others.</summary>
internal sealed class Guest : Component
{
    /// <summary>Seconds in which a treat gets to its mouth.</summary>
    public const float Reach = 0.25f;

    internal Wish _wish = null!;

    private static readonly Clip _gape = new("gape", 0.5f,
        Clip.Lift("head", (0, 0), (0.2f, 0.012f)), Clip.Scale("eye*", (0, 1), (0.2f, 1.08f)), Clip.Show("mouth", (0, "open")))
    { ForFigures = true, Stays = true };

    /// <summary>Shakes its head with a smile: it is no mistake to offer something.</summary>
    private static readonly Clip _decline = new("decline", 1.1f,
        Clip.Turn("head", (0, 0), (0.14f, 5), (0.32f, -7), (0.5f, 7), (0.68f, -6), (0.86f, 3), (1.1f, 0)),
        Clip.Move("face", (0, 0, 0), (0.14f, -0.016f, 0), (0.32f, 0.018f, 0), (0.5f, -0.018f, 0), (0.68f, 0.015f, 0), (1.1f, 0, 0)),
        Clip.Show("lids", (0.1f, "closed"), (0.86f, null)))
    { ForFigures = true };

    private static readonly AnimatorMachine _manners = new()
    {
        States =
        [
            new("idle"),
            new("eat") { Transitions = [new("cheer")] },
            new("cheer") { Transitions = [new("idle")] },
            new("dance") { Transitions = [new("cheer") { After = 5 }] },
            new("decline", _decline) { Transitions = [new("idle")] },
            new("laugh") { Transitions = [new("idle")] },
        ],
        Above = [new("Mouth", "still", new MachineState("gape", _gape))],
    };

    private Animator _animator = null!;
    private SoundPlayer _voice = null!;
    private SoundItem _munch = null!;
    private SpawnableObject? _eaten;
    private int _contacts;

    /// <summary>What it thinks of, until it has it.</summary>
    public SceneObject? Treat { get; private set; }

    public bool IsEnjoying => _animator.IsIn("eat") || _animator.IsIn("cheer");

    protected internal override void OnWake()
    {
        _animator = SceneObject.Add(new Animator(_manners));
        _voice = SceneObject.Add(new SoundPlayer { _track = "Effects" });
        _munch = SceneObject.AddSoundItem("picnic", "picnic-munch");
    }

    public void ThinkOf(SceneObject treat)
    {
        (Treat, _contacts) = (treat, 0);
        Get<ObjectIdentifier>()!._identifiersData = treat.Get<ObjectIdentifier>()!.IdentifiersData;
        _wish.Show(treat);
    }

    /// <summary>Its treat comes to it or to its thought, or to the one from the other.</summary>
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

    public void Eat()
    {
        _eaten = Treat!.Get<SpawnableObject>();
        Treat = null;
        Get<ObjectIdentifier>()!._identifiersData = new IdentifiersData();
        _wish.Hide();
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

    public void Laugh() => Answer("laugh");

    /// <summary>Not with its mouth full.</summary>
    private void Answer(string state)
    {
        if (!_animator.IsIn("eat"))
            _animator.PlayFrom(state, 0, blend: 0.1f);
    }
}
