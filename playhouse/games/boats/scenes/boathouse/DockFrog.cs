using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The boathouse's frog is glad of every sticker, and hops along when the boat rolls on.</summary>
internal sealed class DockFrog : Component
{
    private const float HopSeconds = 0.3f;

    private static readonly Clip _hops = new("hops", 4 * HopSeconds,
        Clip.Lift(Clip.Whole, Clip.ToAndFro(4 * HopSeconds, 4, 0, 0.7f)),
        Clip.Stretch(Clip.Whole, Clip.ToAndFro(4 * HopSeconds, 4, 0.88f, 1.1f)));

    private static readonly AnimatorMachine _machine = AnimatorMachine.Reactions("idle", "wave", "laugh", "cheer", new("hops", _hops));

    private static readonly string[] _greetings = ["wave", "laugh"];

    private Animator _animator = null!;

    public static SceneObject Make()
    {
        var frog = Content.Figure("boats/dock-frog");
        var animator = frog.Add(new Animator(_machine));
        var eyes = new FigureEyes(frog.Get<Figure>()!);
        frog.Add(new DockFrog());
        frog.Add(new FrogGaze { _positionConstraints = eyes.Pupils, _watchingObjects = eyes.Eyes });
        frog.Add(new Tickles { _answer = () => animator.Set(Chance.Pick(_greetings)), _sound = Content.Sound("boats/frog-quack") });
        return frog;
    }

    protected override void OnWake() => _animator = Get<Animator>()!;

    protected override void OnEnable()
    {
        Signals.Get<StickerPasteSignal>().AddListener(Cheer);
        Signals.Get<DepartmentMovementSignal>().AddListener(HopAlong);
    }

    protected override void OnDisable()
    {
        Signals.Get<StickerPasteSignal>().RemoveListener(Cheer);
        Signals.Get<DepartmentMovementSignal>().RemoveListener(HopAlong);
    }

    private void Cheer() => _animator.Set("cheer");

    private void HopAlong(GarageAnimation direction) => _animator.Set("hops");
}
