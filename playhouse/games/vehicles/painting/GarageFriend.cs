using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Vehicles;

/// <summary>Lives in a garage: is glad of every sticker, and comes along when the vehicle rolls on.</summary>
internal sealed class GarageFriend : Component
{
    private const string Cheer = "cheer";
    private const string ComeAlong = "hops";

    private static readonly string[] _greetings = ["wave", "laugh"];

    private Animator _animator = null!;

    /// <param name="figure">With two eyes, and an animator that has the states "wave", "laugh", "cheer" and "hops".</param>
    /// <param name="voice">What a finger hears.</param>
    public static SceneObject Make(SceneObject figure, string voice)
    {
        var animator = figure.Get<Animator>()!;
        var eyes = new FigureEyes(figure.Get<Figure>()!);
        figure.Add(new GarageFriend());
        figure.Add(new StickerEyeTracker { _positionConstraints = eyes.Pupils, _watchingObjects = eyes.Eyes });
        figure.Add(new TouchReaction { _reaction = () => animator.Set(Chance.Pick(_greetings)), _sound = Content.Sound(voice) });
        return figure;
    }

    protected override void OnWake() => _animator = Get<Animator>()!;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<StickerPasteSignal>(), BeGlad);
        ListenUntilDisabled(Signals.Get<DepartmentMovementSignal>(), HopAlong);
    }

    private void BeGlad() => _animator.Set(Cheer);

    private void HopAlong(GarageAnimation direction) => _animator.Set(ComeAlong);
}
