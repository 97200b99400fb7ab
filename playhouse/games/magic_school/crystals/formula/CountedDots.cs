namespace Playhouse.Games.MagicSchool;

/// <summary>
/// A small crystal sits down on a term's next dot for each that is laid on the plate. So the dots tell, also without a digit, how many are
/// still missing; one too many makes the term shake its head.
/// </summary>
internal sealed class CountedDots : Component
{
    private const int Order = 15;
    private const float Size = 0.46f;

    /// <summary>Units between the middle of a die and its outer dots.</summary>
    private const float Way = 0.34f;

    /// <summary>The middle of the die, within the picture of a number.</summary>
    private static readonly Vector2 _die = (0.512f, 0);

    /// <summary>For each number the places of its dots, in the order in which they are covered.</summary>
    private static readonly Vector2[][] _dots =
    [
        [(0, 0)],
        [(-1, -1), (1, 1)],
        [(-1, -1), (0, 0), (1, 1)],
        [(-1, 1), (1, 1), (-1, -1), (1, -1)],
        [(-1, 1), (1, 1), (0, 0), (-1, -1), (1, -1)],
    ];

    private readonly List<SpriteRenderer> _crystals = [];
    private CrystalsScrollPart _term = null!;
    private Tween? _shake;
    private int _laid;

    public static void AddTo(SceneObject term, Vector2 at, CrystalsScrollPart part) =>
        term.Add("Counted", at: at + _die, new CountedDots { _term = part });

    protected override void OnWake()
    {
        foreach (var _ in _dots[^1])
            _crystals.Add(SceneObject.Add("Crystal", new SpriteRenderer { Order = Order }).Get<SpriteRenderer>()!);
        Clear();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<DropObjectInPlateSignal>(), Count);
        ListenUntilDisabled(Signals.Get<RemoveObjectFromPlateSignal>(), CountBack);
        ListenUntilDisabled(Signals.Get<ResetTheGameSignal>(), Clear);
    }

    private void Count(DragObject crystal)
    {
        if (crystal.color != _term.TargetColor)
            return;
        if (++_laid > _term.TargetAmount)
        {
            _shake?.Finish();
            _shake = _term.Transform.PunchTurn(7, 0.6f, swings: 5);
            return;
        }
        var picture = _crystals[_laid - 1];
        picture.Sprite = crystal.sprite.Sprite;
        picture.Transform.LocalPosition = _dots[_term.TargetAmount - 1][_laid - 1] * Way;
        Scale(picture, Size);
    }

    private void CountBack(DragObject crystal)
    {
        if (crystal.color == _term.TargetColor && --_laid < _term.TargetAmount)
            Scale(_crystals[_laid], 0);
    }

    private static void Scale(SpriteRenderer crystal, float end)
    {
        Tweens.Kill(crystal.Transform);
        crystal.Transform.ScaleTo(end, 0.3f).Ease(end > 0 ? Ease.OutBack : Ease.InSine);
    }

    private void Clear()
    {
        _laid = 0;
        foreach (var crystal in _crystals)
        {
            Tweens.Kill(crystal.Transform);
            crystal.Transform.Scale = Vector3.Zero;
        }
    }
}
